/*
 * Shows the benefits of the member's level as a row of cards under the level's name. The level
 * comes from the tracker, useTierBenefitsViewModel finds the content for it, and useBenefitAction
 * carries out a card's button.
 */
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { ProfileScreens } from '@/core/navigation/routes';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import type { ProfileTracker } from '@/member/tiers/ProfileTracker';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { useBenefitAction } from '../common/useBenefitAction';
import { CardBenefit } from '../status/CardBenefit';
import useTierBenefitsViewModel from '../status/useTierBenefitsViewModel';
import { HubCarousel } from '../tier-benefits/HubCarousel';
import { AnimatedCarousel } from '../widgets/carousel/AnimatedCarousel';

const LAYOUT = { gapBetweenCards: 8, numberOfCols: 10, paddingHorizontal: HORIZONTAL_PADDING };

/** What the member's level gives. */
export function TiersCarousel({ tracker: { englishTier } }: { tracker: ProfileTracker }) {
  const navigation = useNavigation<ProfileParams>();
  const { colorTier } = useProfileTrackerViewModel();
  const { benefits, isError, isLoadingCMS, refetch, selectedTier } = useTierBenefitsViewModel(englishTier);
  const act = useBenefitAction();
  // A benefit without a title has nothing to head its card, so it is dropped before the cards are
  // counted.
  const cards = benefits.filter(({ title }) => title !== '');
  // Without content for the level there are three outcomes: a loading state, an error with a
  // retry, or nothing at all when loading ended without an error.
  if (!selectedTier)
    return (
      (isLoadingCMS || isError) && (
        <SectionNotLoaded isLoading={isLoadingCMS} text="ZQR_BENEFITS_ERROR" retry={refetch} height={180} />
      )
    );
  // The level was found but has no titled benefit, so its heading goes too.
  if (cards.length === 0) return null;
  return (
    <HubCarousel title={selectedTier} onPressAll={() => navigation.navigate(ProfileScreens.TierBenefits)}>
      <AnimatedCarousel
        dataList={cards}
        optsSimple={LAYOUT}
        renderCard={({ actionType, ancillaryType, ctaButton, description, icon, textButton, title }) => (
          <CardBenefit
            icon={icon}
            color={colorTier || undefined}
            title={title}
            description={description}
            textButton={textButton}
            onPress={() => act(ancillaryType, actionType, ctaButton)}
          />
        )}
      />
    </HubCarousel>
  );
}
