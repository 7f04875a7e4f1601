/*
 * Answers questions about check-in progress for a trip, mostly by passing the trip and the current
 * minute to the shared progress functions. The one thing it fetches is the standby answer for the
 * leg in the options, which serves only the question of who is on the list. The other answers come
 * from the trip itself and don't wait for that request.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useMinute } from '@/core/dates/useMinute';
import { useAppSelector } from '@/core/store/hooks';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import {
  boardingPassRoute,
  checkinHeaderRoute,
  isCheckedInOn,
  passHolders,
  pendingPassengers,
  readySegments,
  seatedPassengers,
  segmentsWithCheckin,
} from '../models/checkinProgress';
import { StandByPassengerList } from '../models/StandbyList';
import { fetchStandByPassengerList, transformStandByList } from '../services/standby';
import { STANDBY_PASSENGERS } from './checkinKeys';

interface StatusOptions {
  /** The leg whose standby list is asked for. */
  legCode?: string;
  /** The offer of another flight asks for no list. */
  isInBestMatchModal?: boolean;
  /** The trip; the flow's without them. */
  lastName?: string;
  pnr?: string;
}

/** Who is checked in on a leg, and which of its flights are ready for it. */
export function usePassengerCKIStatus({ isInBestMatchModal, lastName, legCode = '', pnr }: StatusOptions) {
  const { currentFlight } = useFlightDetail({ lastName, pnr });
  // The flow's leg can differ from `legCode`; it is needed only to work out which flights are
  // ready.
  const flowLegCode = useAppSelector((state) => state.reserveFlow.currentLegCode);
  const now = useMinute();
  const { data } = useQuery({
    queryKey: [STANDBY_PASSENGERS, currentFlight.reservationCode, legCode],
    meta: { of: 'trip' },
    // The trip and leg in the body are those named in the query key, so answers for two legs don't
    // overwrite each other.
    queryFn: () =>
      fetchStandByPassengerList({
        body: transformStandByList({ currentFlight, currentLegCode: legCode }),
        transactionId: currentFlight.transactionId,
        url: STANDBY_PASSENGERS,
      }),
    // Nobody stands on the list before checking in.
    enabled:
      !isInBestMatchModal &&
      currentFlight.isStandBy &&
      currentFlight.getNumPaxesAlreadyCKIByLeg(legCode) > 0 &&
      !currentFlight.isPastLeg(now, legCode),
    staleTime: LIFETIMES.fiveMinutes,
  });
  // Without an answer the list is built from undefined, which is also the case while the query is
  // disabled.
  const standby = new StandByPassengerList(data);

  // For a leg with flights A and B, a passenger checked in on A alone can pass without
  // `onEveryFlight` but is dropped with it. A leg without flights drops nobody, since `every`
  // holds for an empty list.
  return {
    /** The second flag counts only who is checked in on every flight of the leg. */
    getPaxesWithCheckinByLeg: (leg: string, withInfants?: boolean, onEveryFlight?: boolean) =>
      currentFlight
        .getPaxesWithCheckinByLeg(leg, withInfants)
        .filter(
          ({ nameNumber }) =>
            !onEveryFlight ||
            currentFlight
              .getSegmentsIdSByLegCode(leg)
              .every((code) => isCheckedInOn(currentFlight, nameNumber, code)),
        ),
    getPaxesIdsWithCheckinByLeg: (leg: string) => passHolders(now, currentFlight, leg),
    // Starts from the seated passengers of the trip and asks about one flight, so it needs no leg
    // and does not depend on the time.
    getPaxesIdsWithCheckinBySegment: (segmentCode: string) =>
      seatedPassengers(currentFlight).filter((each) => isCheckedInOn(currentFlight, each, segmentCode)),
    getPaxIdsWithoutCheckinByLeg: (leg: string) => pendingPassengers(now, currentFlight, leg),
    getAllSegmentsWithCKIByLeg: (leg: string) => segmentsWithCheckin(currentFlight, leg),
    // One standby flight that belongs to the leg is enough. The held answer was asked for
    // `legCode`, so pass that same leg here: for another one, no request has been made by this
    // hook.
    getPaxesOnTheListByLeg: (leg: string) =>
      currentFlight
        .getAllPassengers()
        .filter(({ nameNumber }) =>
          standby
            .getSegmentsWithCKIByPax(nameNumber)
            .some((code) => currentFlight.getSegmentByCode(leg, code)),
        ),
    // Takes both the leg asked about and the flow's leg, so its result can change when the flow
    // moves on.
    handleCKIBySegment: (leg: string) => readySegments(now, currentFlight, leg, flowLegCode),
    getDepartureAndArrivalBPPreview: (leg: string) => boardingPassRoute(now, currentFlight, leg),
    getDepartureAndArrivalCkinHeader: (leg: string) => checkinHeaderRoute(now, currentFlight, leg),
  };
}
