/*
 * Turns the member's tier into a carousel of benefit cards for the hub. The tracker gives the
 * English tier, that tier selects the content, and the content gives the cards; until both are
 * there, a placeholder or nothing is drawn. A card of the member's own level offers an action,
 * while a card of a level ahead shows how far the qualifying points reach.
 */
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { Card } from '@/design-system/components/flow/cards';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { SvgIconCached } from '@/reservation/leg-card/fare-family/SvgIconCached';
import { useBenefitAction } from '../common/useBenefitAction';
import { ProgressBar } from '../hub/points/ProgressBar';
import type { SharedLoyaltyParams } from '../routes';
import type { CarouselBenefit } from '../status/TiersBenefitsList';
import useTierBenefitsViewModel from '../status/useTierBenefitsViewModel';
import { AnimatedCarousel } from '../widgets/carousel/AnimatedCarousel';
import { HubCarousel } from './HubCarousel';

/**
 * No `prevCardVisibleCols` is given, so `simpleLayout` uses the horizontal padding both as the
 * margin at the two ends of the list and as the distance from the edge at which a card rests.
 */
const LAYOUT = { gapBetweenCards: 8, numberOfCols: 10, paddingHorizontal: HORIZONTAL_PADDING };

/** What the member's level gives, then what the next one would add. */
export function TierBenefitsContainer() {
  const navigation = useNavigation<SharedLoyaltyParams>();
  const { isLoadingProfileTracker, profileTrackerUiModel: tracker } = useProfileTrackerViewModel();
  // The tier is undefined until the tracker has come, so this hook has to cope with a first call
  // without one.
  const content = useTierBenefitsViewModel(tracker?.englishTier);
  const benefits = content.tiersBenefitsListUiModel?.getTierBenefitsForCarousel(tracker?.englishTier ?? '');
  // Past this check the tracker is known to exist, which `renderCard` relies on. Content that is
  // held keeps its cards even if a later request fails, because `isError` is looked at only in
  // here.
  if (!tracker || !benefits?.length || !content.selectedTier) {
    // A tracker that is being fetched again while an older one is held does not count as loading.
    const isLoading = content.isLoadingCMS || (!tracker && isLoadingProfileTracker);
    // A tracker that failed is told by the member's progress above, and the comparison of levels leaves this to tell
    // that the content did not come.
    if (!isLoading && !(tracker && content.isError)) return null;
    // Serves two cases: still loading, or a tracker without its content. The retry therefore asks
    // for the content alone.
    return (
      <SectionNotLoaded
        isLoading={isLoading}
        text="ZQR_BENEFITS_ERROR"
        retry={content.refetch}
        height={240}
      />
    );
  }
  return (
    <HubCarousel title={content.selectedTier} onPressAll={() => navigation.navigate('TierBenefits')}>
      <AnimatedCarousel
        dataList={benefits}
        optsSimple={LAYOUT}
        renderCard={(benefit) => <BenefitCard benefit={benefit} reached={tracker.qualifyingTierPoints} />}
      />
    </HubCarousel>
  );
}

/** "12.3K": cut, never rounded up to more than the member has. */
export function toThousandsIfNecessary(value: number, suffix: string): string {
  if (value < 0) return '0';
  // Keeps at most one decimal and no suffix: 999.94 becomes 9999 tenths, shown as 999.9.
  if (value < 1000) return String(Math.round(value * 10) / 10);
  // Cuts to whole hundreds before dividing, so 1550 gives 15 and then 1.5, and 1099 gives 10 and
  // then 1 with no decimal.
  return `${Math.trunc(value / 100) / 10}${suffix}`;
}

/**
 * Without `reached`, a card of a level ahead shows its icon and texts but neither progress nor
 * link.
 */
function BenefitCard({ benefit, reached }: { benefit: CarouselBenefit; reached?: number }) {
  const translateNow = useTranslate();
  const { IconsNew, Loyalty } = useTheme().theme.colors;
  const act = useBenefitAction();
  const { buttonLink, buttonText, buttonType, isFromCurrentTier, tierPoints } = benefit;

  const short = (points: number): string =>
    toThousandsIfNecessary(points, translateNow('ZQR_REVAMP_TIERS_BENEFITS_K'));
  // The same sentence is the caption and the label of the bar. With 42,000 points of 80,000 it
  // names the shortened figures, while the bar uses the full ones: 52.5 percent.
  const progress =
    reached === undefined
      ? ''
      : translateNow('ZQR_TIER_REACHED_OF', {
          points: short(tierPoints),
          reached: short(reached),
          tier: translateNow(benefit.tierLabel),
        });
  return (
    <Benefit>
      <SvgIconCached image={benefit.icon} width={28} height={28} color={IconsNew.IconPrimary} />
      <Texts>
        <TextBase copyID={asIs(benefit.title)} textType="body2" />
        <TextBase copyID={asIs(benefit.description)} fontColor="TextSeconday" />
      </Texts>
      {isFromCurrentTier && (
        <Link onPress={() => act(benefit.ancillaryType, buttonType, buttonLink)}>
          <TextBase copyID={asIs(buttonText)} textType="footnote" fontColor="TextLinks" />
        </Link>
      )}
      {!isFromCurrentTier && reached !== undefined && (
        <Ahead>
          <TextBase copyID={asIs(progress)} textType="caption1" />
          <ProgressBar
            color={Loyalty[benefit.tierProgressBarColor as keyof typeof Loyalty]}
            label={progress}
            percentage={(reached / tierPoints) * 100}
          />
        </Ahead>
      )}
    </Benefit>
  );
}

const Benefit = styled(Card)`
  flex-grow: 1;
  gap: 8px;
  padding-bottom: 4px;
`;

const Texts = styled.View`
  flex-grow: 1;
  gap: 2px;
`;

const Link = styled(Touchable)`
  align-self: flex-start;
  justify-content: center;
`;

const Ahead = styled.View`
  justify-content: center;
  gap: 6px;
  min-height: 44px;
`;
