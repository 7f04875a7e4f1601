import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { formatNumberWithComma } from '@/core/money/money';
import { useNavigation } from '@/core/navigation/navigation';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import { ModalComponent } from '@/member/tiers/ModalComponent';
import { EnglishTiers, tierFacts } from '@/member/tiers/tiers';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import type { FullBenefits } from './TiersBenefitsList';
import { useLevels } from './useLevels';

/** The levels from the lowest, with what each asks for. The top one shows only to those who hold it. */
export function timelineOf(levels: FullBenefits[]) {
  const activeIndex = levels.findIndex(({ isActive }) => isActive);
  return levels
    .filter(({ isActive, tier }) => tier !== EnglishTiers.PALADIN_HALCON || isActive)
    .map(({ flights = 0, points = 0, tier }, index) => ({
      title: tierFacts(tier)?.copyId ?? asIs(tier),
      points,
      flights,
      isReached: index <= activeIndex,
      /** Whether the line of the member's colour goes on to the next level. */
      goesOn: index < activeIndex,
    }));
}

/** The levels as the content of a modal, which they close themselves. */
export function AllTiers() {
  const navigation = useNavigation();
  return (
    <ModalComponent title="ZQR_REWARDS_STATUS" onClose={() => navigation.goBack()}>
      <StatusAndTiers />
    </ModalComponent>
  );
}

/** All levels, one above the other, up to where the member stands and beyond. */
export function StatusAndTiers() {
  const { colorTier } = useProfileTrackerViewModel();
  const { englishTier, isLoading, model, retry } = useLevels();
  if (!model)
    return (
      <FlowScreen heading="ZQR_STATUS_LEVELS_HEADING">
        <SectionNotLoaded
          isLoading={isLoading}
          text="ZQR_STATUS_LEVELS_NOT_LOADED"
          retry={retry}
          height={400}
        />
      </FlowScreen>
    );
  return (
    <FlowScreen heading="ZQR_STATUS_LEVELS_HEADING" detail="ZQR_STATUS_LEVELS_DETAIL">
      <Levels>
        {timelineOf(model.getFullBenefits(englishTier)).map((level, index, levels) => (
          <Level key={level.title}>
            <Rail>
              <TimeLine $color={levels[index - 1]?.goesOn ? colorTier : undefined} />
              <CustomIcon
                name={level.isReached ? 'SystemControlsCheckcircle22' : 'SystemControlsLock22'}
                color={level.isReached ? colorTier : undefined}
              />
              <TimeLine $color={level.goesOn ? colorTier : undefined} />
            </Rail>
            <Texts>
              <TextBase
                copyID={level.title}
                textType="body2"
                fontColor={level.isReached ? 'TextPrimary' : 'TextSeconday'}
              />
              {level.points > 0 || level.flights > 0 ? (
                <TextBase
                  copyID="ZQR_REWARDS_POINTS_SEGMENTS"
                  copyIDOptions={{
                    formatTierPoints: formatNumberWithComma(level.points),
                    formatTierSegments: level.flights,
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
  ${cardGround}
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
