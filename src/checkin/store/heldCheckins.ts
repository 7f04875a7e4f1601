/*
 * Keeps the check-in answers of a leg in the query cache and merges each new answer into what is
 * there. `holdCheckin` reads the held record, merges it flight by flight, writes the result under
 * the leg's current key and then removes entries under other keys for that leg. `dropCheckins`
 * goes the other way and strips statuses of their check-in and pass. Both then copy the segments
 * by passenger to the store, so a change to one place has to reach the other.
 */
import { queryClient } from '@/core/cache/queryClient';
import { getStore, readState } from '@/core/store/access';
import { recordsOf } from '@/core/validation/recordModel';
import { PillManager } from '@/notifications/widget/PillManager';
import { setSegmentsWithCheckinByPax } from '@/reservation/store/reserveFlowSlice';
import { CheckinStep } from '../models/CheckinStep';
import type {
  CheckinLegRecord,
  CheckinPassengerRecord,
  CheckinRecord,
  CheckinStatusRecord,
} from '../models/checkinRecord';
import type { AnswerKey } from './checkinKeys';
import { CONFIRM_PASSENGERS, confirmPassengersKey } from './checkinKeys';
import type { CheckinLeg } from './useCheckinLeg';

/**
 * Matches on the first three parts of the key and leaves out `cacheKeyByLegCode`, so entries from
 * before a change of flights are found too.
 */
const entriesOf = ({ currentLegCode, currentPnrCode }: AnswerKey) =>
  queryClient.getQueryCache().findAll({ queryKey: [CONFIRM_PASSENGERS, currentPnrCode, currentLegCode] });

/** The leg's check-in as the device holds it. When its flights have changed, the last one stands until a new one has come. */
export function readCheckin(leg: AnswerKey): CheckinRecord | undefined {
  // Sorted newest first, so `last` is the entry updated most recently, or undefined when there is
  // none. It serves only when nothing is filed under the exact key.
  const [last] = entriesOf(leg).sort((one, other) => other.state.dataUpdatedAt - one.state.dataUpdatedAt);
  return (
    queryClient.getQueryData(confirmPassengersKey(leg)) ?? (last?.state.data as CheckinRecord | undefined)
  );
}

const statusesOf = (passenger?: CheckinPassengerRecord) =>
  recordsOf<CheckinStatusRecord>(passenger?.checkinStatusBySegment);

/** A pass counts for more than a check-in without one, and that for more than none. */
const worthOf = (status?: CheckinStatusRecord): number =>
  status ? 1 + Number(status.checkinStatus === true) + Number(Boolean(status.boardingPass?.qrCodeImage)) : 0;

/** Everybody of both answers in the order of the reservation, on the flights that the leg has now. */
function mergePassengers(leg: CheckinLeg, held: CheckinRecord, answer: CheckinRecord, isLastWord: boolean) {
  const { currentFlight, currentLegCode } = leg;
  // The reservation decides who is in the result: somebody in either answer who is no longer on
  // the trip drops out.
  return currentFlight.passengers.flatMap(({ passengerNameNumber }): CheckinPassengerRecord[] => {
    const [before, after] = [held, answer].map(({ passengers }) =>
      recordsOf<CheckinPassengerRecord>(passengers).find(
        (each) => each.passengerNameNumber === passengerNameNumber,
      ),
    );
    const checkinStatusBySegment = currentFlight
      .getSegmentsIdSByLegCode(currentLegCode)
      .map((segmentCode) => {
        const [old, fresh] = [before, after].map((each) =>
          statusesOf(each).find((status) => status.segmentCode === segmentCode),
        );
        // Takes an explicit `false`. A flight that the answer leaves out, or gives without a
        // `checkinStatus`, takes nothing back.
        const isTakenBack = isLastWord && fresh?.checkinStatus === false;
        // No status is worth 0, a bare one 1, a check-in 2 and a check-in with a pass 3. A fresh 2
        // against an old 3 keeps the old one with its pass; 2 against 2 takes the fresh one, so
        // newer details win a tie. Where neither answer knows the flight, a bare segment code
        // keeps its place in the list.
        return (isTakenBack || worthOf(fresh) >= worthOf(old) ? fresh : old) ?? { segmentCode };
      });
    // The merged statuses come last, or the spread of `after` would overwrite them. A passenger in
    // neither answer is left out.
    return before || after ? [{ ...before, ...after, checkinStatusBySegment }] : [];
  });
}

function legOf({ currentFlight, currentLegCode }: CheckinLeg, answer: CheckinRecord): CheckinLegRecord {
  const answered = recordsOf<CheckinLegRecord>(answer.bookedLegCollection).find(
    ({ legCode }) => legCode === currentLegCode,
  );
  // The reservation decides which segments there are, and the answer's details, spread last,
  // override the reservation's. A segment that the answer doesn't mention keeps the reservation's
  // values.
  return {
    legCode: currentLegCode,
    selectedLeg: true,
    codeShare: answered?.codeShare,
    segments: currentFlight.getSegmentsByLegCode(currentLegCode).map((segment) => ({
      segmentCode: segment.segmentCode,
      segmentRegion: segment.segmentRegion,
      bookingClass: segment.bookingClass,
      departureAirport: segment.departureAirport,
      departureAirportTimeZoneId: segment.departureAirportTimeZoneId,
      departureDateTime: segment.departureDateTime,
      arrivalAirport: segment.arrivalAirport,
      arrivalDateTime: segment.arrivalDateTime,
      operatingCarrier: segment.operatingCarrier,
      operatingFlightCode: segment.operatingFlightCode,
      ...recordsOf<{ segmentCode?: string }>(answered?.segments).find(
        ({ segmentCode }) => segmentCode === segment.segmentCode,
      ),
    })),
  };
}

/**
 * Adds an answer to what is held of the leg. Only a reprint without warnings that says "not checked in" takes a pass
 * back; why a check-in failed stands until the next check-in.
 */
export function holdCheckin(leg: CheckinLeg, answer: CheckinRecord, isReprint: boolean): CheckinRecord {
  // Has to be read before the write and the removal below, since it may come from an entry under
  // an older key. For a first answer it is empty, and the merge takes everything from the answer.
  const held = readCheckin(leg) ?? {};
  // A reprint keeps the held `warnings` and `editsFreeText`, so this spread has to follow
  // `...answer`. Whether it may take passes back is still judged by the answer's own warnings, not
  // by the held ones.
  const record: CheckinRecord = {
    ...answer,
    ...(isReprint && { warnings: held.warnings, editsFreeText: held.editsFreeText }),
    reservationCode: leg.currentPnrCode,
    lastName: leg.currentLastName,
    bookedLegCollection: [legOf(leg, answer)],
    passengers: mergePassengers(leg, held, answer, isReprint && !answer.warnings?.length),
  };
  queryClient.setQueryData(confirmPassengersKey(leg), record);
  // Index 3 is `cacheKeyByLegCode` in the key that `confirmPassengersKey` builds; a change in that
  // order has to be made here too. The entry just written is spared.
  for (const entry of entriesOf(leg)) {
    if (entry.queryKey[3] !== leg.cacheKeyByLegCode) queryClient.getQueryCache().remove(entry);
  }

  // Built from the merged record, not from the answer, so check-ins held from earlier answers
  // reach the store as well.
  const step = new CheckinStep(record);
  const segmentsByPax = Object.fromEntries(
    step.passengers.map(({ passengerNameNumber: each }) => [each, step.getSegmentsWithCKIByNameNumber(each)]),
  );
  getStore().dispatch(setSegmentsWithCheckinByPax({ reservationCode: leg.currentPnrCode, segmentsByPax }));
  return record;
}

/** Takes the check-ins of some flights off the device, which the airline has undone, with their passes; or one passenger's. */
export function dropCheckins(
  reservationCode: string,
  segmentCodes: readonly string[],
  nameNumber?: string,
): void {
  // With no segments named, cache, store and pill are all left alone.
  if (segmentCodes.length === 0) return;
  const isMeant = (each: unknown): boolean => nameNumber === undefined || each === nameNumber;
  const cache = queryClient.getQueryCache();
  // The key ends at the reservation code, so the entries of all its legs are searched.
  for (const entry of cache.findAll({ queryKey: [CONFIRM_PASSENGERS, reservationCode] })) {
    const record = entry.state.data as CheckinRecord | undefined;
    // A status that is meant shrinks to its segment code, which drops the check-in and the pass
    // but keeps its place. Other segments and other passengers keep theirs unchanged.
    const passengers = recordsOf<CheckinPassengerRecord>(record?.passengers).map((passenger) => ({
      ...passenger,
      checkinStatusBySegment: statusesOf(passenger).map((status) =>
        isMeant(passenger.passengerNameNumber) && segmentCodes.includes(status.segmentCode ?? '')
          ? { segmentCode: status.segmentCode }
          : status,
      ),
    }));
    // Also true for an entry without passengers, which is then removed like one whose last
    // check-in has gone.
    const isEmpty = passengers.every((each) =>
      each.checkinStatusBySegment.every((status) => !('checkinStatus' in status && status.checkinStatus)),
    );
    if (isEmpty) cache.remove(entry);
    else queryClient.setQueryData(entry.queryKey, { ...record, passengers });
  }
  const byPax = readState().reserveFlow.segmentsWithCheckinByPax[reservationCode] ?? {};
  // Codes are blanked in place instead of filtered out, so each list keeps its length and order:
  // when the first of two segments is undone, the second stays second.
  const segmentsByPax = Object.fromEntries(
    Object.entries(byPax).map(([pax, codes]) => [
      pax,
      codes.map((code) => (isMeant(pax) && segmentCodes.includes(code) ? '' : code)),
    ]),
  );
  getStore().dispatch(setSegmentsWithCheckinByPax({ reservationCode, segmentsByPax }));
  PillManager.validatePill({ pnr: reservationCode });
}
