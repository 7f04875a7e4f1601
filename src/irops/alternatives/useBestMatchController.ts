import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useMinute } from '@/core/dates/useMinute';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import { useExchangeOutcome } from '../exchange/exchangeOutcome';
import { usePnrDataViewModel } from '../exchange/usePnrDataViewModel';
import type { IropsParams } from '../routes';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import { checkedInFlights } from '../shell/check-in/removeCheckin';
import type { SeatWords } from './PassengersBestMatch';
import { useFooterBestMatchAction } from './useFooterBestMatchAction';
import { useProposedFlight } from './useProposedFlight';

/** The disruption that the exchange in progress is about; once that is settled, what it was. */
export function useDisruptionInProgress() {
  const { currentFlight } = useFlightDetail();
  const { lastName, reservationCode } = currentFlight;
  const present = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const [last, setLast] = useState(present);
  // The next leg may be disrupted too. That is for another exchange.
  const isSettled = useExchangeOutcome() !== undefined || present.segmentCode === '';
  if (!isSettled && present.segmentCode !== last.segmentCode) setLast(present);
  return { currentFlight, disruption: isSettled ? last : present, isSettled };
}

/** Finds another flight for a disrupted one, and leads on with it or without. */
export function useBestMatchController() {
  const now = useMinute();
  const navigation = useNavigation<IropsParams>();
  const isFocused = useIsFocused();
  const { currentFlight, disruption, isSettled } = useDisruptionInProgress();
  const { end, findFlights, flight, isAssigned, isHemmedIn, isSearching } = useProposedFlight(
    currentFlight,
    disruption.segmentCode,
    isSettled,
  );
  usePnrDataViewModel({ automaticFetch: true });
  const [isModalContactOpen, setIsModalContactOpen] = useState(false);
  const hasNoWay = end === 'none' || end === 'failed';
  useEffect(() => setIsModalContactOpen(hasNoWay), [hasNoWay]);
  const accept = useFooterBestMatchAction({
    disruption,
    trip: currentFlight,
    isAssigned,
    proposed: flight,
  });

  const leg = currentFlight.getLegBySegmentCode(disruption.segmentCode);
  return {
    ...accept,
    passengers: currentFlight.passengers2,
    /** The seat on the old flight: kept where the flight only moves, else told as the one that they want again. */
    seatOf: (passenger: Passenger): SeatWords | undefined => {
      const seats = passenger.getSeatbyAffectedleg(leg?.getAllSegmentCodesArray() ?? []);
      if (seats.length === 0) return undefined;
      return { detail: isAssigned ? 'IROPS_FLIGHTSUMMARY_SEAT' : 'IROPS_FLIGHTSUMMARY_SEAT_KEPT', seats };
    },
    hasCheckin: checkedInFlights(now, currentFlight).some((each) => leg?.getSegmentByCode(each.segmentCode)),
    bestMatchFlight: flight,
    disruption,
    hasFailed: end === 'failed',
    /** The search has ended without a flight. */
    hasNoWay: hasNoWay && !isAssigned,
    searchAgain: () => void findFlights(),
    isAssigned,
    isLoadingBestMatchCard: isSearching && !isAssigned,
    isLoadingButton: isSearching,
    /** Flights there are, but they need the other way to change as well. */
    isHemmedIn: end === 'none' && isHemmedIn,
    isModalContactOpen: isModalContactOpen && isFocused,
    setIsModalContactOpen,
    navigateToAlternativeFlights: async (): Promise<void> => {
      const isFound = end === 'found' || (await findFlights()) === 'found';
      if (isFound && navigation.isFocused()) navigation.navigate(IropsScreens.ALTERNATIVE_FLIGHTS);
    },
    redirectToContact: (): void => {
      setIsModalContactOpen(false);
      navigation.navigate(IropsScreens.CONTACT);
    },
  };
}
