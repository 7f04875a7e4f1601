import { useState } from 'react';
import { amountLabel } from '@/core/money/money';
import type { NavigationIn } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useProducts } from '../../cart/useProducts';
import { hasChanges } from '../offers/ancillaryBodies';
import type { BaggageParams } from '../routes';
import { ManageBaggageBKNScreens } from '../routes';
import { checkSameSpecialBags } from '../special-bags/specialBags';
import { useSaveAndLeave } from '../useSaveAndLeave';
import { getCheckedBagsReqBody } from './baggageBodies';
import type { BagChange, BaggageLeg } from './baggageLeg';
import {
  calculateLegsCurrency,
  checkedKindsOf,
  checkSameCheckedBags,
  updateLegData,
  withCheckedBags,
} from './baggageList';
import { withoutCarryOn } from './initialBaggageList';
import { useBaggageInfo } from './useBaggageInfo';

/** The leg with the checked bags that its passengers have on another. */
const withBagsOf = (leg: BaggageLeg, other?: BaggageLeg): BaggageLeg =>
  (other?.data ?? []).reduce(
    (changed, passenger) => withCheckedBags(changed, passenger.passengerIndex, checkedKindsOf(passenger)),
    leg,
  );

/** One set of rows can stand for both legs only where it would hide no difference between them. */
function canShareRows(legs: readonly BaggageLeg[]): boolean {
  const [outbound, inbound] = legs.map(({ data }) =>
    data
      .map(({ bags: { extraBags, specialBags } }) => [
        extraBags.included,
        extraBags.includedWeightKg,
        specialBags.quantity,
      ])
      .join(),
  );
  return checkSameSpecialBags(legs) && outbound === inbound && legs.every((leg) => leg.isLegOperatedByZQ);
}

export function openBaggageDetail(navigation: NavigationIn<BaggageParams>, baggageList: BaggageLeg[]): void {
  const { base, total } = calculateLegsCurrency(baggageList);
  navigation.navigate(ManageBaggageBKNScreens.BAGGAGE_DETAIL, {
    baggageList: JSON.stringify(baggageList),
    currencyCode: baggageList[0]?.currencyCode ?? '',
    hasCarryOn: false,
    totalOfAncillaries: amountLabel(total),
    totalOfAncillariesWithoutTaxes: amountLabel(base),
  });
}

/**
 * The list is always the cart with the unsaved checked bags laid over it. So whatever a save has put into the cart,
 * from this screen or from that of the special bags, shows at once and is never sent again.
 */
export function useManageBaggageController() {
  const navigation = useNavigation<BaggageParams>();
  const { products } = useProducts();
  const info = useBaggageInfo({ automaticFetch: true, subFunnel: SubFunnels.MANAGE_BAGGAGE });
  const [edit, setEdit] = useState<{ legs: BaggageLeg[]; hasAllFlights: boolean }>();

  const currencyCode = products.currencyTotal.currencyCode ?? 'MXN';
  const inCart = info.canSell
    ? info.getInitialBaggageList({ currencyCode, products }).map(withoutCarryOn)
    : [];
  const offersAllFlights = canShareRows(inCart);
  const hasAllFlights = offersAllFlights && (edit?.hasAllFlights ?? checkSameCheckedBags(inCart));
  const baggageList = inCart.map((leg) => withBagsOf(leg, edit?.legs[hasAllFlights ? 0 : leg.legIndex]));
  const body = getCheckedBagsReqBody(baggageList);
  const { isSaving, saveAndLeave } = useSaveAndLeave(hasChanges(body));

  return {
    addAncillaryBaggage: () => saveAndLeave(body),
    ancillaryBaggageCall: info.askAgain,
    baggageList,
    currencyCode,
    handleAllFlights: (value: boolean): void => setEdit({ legs: baggageList, hasAllFlights: value }),
    handleOnPressDetail: (): void => {
      if (!isSaving) openBaggageDetail(navigation, baggageList);
    },
    handleSpecialBaggage: (legIndex: number): void => {
      // What is saved on the screen of the special bags must not move the switch for all flights on this one.
      setEdit({ legs: baggageList, hasAllFlights });
      navigation.navigate(ManageBaggageBKNScreens.SPECIAL_BAGGAGE, {
        baggageList: JSON.stringify(baggageList),
        hasAllFlights,
        legIndex,
      });
    },
    hasAllFlights,
    hasFullScreenError: !info.canSell && !info.isAsking,
    isLoadingScreen: !info.canSell,
    isLoadingService: isSaving,
    offersAllFlights,
    totalOfAncillaries: calculateLegsCurrency(baggageList).total,
    updateBaggageList: ({ legIndex, ...change }: BagChange): void =>
      setEdit({
        legs: baggageList.map((leg) => (leg.legIndex === legIndex ? updateLegData({ ...change, leg }) : leg)),
        hasAllFlights,
      }),
  };
}
