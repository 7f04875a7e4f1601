/*
 * Edits one bag that is already in the cart. The weight and payment start from that bag, and each
 * render derives `next`, the entry that would replace it. Saving swaps the two and deleting asks
 * for confirmation first; both end in `finish`, which changes the cart once and leaves the screen.
 */
import { useRef, useState } from 'react';
import { translate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { showDialog } from '@/platform/dialog';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { cartBagsOf, isRemovable } from '../../cart/cartBags';
import { routeLabelOf } from '../../cart/cartLabels';
import { payWithCardAlert } from '../../cart/payWithCardAlert';
import { useCart } from '../../cart/useCart';
import { useCartPoints } from '../../cart/useCartPoints';
import type { CartAncillary } from '../../model/tripCart';
import { useAncillaries } from '../../services/useAncillaries';
import { getNewBaggageEditMode, kindOf, takesPoints } from './bagChoice';

/** A bag of the cart: the other weight, the other way to pay, or out with it. */
export function useEditBaggageController(passengerNameNumber: string, current: CartAncillary) {
  const navigation = useNavigation();
  const { currentFlight } = useFlightDetail();
  const { ancillariesOffer, isLoading } = useAncillaries();
  const { cart, removeAncillaryFromCart, updateAncillaryFromCart } = useCart();
  const { isLoadingBalance, lacksPoints } = useCartPoints();
  const { code, legCode } = current;
  const [kind, setKind] = useState(kindOf(code));
  const [isCash, setIsCash] = useState(current.isCashPayment);
  // Kept as state without a setter, so the answer from the first render stands even when the cart
  // changes later.
  const [canRemove] = useState(isRemovable(current, cartBagsOf(cart, passengerNameNumber, legCode)));
  const isDone = useRef(false);
  // Keeping the same kind reuses the current bag with the new payment; a kind without a
  // counterpart on offer gives undefined, which blocks saving.
  const next = getNewBaggageEditMode(ancillariesOffer, current, kind, isCash);
  // Points the bag already takes up in the cart. If it holds 10000 and its replacement costs
  // 12000, only 2000 more are checked against the balance.
  const freed = current.isCashPayment ? 0 : current.currency.totalCPPoints;
  const leg = currentFlight.getLegByCode(legCode);

  // The flag is set before the change runs, so a repeated press can neither alter the cart twice
  // nor go back two screens.
  const finish = (change: () => void): void => {
    if (isDone.current) return;
    isDone.current = true;
    change();
    navigation.goBack();
  };

  return {
    kind,
    setKind,
    isCash,
    setIsCash,
    route: leg ? routeLabelOf(leg) : '',
    currencyCode: cart?.currencyCode ?? '',
    price: next?.currency,
    canUsePoints: !next || takesPoints(next),
    hasNoPrice: !next && !isLoading,
    canSave: next !== undefined && (isCash || (takesPoints(next) && !isLoadingBalance)),
    canRemove,
    freed,
    save: (): void => {
      // Checked here as well as in `finish`, so that a late press does not bring up the points
      // alert.
      if (!next || isDone.current) return;
      if (!isCash && lacksPoints(next.currency.totalCPPoints - freed)) {
        payWithCardAlert({ onPress: () => setIsCash(true) });
        return;
      }
      // `ancillaryCode` below is the code of the bag being replaced; the new code travels inside
      // `newAncillary`.
      const { purchaseType } = next;
      finish(() =>
        updateAncillaryFromCart({
          ancillaryCode: code,
          legCode,
          newAncillary: next,
          passengerNameNumber,
          purchaseType,
        }),
      );
    },
    deleteBaggageAlert: (): void =>
      showDialog({
        title: translate('TH_BAGS_REMOVE_TITLE'),
        message: translate('TH_BAGS_REMOVE_DESC'),
        buttons: [
          {
            text: translate('TH_BAGS_REMOVE_BAG'),
            style: 'destructive',
            // Only this button reaches `finish`; cancelling leaves `isDone` false, so the bag can
            // still be edited.
            onPress: () => finish(() => removeAncillaryFromCart({ ancillary: current, passengerNameNumber })),
          },
          { text: translate('TH_BAGS_CANCEL_BAG'), style: 'cancel' },
        ],
      }),
  };
}
