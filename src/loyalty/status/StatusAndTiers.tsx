import styled from 'styled-components/native';
import { formatNumberWithComma } from '@/core/money/money';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { tierLevelCopiesID } from '@/member/tiers/tierLevels';
import type { Tier } from '@/member/tiers/tiers';
import { TIERS, tierFacts } from '@/member/tiers/tiers';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { NotLoaded } from '../common/NotLoaded';
import type { TiersRecord } from './fetchTiersCMS';
import useTierBenefitsViewModel from './useTierBenefitsViewModel';

/** The levels from the lowest, with what each asks for. The top one shows only to those who hold it. */
export function timelineOf(tiers: TiersRecord, englishTier?: string) {
  const held = tierFacts(englishTier)?.key;
  const keys = Object.keys(TIERS) as Tier[];
  const activeIndex = held ? keys.indexOf(held) : -1;
  return keys
    .filter((key) => key !== 'PALADIN_HALCON' || key === held)
    .map((key, index) => ({
      key,
      title: tierLevelCopiesID[key],
      points: tiers[TIERS[key]]?.points ?? 0,
      segments: tiers[TIERS[key]]?.segments ?? 0,
      isReached: index <= activeIndex,
      /** Whether the line of the member's colour goes on to the next level. */
      goesOn: index < activeIndex,
    }));
}

/** All levels, one above the other, up to where the member stands and beyond. */
export function StatusAndTiers() {
  const { newColorTier, profileTrackerUiModel: tracker } = useProfileTrackerViewModel();
  const { isLoadingCMS, refetch, tiersData } = useTierBenefitsViewModel(tracker?.englishTier);
  if (!tiersData)
    return (
      <FlowScreen heading="ZQR_STATUS_LEVELS_HEADING">
        <NotLoaded
          isLoading={isLoadingCMS}
          text="ZQR_STATUS_LEVELS_NOT_LOADED"
          retry={refetch}
          height={400}
        />
      </FlowScreen>
    );
  return (
    <FlowScreen heading="ZQR_STATUS_LEVELS_HEADING" detail="ZQR_STATUS_LEVELS_DETAIL">
      <Levels>
        {timelineOf(tiersData, tracker?.englishTier).map((level, index, levels) => (
          <Level key={level.key}>
            <Rail>
              <TimeLine $color={levels[index - 1]?.goesOn ? newColorTier : undefined} />
              <CustomIcon
                name={level.isReached ? 'SystemControlsCheckcircle22' : 'SystemControlsLock22'}
                color={level.isReached ? newColorTier : undefined}
              />
              <TimeLine $color={level.goesOn ? newColorTier : undefined} />
            </Rail>
            <Texts>
              <TextBase
                copyID={level.title}
                textType="body2"
                fontColor={level.isReached ? 'TextPrimary' : 'TextSeconday'}
              />
              {level.points > 0 || level.segments > 0 ? (
                <TextBase
                  copyID="ZQR_REWARDS_POINTS_SEGMENTS"
                  copyIDOptions={{
                    formatTierPoints: formatNumberWithComma(level.points),
                    formatTierSegments: level.segments,
                  }}
                  fontColor="TextSeconday"
                />
              ) : (
                <TextBase copyID="ZQR_STATUS_FROM_THE_START" fontColor="TextSeconday" />
              )}
            </Texts>
          </Level>
        ))}
      </Levels>
    </FlowScreen>
  );
}

const Levels = styled.View`
  padding: 8px 16px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Level = styled.View`
  flex-direction: row;
  gap: 16px;
  min-height: 74px;
`;

const Rail = styled.View`
  align-items: center;
  width: 24px;
`;

const TimeLine = styled.View<{ $color?: string }>`
  flex: 1;
  width: 2px;
  background-color: ${({ $color }) => $color ?? 'transparent'};
`;

const Texts = styled.View`
  flex: 1;
  justify-content: center;
  gap: 2px;
`;
