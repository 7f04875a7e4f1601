/*
 * Joins the upgrade offer, the cart in the store and the navigation into the one object that the
 * upgrade screen renders from. The offer is turned into upgrades, an effect puts them into the
 * cart, and ticks and total are then read back from the cart. Pressing on leads straight to
 * payment when every flight is chosen, and otherwise first opens a sheet with the rest.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslate } from '@/core/copy/translate';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { UpgradeScreens } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store/hooks';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { useTripOfPayment } from '@/payments/checkout/useTripOfPayment';
import type { CartUpgrade } from '../../store/cartUpgradesSlice';
import { offerUpgrades } from '../../store/cartUpgradesSlice';
import { logUpgradeContinueEvent } from '../data/upgradeEvents';
import { pricesOf } from '../data/upgradeOffer';
import { useCartUpgrades } from '../data/useCartUpgrades';
import { useUpgradeOffer } from '../data/useUpgradeOffer';
import { countPassengersExcludingInfants, groupsOf, upgradesOf } from '../flights';
import type { UpgradeParams } from '../routes';

/** The flights on offer, and what is chosen of them: a flight is ticked when the cart holds it. */
export function useUpgradeController() {
  const navigation = useNavigation<UpgradeParams>();
  const { segmentCode } = useRoute<UpgradeParams, 'UPGRADE_SCREEN'>().params;
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const isFocused = useIsFocused();
  const { currentFlight } = useTripOfPayment();
  const { lastName, reservationCode, transactionId } = currentFlight;
  const { isError, isLoading, refetch, upgradeOfferData } = useUpgradeOffer({ lastName, reservationCode });
  const { addToCart, cart, createCart, deleteToCart } = useCartUpgrades();
  const modalRef = useRef<SheetModalControls>(null);
  /** The flights that the sheet offers once more. */
  const [rest, setRest] = useState<readonly string[]>([]);

  const upgrades = upgradesOf(upgradeOfferData, currentFlight);
  const prices = pricesOf(upgradeOfferData);
  // The currency of the flight the screen was opened for, or else of the first price. With no
  // prices it is empty, which leaves price undefined and the footer's button disabled.
  const { currencyCode = '' } =
    (prices.find((price) => price.segmentCode === segmentCode) ?? prices[0])?.currency ?? {};
  // An offer with no upgrades still counts as an answer; only undefined does not.
  const isAnswered = upgradeOfferData !== undefined;

  // An effect event sees the latest createCart without being a dependency, so the effect below
  // runs for mounting and unmounting, not whenever that function changes.
  const startAnew = useEffectEvent(createCart);
  useEffect(() => {
    startAnew();
    return () => startAnew();
  }, []);
  // While the payment lies above this screen, a new offer must not change what is being paid for.
  useEffect(() => {
    // Declared after the effect that creates the cart, so on mount the new cart comes first and
    // the offer second.
    if (isFocused && isAnswered) dispatch(offerUpgrades({ reservationCode, currencyCode, upgrades }));
  }, [currencyCode, dispatch, isAnswered, isFocused, reservationCode, upgrades]);

  const chosen = cart.upgradesSelected.map((upgrade) => upgrade.segmentCode);
  const isChosen = (upgrade: { segmentCode: string }): boolean => chosen.includes(upgrade.segmentCode);
  // Also true for an empty list, since every holds when there is nothing to test.
  const isAllSelectedFlight = upgrades.every(isChosen);
  const toggle = (upgrade: CartUpgrade): void =>
    isChosen(upgrade) ? deleteToCart(upgrade.segmentCode) : addToCart(upgrade);
  const toReviewAndPay = (): void => navigation.navigate(UpgradeScreens.UPGRADE_REVIEW_AND_PAY);

  return {
    currentFlight,
    segmentCode,
    upgradeOfferData,
    isError: isError && !isAnswered,
    isLoading,
    findOffer: (): void => void refetch(),
    numberPassenger: countPassengersExcludingInfants(currentFlight),
    price: currencyCode ? { total: cart.total, currencyCode } : undefined,
    groups: groupsOf(currentFlight, upgrades, translate),
    restGroups: groupsOf(
      currentFlight,
      upgrades.filter((upgrade) => rest.includes(upgrade.segmentCode)),
      translate,
    ),
    chosen: cart.reservationCode ? chosen : undefined,
    isChosen,
    toggle,
    isAllSelectedFlight,
    showControlSelectAllFlight: upgrades.length > 1,
    checkedAllSegment: (isOn: boolean): void => {
      for (const upgrade of upgrades) {
        if (isOn) addToCart(upgrade);
        else deleteToCart(upgrade.segmentCode);
      }
    },
    modalRef,
    // The call inside reaches the constant declared above, not this property, so it does not call
    // itself. The sheet is dismissed first so that it does not stay open over the payment.
    toReviewAndPay: (): void => {
      modalRef.current?.dismiss();
      toReviewAndPay();
    },
    upgradesSeatsOnpress: (): void => {
      const segments = currentFlight.getSegmentSelectedToUpgrade(chosen);
      logUpgradeContinueEvent({ reservationCode, segments, transactionId });
      if (isAllSelectedFlight) {
        toReviewAndPay();
        return;
      }
      // A snapshot taken at the press: a flight ticked in the sheet stays listed there, now
      // checked, instead of vanishing under the finger. With flights A, B and C and only A chosen,
      // rest becomes B and C.
      setRest(upgrades.flatMap((upgrade) => (isChosen(upgrade) ? [] : upgrade.segmentCode)));
      modalRef.current?.present();
    },
  };
}
