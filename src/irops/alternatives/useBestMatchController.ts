import { useEffect, useState } from 'react';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import { usePnrDataViewModel } from '../exchange/usePnrDataViewModel';
import type { IropsParams } from '../routes';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import type { SeatWords } from './PassengersBestMatch';
import { useFooterBestMatchAction } from './useFooterBestMatchAction';
import { useProposedFlight } from './useProposedFlight';

/** The disruption of the trip in progress; once that is settled, what it was. */
export function useDisruptionInProgress() {
  const { currentFlight } = useFlightDetail();
  const { lastName, reservationCode } = currentFlight;
  const present = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const [last, setLast] = useState(present);
  if (present.segmentCode && present.segmentCode !== last.segmentCode) setLast(present);
  return { currentFlight, disruption: present.segmentCode ? present : last };
}

/** Finds another flight for a disrupted one, and leads on with it or without. */
export function useBestMatchController() {
  const navigation = useNavigation<IropsParams>();
  const { currentFlight, disruption } = useDisruptionInProgress();
  const { end, findFlights, flight, isAssigned, isSearching } = useProposedFlight(
    currentFlight,
    disruption.segmentCode,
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
    hasCheckin:
      leg?.segments.some((each) => currentFlight.somePaxHasCKINBySegment(each.segmentCode)) ?? false,
    bestMatchFlight: flight,
    disruption,
    hasFailed: end === 'failed',
    /** The search has ended without a flight. */
    hasNoWay: hasNoWay && !isAssigned,
    searchAgain: () => void findFlights(),
    isAssigned,
    isLoadingBestMatchCard: isSearching && !isAssigned,
    isLoadingButton: isSearching,
    isModalContactOpen,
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
