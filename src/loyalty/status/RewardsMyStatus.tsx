/*
 * Picks one of three views from the profile tracker: a message for a member without a level, the
 * full status once a tracker with progress is there, and otherwise a section that covers both
 * loading and retry. The full status derives its headline, its figures and the next level's
 * benefits from that one tracker. Its two rows open modals through a controller hook.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { DAY_AND_MONTH, localLabel } from '@/core/dates/wallClock';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import type { ModalRequest } from '@/core/navigation/params';
import { RootStackScreens } from '@/core/navigation/routes';
import { Carousels } from '@/design-system/components/carousel/Carousels';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { FlowRow } from '@/design-system/components/flow/rows';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { ProfileTracker } from '@/member/tiers/ProfileTracker';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { useFrame } from '@/platform/frame';
import { CardBenefitFloat } from './CardBenefitFloat';
import { progressOf } from './progress';
import { RewardsProgressMeter } from './RewardsProgressMeter';
import { AllTiers } from './StatusAndTiers';
import { useHeadline } from './useHeadline';
import useRewardsImages from './useRewardsImages';
import useTierBenefitsViewModel from './useTierBenefitsViewModel';

/** The member's level, the way to the next one, and what either gives. */
export function RewardsMyStatus() {
  const { hasNoLevel, isLoadingProfileTracker, profileTrackerUiModel, refetch } =
    useProfileTrackerViewModel();
  // Asked first, so a member without a level gets this message whatever the tracker holds, and no
  // offer to retry.
  if (hasNoLevel) return <Outcome kind="empty" title="ZQR_REWARDS_NO_LEVEL" />;
  // A tracker that is missing or has no progress falls through to the section below, so `Status`
  // can take its tracker as given.
  if (profileTrackerUiModel?.hasProgress) return <Status tracker={profileTrackerUiModel} />;
  return (
    <SectionNotLoaded
      isLoading={isLoadingProfileTracker}
      text="ZQR_REWARDS_PROGRESS_NOT_LOADED"
      retry={refetch}
      height={420}
    />
  );
}

/**
 * Calls hooks itself, so `Status` must run it on every render and before any conditional return.
 */
function useRewardsMyStatusController({ englishTier }: ProfileTracker) {
  const navigation = useNavigation();
  const { tiersBenefitsListUiModel } = useTierBenefitsViewModel(englishTier);
  /** Pushed, as the status may itself stand in a modal, to which back must lead; a second press opens no second one. */
  const open = (modal: ModalRequest): void => {
    if (navigation.isFocused()) navigation.push(RootStackScreens.MODAL, modal);
  };
  // The carousel's list mixes the member's own benefits with those of the next tier; just the
  // latter are kept. Until the tiers' content is there the list is empty, and `Status` then leaves
  // out the whole section, heading included.
  return {
    upcoming: (tiersBenefitsListUiModel?.getTierBenefitsForCarousel(englishTier) ?? []).filter(
      ({ isFromCurrentTier }) => !isFromCurrentTier,
    ),
    openAllTiers: () => open({ type: ModalCatalog.MODAL_PROFILE, children: <AllTiers /> }),
    openCurrentTierBenefits: () => open({ type: ModalCatalog.TIER_BENEFITS }),
  };
}

/**
 * A component of its own, so that its hooks run without condition although `RewardsMyStatus`
 * returns early. An empty `endTierDate` drops the row about the year, which would have no date to
 * write.
 */
function Status({ tracker }: { tracker: ProfileTracker }) {
  const { colorTier } = useProfileTrackerViewModel();
  const { openAllTiers, openCurrentTierBenefits, upcoming } = useRewardsMyStatusController(tracker);
  const { skyTeamSVG, tierSVG } = useRewardsImages({ tier: tracker.tier });
  const { detail, title } = useHeadline(tracker);
  const { flights, points } = progressOf(tracker);
  // Each meter fills the frame less the padding on both sides: with a frame of 390 and a padding
  // of 16 it would be 358 wide.
  const width = useFrame().width - 2 * HORIZONTAL_PADDING;
  // The one further along counts for the benefit cards: with 45 percent of the points and 82
  // percent of the flights they get 82, which is past the 80 from which `CardBenefitFloat` shows
  // its label.
  const percentage = Math.max(points.percentage, flights.percentage);
  return (
    <>
      <Column $gap={8}>
        <Logos>
          {tierSVG}
          {skyTeamSVG}
        </Logos>
        <TextBase copyID={asIs(title)} textType="largeTitle3" role="heading" />
        {detail !== '' && <TextBase copyID={asIs(detail)} textType="body1" fontColor="TextSeconday" />}
      </Column>
      <Carousels
        renderComponents={[
          <RewardsProgressMeter
            key="points"
            {...points}
            label="ZQR_REVAMP_QUALIFYING"
            color={colorTier}
            width={width}
          />,
          <RewardsProgressMeter
            key="flights"
            {...flights}
            label="ZQR_REWARDS_FLIGHTS"
            color={colorTier}
            width={width}
          />,
        ]}
      />
      <CardList>
        <FlowRow
          title="ZQR_REWARDS_MY_BENEFITS"
          detail="ZQR_REWARDS_GET_KNOW"
          onPress={openCurrentTierBenefits}
        />
        <FlowRow title="ZQR_REWARDS_STATUS" detail="ZQR_STATUS_LEVELS_HINT" onPress={openAllTiers} />
      </CardList>
      {upcoming.length > 0 && (
        <Column $gap={8}>
          <TextBase copyID="ZQR_STATUS_NEXT_LEVEL_GIVES" textType="title4" role="heading" />
          {upcoming.map((benefit) => (
            <CardBenefitFloat
              key={benefit.title}
              {...benefit}
              graphPercentage={percentage}
              nextTierColor={colorTier}
            />
          ))}
        </Column>
      )}
      <CardList heading="ZQR_STATUS_HOW">
        <FlowRow title="ZQR_STATUS_HOW_EITHER" detail="ZQR_STATUS_HOW_EITHER_DESC" />
        {tracker.endTierDate !== '' && (
          <FlowRow
            title="ZQR_STATUS_HOW_YEAR"
            detail="ZQR_STATUS_HOW_YEAR_DESC"
            detailOptions={{ date: localLabel(tracker.endTierDate, DAY_AND_MONTH) }}
          />
        )}
      </CardList>
    </>
  );
}

const Logos = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;
