import { onlineManager } from '@tanstack/react-query';
import { BASEURL } from '@/core/config/urls';
import { isRefusal, ServiceFailure } from '@/core/requests/failure';
import { service } from '@/core/requests/service';
import { getFlowByRedemptionType, ReravoZozFlows } from '@/core/reservation/redemption';
import { aList, aRecord, aText, maybe } from '@/core/validation/expected';
import type { SeatSelection } from '@/reservation/data/assignedSeats';
import { isHeld, Passenger } from '@/reservation/model/reservationPassenger';
import { fetchFLightDetail } from '@/reservation/services/fetchFLightDetail';
import { plainSeatCode, SEAT_ERROR_PATTERNS } from '../model/seatMapResponse';
import { tripSeatHeaders } from './seatMap';
import type { SeatSelectionBody } from './seatSelectionRequestModel';

/** The reason of a seat that was left out of a save which is done otherwise. */
export const NOT_ASSIGNED = 'ERR.AB.SEATS.NOT_ASSIGNED';

interface SeatSelectionRequest {
  body: SeatSelectionBody;
  isEnableNewSeatV: boolean;
  lastName: string;
  redemptionType?: string;
  transactionId: string;
}

const aSelection = aRecord({
  nameNumber: maybe(aText, ''),
  seats: aList(aRecord({ seatCode: maybe(aText), segmentCode: maybe(aText), reason: maybe(aText) })).min(1),
});

/** Assigns seats that cost nothing, or that a benefit pays for. */
const fetchSeatSelection = service<SeatSelectionRequest, SeatSelection[]>({
  name: 'seatSelection',
  family: BASEURL.ANCILLARIES,
  method: 'POST',
  path: ({ isEnableNewSeatV }) => `ac/seat/${isEnableNewSeatV ? 'v3' : 'v2'}`,
  headers: tripSeatHeaders,
  body: ({ body }) => ({ ...body, requestFrom: 'FE' }),
  expects: aList(aSelection).min(1),
  event: {
    recorder: 'tripHub',
    bodyRQ: ({ body }) => body,
    customAttributes: ({ redemptionType }) => ({
      flow: getFlowByRedemptionType(redemptionType) || ReravoZozFlows.NO_COST_SEAT,
    }),
    names: ({ body, lastName }) => ({ lastName, reservationCode: body.reservationCode }),
    transactionId: ({ transactionId }) => transactionId,
  },
});

/** Neither the save nor the reservation has answered: the seats may be the passengers', or not. */
export class UnknownSeats extends Error {}

/** What the reservation itself says of the seats that were asked for. */
async function lookUpSeats({ body, lastName }: SeatSelectionRequest): Promise<SeatSelection[]> {
  const record = await fetchFLightDetail({ lastName, pnr: body.reservationCode }).catch((cause) => {
    throw new UnknownSeats('The outcome of a seat save is unknown', { cause });
  });
  return body.passengers.map(({ nameNumber, seats }) => {
    const passenger = new Passenger(
      record.passengers.find((each) => each.passengerNameNumber === nameNumber),
    );
    return {
      nameNumber,
      seats: seats.map(({ seatCode, segmentCode }) => {
        const hasIt = passenger
          .getSeatsBySegmentCode(segmentCode)
          .some((seat) => !isHeld(seat) && plainSeatCode(seat.seatCode) === seatCode);
        return { seatCode, segmentCode, reason: hasIt ? undefined : NOT_ASSIGNED };
      }),
    };
  });
}

/** A save that ends with neither a yes nor a no may have happened: it fails only where the reservation shows none of it. */
export async function updateSeats(request: SeatSelectionRequest): Promise<SeatSelection[]> {
  const isSent = onlineManager.isOnline();
  try {
    return await fetchSeatSelection(request);
  } catch (failure) {
    if (!isSent || isRefusal(failure)) throw failure;
    const found = await lookUpSeats(request);
    if (found.some(({ seats }) => seats.some(({ reason }) => !reason))) return found;
    throw failure;
  }
}

/** The reasons in an answer, or in the body of a refusal. */
export function reasonsOf(outcome: unknown): string[] {
  const list = outcome instanceof ServiceFailure ? outcome.body : outcome;
  const selections: (Partial<SeatSelection> | null)[] = Array.isArray(list) ? list : [];
  return selections
    .flatMap((each) => each?.seats ?? [])
    .flatMap((seat) => (seat?.reason ? String(seat.reason) : []));
}

export const isSeatError = (reason: string): boolean =>
  SEAT_ERROR_PATTERNS.some((pattern) => reason.includes(pattern));
