import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { navigateFlightDetailsToManageBaggage } from '@/core/navigation/navigateFlightDetails';
import { useFlightDetail } from '../../data/useFlightDetail';
import { useFareFamilyBenefits } from '../../fares/useFareFamilyBenefits';
import { whyAllClosed } from '../../model/offers';
import { useIsAffected } from '../useIsAffected';
import { useWayTo } from '../useWayTo';
import type { Bags } from './bags';
import { BAG_TYPES, bagsOf } from './bags';

interface BaggageOf {
  legCode: string;
  /** One passenger; everybody who flies without it. */
  nameNumber?: string;
  /** The card stands in a modal, which has to go before the baggage opens. */
  isNavigatingFromModal?: boolean;
}

const NO_BAGS: Bags = {};

/** The baggage of a leg: what the fare includes and what was bought. */
export function useFlightBaggageController({ isNavigatingFromModal, legCode, nameNumber }: BaggageOf) {
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const rules = useStorefront();
  const { data, isFetching } = useFareFamilyBenefits({ automaticFetch: true, legCode });
  const isAffected = useIsAffected(legCode);
  const redirectManageBaggage = useWayTo((navigation) =>
    navigateFlightDetailsToManageBaggage(navigation, isNavigatingFromModal),
  );

  const leg = currentFlight.getLegByCode(legCode);
  const passengers = currentFlight.passengers2.filter((passenger) =>
    nameNumber ? passenger.passengerNameNumber === nameNumber : !passenger.isRefunded(),
  );

  return {
    airportData: [leg?.getFirstSegment()?.departureAirport, leg?.getLastSegment()?.arrivalAirport]
      .filter(Boolean)
      .join(' – '),
    allBaggages: data ? bagsOf(passengers, leg?.getAllSegmentCodesArray() ?? [], data) : NO_BAGS,
    typeOfBaggages: BAG_TYPES,
    hasSegmentAvailableForBagagge:
      rules.showManageBaggage && !whyAllClosed(now, currentFlight, 'bag', rules, legCode),
    isAffected,
    redirectManageBaggage,
    // Without an answer nobody knows what the fare includes, also where the leg has lost what to ask with.
    isError: !data && !isFetching,
    isLoading: !data && isFetching,
  };
}
