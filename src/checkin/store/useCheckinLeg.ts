import { useSyncExternalStore } from 'react';
import { followQueries } from '@/core/cache/followQueries';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { readState } from '@/core/store/access';
import { readMemberSession } from '@/member/session/memberSession';
import { FLIGHT_DETAIL, readReservation } from '@/reservation/data/reservationCache';
import { tripFrom } from '@/reservation/data/tripFrom';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { newRelicDataTransformer } from '@/telemetry/checkin/metrics';
import { hasCarryOnPaid } from '../models/checkinProgress';
import type { PassengerDocumentsRecord } from '../models/PassengerDocuments';
import type { LegKey } from './checkinKeys';
import { missingDocumentsKey } from './checkinKeys';

/** A leg of a trip that the app holds; without a code, of the trip that the flow works on. */
export interface LegNames {
  currentLegCode: string;
  currentPnrCode?: string;
  /** Spares the search for the trip; a card in a list should give it. */
  currentLastName?: string;
}

/** What every call about a leg starts from. */
export interface CheckinLeg extends LegKey {
  currentFlight: FlightDetail;
  currentLastName: string;
}

const followTrips = followQueries(FLIGHT_DETAIL);

export function useCheckinLeg({ currentLastName, currentLegCode, currentPnrCode }: LegNames): CheckinLeg {
  const pnr = currentPnrCode ?? '';
  const lastName = useSyncExternalStore(
    followTrips,
    () => currentLastName || readReservation({ lastName: '', pnr })?.lastName || '',
  );
  const named = useFlightDetail({ lastName, pnr }).currentFlight;
  // Without a last name it has answered with the trip of the flow, which is another one.
  const currentFlight = pnr && !lastName ? tripFrom(undefined) : named;
  const { timeOperatingWindow } = useStorefront();
  const now = useMinute();
  return {
    currentFlight,
    currentLastName: currentFlight.lastName,
    currentLegCode,
    currentPnrCode: currentFlight.reservationCode,
    cacheKeyByLegCode: currentFlight.getCacheKeyByLegCode(currentLegCode),
    hasCarryOnPaid: hasCarryOnPaid(currentFlight, currentLegCode),
    isLegInOperatingWindow: currentFlight.isLegInOperatingWindow(now, currentLegCode, timeOperatingWindow),
  };
}

/** What a service is given beside its body, as of now. */
export function callAbout(leg: CheckinLeg) {
  const { currentFlight, currentLegCode, currentPnrCode } = leg;
  const documents = queryClient.getQueryData<PassengerDocumentsRecord>(missingDocumentsKey(leg));
  const checked = documents?.bookedLegCollection?.find((each) => each?.selectedLeg);
  return {
    transactionId: currentFlight.transactionId,
    metrics: newRelicDataTransformer({
      currentFlight,
      currentLegCode,
      documentsUIModel: { getCurrentLeg: () => checked && { codeShare: checked.codeShare === true } },
      isLoggedIn: readMemberSession() !== null,
      segmentsWithCheckinByPax: readState().reserveFlow.segmentsWithCheckinByPax[currentPnrCode],
    }),
  };
}
