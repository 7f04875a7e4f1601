/*
 * Runs the carry-on step: it keeps the unsaved choice, derives the list and totals from it, and
 * hands out the handlers. On each render the cart's list is built anew and the edit's piece counts
 * are laid over it. The difference between the two becomes the body to save. Changes and the
 * detail are blocked while a save is running.
 */
import { useState } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useProducts } from '../../cart/useProducts';
import { calculateLegsCurrency } from '../bags/baggageList';
import { hasChanges } from '../offers/ancillaryBodies';
import { useAncillaryBaggage } from '../offers/useAncillaryBaggage';
import type { CarryOnParams } from '../routes';
import { ManageCarryOnBKNScreens } from '../routes';
import { useSaveAndLeave } from '../useSaveAndLeave';
import type { CarryOnLeg } from './carryOnLeg';
import { isMainLight } from './carryOnLeg';
import {
  ancillariesBodyCarryOn,
  buildCarryOnList,
  changedTravelers,
  piecesOn,
  selectedItemsForAllFlights,
  withPieces,
} from './carryOnList';

/** Both directions sell the same thing: the carry-on itself, or more weight for it. */
const canShareRows = ([outbound, inbound]: readonly CarryOnLeg[]): boolean =>
  outbound?.isLegOperatedByZQ === true &&
  inbound?.isLegOperatedByZQ === true &&
  outbound.data[0]?.bag.weightKg === inbound.data[0]?.bag.weightKg;

/** The step for the carry-on. Its list is the cart with what is unsaved laid over it, as with the bags. */
export function useManageCarryOnController() {
  const navigation = useNavigation<CarryOnParams>();
  const { products } = useProducts();
  const offers = useAncillaryBaggage({ automaticFetch: true, subFunnel: SubFunnels.MANAGE_BAGGAGE });
  // Undefined until the first change. Whole legs are stored, but just their piece counts are read
  // back; prices and limits come from the current cart and offers.
  const [edit, setEdit] = useState<{ legs: CarryOnLeg[]; hasAllFlights: boolean }>();

  const inCart = offers.hasOffers ? buildCarryOnList(products, offers.data) : [];
  // The weights are 10 kg for the light fare, 15 for the others and 23 for a summit fare. Light
  // out and summit back gives 10 against 23, so no switch; a one-way trip has none either.
  const offersAllFlights = canShareRows(inCart);
  // Once there is an edit, its own switch position wins over what the cart suggests.
  const hasAllFlights = offersAllFlights && (edit?.hasAllFlights ?? selectedItemsForAllFlights(inCart));
  // With the switch on, both legs read leg 0 of the edit: 1 piece out and 0 back becomes 1 and 1.
  const carryOnList = edit
    ? inCart.map((leg) =>
        withPieces(leg, (item) => piecesOn(edit.legs[hasAllFlights ? 0 : leg.legIndex], item)),
      )
    : inCart;
  // Choosing a piece and dropping it again leaves no difference, hence no traveler in the body.
  const body = ancillariesBodyCarryOn(changedTravelers(carryOnList, inCart), offers.data);
  const { isSaving, saveAndLeave } = useSaveAndLeave(hasChanges(body));
  const { base, total, totalTax } = calculateLegsCurrency(carryOnList);

  // Without offers `isLoading` stays true even after loading has ended, so a screen has to look at
  // `hasFullScreenError` first.
  return {
    carryOnList,
    currencyCode: products.currencyTotal.currencyCode ?? 'MXN',
    // Switching off stores the list as shown, so the return keeps the pieces it took over from the
    // outbound leg.
    handleSelectAllFlights: (value: boolean): void => setEdit({ legs: carryOnList, hasAllFlights: value }),
    hasAllFlights,
    hasFullScreenError: !offers.hasOffers && !offers.isLoading,
    isFareMainLight: isMainLight(products.getFirstLeg()?.fare.fareFamily),
    isLoading: !offers.hasOffers,
    isSaving,
    offersAllFlights,
    // While the switch is on, a change must name leg 0, the one both directions are read from.
    onChangeBaggage: (change: { counter: number; legIndex: number; passengerIndex: number }): void => {
      if (isSaving) return;
      const changed = (leg: CarryOnLeg) =>
        withPieces(leg, (item) =>
          item.passengerIndex === change.passengerIndex ? change.counter : item.bag.quantity,
        );
      setEdit({
        legs: carryOnList.map((leg) => (leg.legIndex === change.legIndex ? changed(leg) : leg)),
        hasAllFlights,
      });
    },
    openDetail: (): void => {
      if (isSaving) return;
      navigation.navigate(ManageCarryOnBKNScreens.CARRY_ON_DETAIL, {
        carryOnList,
        total,
        totalTaxes: totalTax,
        totalWithoutTaxes: base,
      });
    },
    refresh: (): void => void offers.ancillaryBaggageCall(),
    save: () => saveAndLeave(body),
    total,
  };
}
