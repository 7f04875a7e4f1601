import { useMutation } from '@tanstack/react-query';
import { queryClient } from '@/core/cache/queryClient';
import { isRefusal } from '@/core/requests/failure';
import { reservationKey } from '@/reservation/data/reservationCache';
import { updateMyTripsQueryData } from '@/reservation/data/updateMyTripsQueryData';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { fetchFLightDetail } from '@/reservation/services/fetchFLightDetail';
import { SERVICE_NAMES, UserAction } from '@/telemetry/checkin/funnel';
import { MISSING_DOCUMENTS } from '../../store/checkinKeys';
import type { CheckinLeg } from '../../store/useCheckinLeg';
import { callAbout } from '../../store/useCheckinLeg';
import { throughFunnel } from '../../store/useFunnelCheckin';
import { draftOnFile } from './onFile';
import { UpdateDocuments } from './UpdateAnswer';
import type { PassengerUpdates } from './updateBody';
import type { UpdateRequest } from './updateDocuments';
import { fetchUpdateDocuments, updateDocumentsTransform } from './updateDocuments';
import { updatePassenger } from './updatePassenger';

/** Asks anew what the passengers owe, on every leg; false when that failed. */
export const reloadMissingDocuments = ({ currentPnrCode }: CheckinLeg): Promise<boolean> =>
  queryClient
    .invalidateQueries({ queryKey: [MISSING_DOCUMENTS, currentPnrCode] }, { throwOnError: true })
    .then(
      () => true,
      () => false,
    );

/** What the airline has taken shows at once, and stays when the trip can't be fetched again. */
function keepTaken(
  { currentPnrCode }: CheckinLeg,
  { passengers }: UpdateRequest,
  answer: UpdateDocuments,
): void {
  const refused = answer.getAllFieldsFailedUpdate();
  const taken = Object.entries(passengers).filter(([nameNumber]) => !refused[nameNumber]);
  updateMyTripsQueryData('getFlightDetail', null, (trips) => {
    const record = trips[currentPnrCode];
    if (record) trips[currentPnrCode] = updatePassenger(record, Object.fromEntries(taken));
  })();
}

async function update(leg: CheckinLeg, request: UpdateRequest, isForm: boolean): Promise<UpdateDocuments> {
  const body = updateDocumentsTransform(leg, request);
  const call = {
    bodyRQ: body,
    customAttributes: { userAction: UserAction.DOCUMENTS_CHECKIN },
    includedPassengerNameNumbers: Object.keys(request.passengers),
    service: SERVICE_NAMES.UPDATE_DOCUMENTS,
  };
  const sent = throughFunnel(leg, call, fetchUpdateDocuments({ ...callAbout(leg), body }));
  const answer = await sent.catch(() => undefined);
  if (answer) keepTaken(leg, request, answer);
  // Also after a failure: an update without an answer may have happened.
  queryClient.invalidateQueries({
    queryKey: reservationKey({ lastName: leg.currentLastName, pnr: leg.currentPnrCode }),
  });
  if (!answer?.noFailedField()) reloadMissingDocuments(leg);
  else if (!isForm) await reloadMissingDocuments(leg);
  return sent;
}

/** What the forms would show of a passenger, and the declaration that has no field. */
const factsOf = (currentFlight: FlightDetail, nameNumber: string): string => {
  const docs = currentFlight.getPaxDocsByNameNumber(nameNumber);
  return JSON.stringify([
    draftOnFile({ currentFlight, getDynamicDocsByNameNumber: () => docs }, nameNumber),
    docs.taok,
  ]);
};

/** After an update that ended with neither a yes nor a no: whether the reservation has all of it. */
export async function hasArrived(
  leg: CheckinLeg,
  updates: PassengerUpdates,
  failure: unknown,
): Promise<boolean> {
  if (isRefusal(failure)) return false;
  const names = { lastName: leg.currentLastName, pnr: leg.currentPnrCode };
  const record = await fetchFLightDetail(names).catch(() => undefined);
  if (!record) return false;
  const [held, wanted] = [new FlightDetail(record), new FlightDetail(updatePassenger(record, updates))];
  return Object.keys(updates).every(
    (nameNumber) => factsOf(held, nameNumber) === factsOf(wanted, nameNumber),
  );
}

const NO_ANSWER = new UpdateDocuments();

/** The update of a leg's documents. Its state is the caller's own, and ends with the caller. */
export function useUpdateDocuments(leg: CheckinLeg) {
  const { data, isError, isPending, mutateAsync } = useMutation({
    mutationFn: ({ request, isForm }: { request: UpdateRequest; isForm: boolean }) =>
      update(leg, request, isForm),
  });
  return {
    /** Never rejects. A form reloads the missing documents itself after a success, to tell when that fails. */
    retrieveDocuments: (
      request: UpdateRequest,
      isForm = false,
    ): Promise<{ isSaved: boolean; refused?: Record<string, string[]>; error?: unknown }> =>
      mutateAsync({ request, isForm }).then(
        (answer) => ({ isSaved: answer.noFailedField(), refused: answer.getAllFieldsFailedUpdate() }),
        (error) => ({ isSaved: false, error }),
      ),
    updateDocsIsError: isError,
    updateDocsUIModel: data ?? NO_ANSWER,
    updateDocumentsIsLoading: isPending,
  };
}
