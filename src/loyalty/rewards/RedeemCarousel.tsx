/*
 * Shows the rewards from a Redemptions model as a row of cards, with a link to the full list. Each
 * card gets the account balance from that same model, and a press hands the card to
 * useRedeemReward, which acts on it.
 */
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { ProfileScreens } from '@/core/navigation/routes';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import type { Redemptions } from '../redeem/Redemptions';
import { RedeemCardExtend } from '../redeemable/RedeemCardExtend';
import { useRedeemReward } from '../redeemable/useRedeemReward';
import { HubCarousel } from '../tier-benefits/HubCarousel';
import { AnimatedCarousel } from '../widgets/carousel/AnimatedCarousel';

const LAYOUT = { gapBetweenCards: 8, numberOfCols: 10, paddingHorizontal: HORIZONTAL_PADDING };

/** What the points can buy, extras for a trip included. */
export function RedeemCarousel({ redemptions }: { redemptions: Redemptions }) {
  const navigation = useNavigation<ProfileParams>();
  const redeem = useRedeemReward();
  const cards = redemptions.getRedemptionsSorted(true);
  // With no cards the whole section goes, so no heading or link stands over an empty row. The
  // hooks above must stay before this return.
  if (cards.length === 0) return null;
  return (
    <HubCarousel
      title="ZQR_PROGRAM_REWARDS"
      onPressAll={() => navigation.navigate(ProfileScreens.RedeemableRewards)}
    >
      <AnimatedCarousel
        dataList={cards}
        optsSimple={LAYOUT}
        renderCard={(card) => (
          <RedeemCardExtend card={card} balance={redemptions.accountBalance} onPress={() => redeem(card)} />
        )}
      />
    </HubCarousel>
  );
}
