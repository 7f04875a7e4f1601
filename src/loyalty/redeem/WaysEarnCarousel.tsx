/*
 * Shows the ways to earn points for the member's level as a carousel of cards. The English name of
 * the tier selects the content, the number of ways and the width of the window set how many cards
 * stand side by side, and each card's code decides where its link leads. While there are no ways,
 * the component tells content that is truly empty from content that did not come, and offers a
 * retry only for the latter.
 */
import { PixelRatio } from 'react-native';
import { useProgrammePage } from '@/account/join/useProgrammePage';
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { ProfileScreens } from '@/core/navigation/routes';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { GAP_SIZE, HORIZONTAL_PADDING, MAX_COLUMNS } from '@/design-system/components/layout/grid';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { tierFacts } from '@/member/tiers/tiers';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { useFrame } from '@/platform/frame';
import { ActionTypeEnum } from '../common/callToAction';
import { useCallToAction } from '../common/useCallToAction';
import useTierBenefitsViewModel from '../status/useTierBenefitsViewModel';
import { HubCarousel } from '../tier-benefits/HubCarousel';
import { AnimatedCarousel } from '../widgets/carousel/AnimatedCarousel';
import { CARD_SCALE, RedeemItemWaysEarn } from './RedeemItemWaysEarn';
import { ActionablesProfile, getActionableTextLlink, numberOfCards, scaleCarouselHeight } from './waysToEarn';

/** As many cards as fit side by side, and no room for one that does not exist. */
function useWaysEarnCarouselController(count: number) {
  const { fontScale, width } = useFrame();
  const textSize = useBreakpoint();
  // Larger text needs wider cards.
  const pixels = (width * PixelRatio.get()) / fontScale;
  // Where three cards fit but two exist, this gives 2. With no ways yet it gives 1 and not 0, so
  // the placeholder gets a usable height and the columns are never divided by zero.
  const cardsInView = Math.max(Math.min(numberOfCards(pixels), count), 1);
  return {
    cardsInView,
    height: scaleCarouselHeight(width, CARD_SCALE * fontScale, cardsInView, true, textSize),
  };
}

/** Leads to what the editors mean; what the app has no place for is on the programme's page. */
function useWayToEarn() {
  const navigation = useNavigation<ProfileParams>();
  const page = useProgrammePage();
  const { execute } = useCallToAction();
  const inApp: Readonly<Record<string, () => void>> = {
    [ActionablesProfile.ZQ_FLIGHT]: () => execute(ActionTypeEnum.inapp, 'OPEN_BKN'),
    [ActionablesProfile.ZQ_PROFILE]: () => navigation.navigate(ProfileScreens.MyInformation),
    [ActionablesProfile.CARD_LOGIN_UP]: () => navigation.navigate(ProfileScreens.PaymentMethod),
  };
  // Codes come from the content, so only the table's own keys count: a plain lookup would also
  // find inherited names such as "constructor".
  const isInApp = (code: string): boolean => Object.hasOwn(inApp, code);
  return {
    // The optional call satisfies the type of the lookup; isInApp has already found the entry.
    // Unknown codes open the programme's page.
    follow: (code: string) => (isInApp(code) ? inApp[code]?.() : execute(ActionTypeEnum.wrapper, page)),
    iconOf: (code: string): IconName =>
      isInApp(code) ? 'SystemControlsChevronright16' : 'SystemControlsLinkout16',
  };
}

/** How members of this level earn more points. */
export function WaysEarnCarousel() {
  const { colorTier, profileTrackerUiModel } = useProfileTrackerViewModel();
  const englishTier = profileTrackerUiModel?.englishTier;
  const content = useTierBenefitsViewModel(englishTier);
  // A tier without facts gives an empty key, and missing content an empty list, so the hooks below
  // can run on every render, before any early return.
  const ways = content.tiersBenefitsListUiModel?.getEarnings(tierFacts(englishTier)?.key ?? '') ?? [];
  const { cardsInView, height } = useWaysEarnCarouselController(ways.length);
  const { follow, iconOf } = useWayToEarn();
  if (ways.length === 0) {
    // Nothing to show is final once the content has loaded, and also while no tier is known, since
    // a retry could not help there. Otherwise the content is still on its way or has failed.
    if (content.isSuccess || !englishTier) return null;
    return (
      <SectionNotLoaded
        isLoading={content.isLoadingCMS}
        text="ZQR_HUB_WAYS_NOT_LOADED"
        retry={content.refetch}
        height={height}
      />
    );
  }
  // The key mounts the carousel anew when the number of cards in view changes, for instance after
  // a rotation, so no scroll state from the old layout remains. Every card gets the same minimum
  // height, worked out for the carousel as a whole.
  return (
    <HubCarousel title="ZQR_EARN_TITLE">
      <AnimatedCarousel
        key={cardsInView}
        dataList={ways}
        optsSimple={{
          cardsPerScroll: cardsInView,
          gapBetweenCards: GAP_SIZE,
          numberOfCols: MAX_COLUMNS / cardsInView,
          paddingHorizontal: HORIZONTAL_PADDING,
        }}
        renderCard={({ description, eventButton, icon, title }) => (
          <RedeemItemWaysEarn
            icon={<CustomIcon name={icon} color={colorTier || undefined} />}
            title={title}
            description={description}
            textLink={getActionableTextLlink(eventButton)}
            onPressTextLink={() => follow(eventButton)}
            // In a narrow card the words need all the width.
            linkIcon={cardsInView > 2 ? undefined : iconOf(eventButton)}
            minHeight={height}
          />
        )}
      />
    </HubCarousel>
  );
}
