import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aList, aRecord, aSuccess, maybe } from '@/core/validation/expected';
import type { ExchangeSeat } from '@/reservation/store/reserveFlowSlice';
import type { SeatMapResponse } from '@/seatmap/model/seatMapResponse';
import { Status, seatsOf, sectionsOf } from '@/seatmap/model/seatMapResponse';
import type { ExchangeStep } from '../exchange/exchangeCall';
import { exchangeEvent } from '../exchange/exchangeCall';

interface SeatStatus {
  code: string;
  status: string;
}

const seatHeaders = ({ exchange: { cookie, execution, transactionId } }: ExchangeStep, flow: string) => ({
  ...commonHeaders(),
  cookieApp: cookie,
  execution,
  flow,
  store: 'us',
  'x-transactionId': transactionId,
});

/** Which seats an exchange answer speaks of: all of them stand in its first section. */
function extractIropsSeatMap(answer: SeatMapResponse): SeatStatus[] {
  const [section] = sectionsOf(answer);
  return section ? seatsOf(section).flatMap(({ code, status }) => (status ? { code, status } : [])) : [];
}

/** The seats that can be had in an exchange. */
export const fetchSeatmapIrops = service<ExchangeStep, { seatMap: unknown[] }, SeatStatus[]>({
  name: 'seatmapsIrops',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/seatmap/exchange',
  headers: (step) => ({ ...seatHeaders(step, 'exchange'), Cookies: step.exchange.cookie }),
  expects: aRecord({ seatMap: aList(maybe(aRecord({}))).min(1) }),
  answer: (body) => extractIropsSeatMap(body as SeatMapResponse),
  event: { ...exchangeEvent, response: () => undefined },
});

/** The seat map of a flight with these statuses in the places of its own. */
export function transformSeatMapData(
  answer: SeatMapResponse | undefined,
  statuses: readonly SeatStatus[] | undefined,
): SeatMapResponse | null {
  if (!answer?.seatMap || !statuses) return null;
  const map: SeatMapResponse = structuredClone(answer);
  for (const seat of sectionsOf(map).flatMap(seatsOf))
    seat.status = statuses.find(({ code }) => code === seat.code)?.status ?? seat.status;
  return map;
}

export const isSeatFree = (map: SeatMapResponse | null | undefined, code: string): boolean =>
  sectionsOf(map)
    .flatMap(seatsOf)
    .some((seat) => seat.code === code && seat.status === Status.Available);

/** Chooses seats on the new flight; those that were chosen before and are not named are given up. */
export const fetchSelectSeat = service<ExchangeStep & { seats: ExchangeSeat[] }>({
  name: 'selectSeatsIrops',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/seat/v2/exchange',
  headers: (step) => ({ ...seatHeaders(step, 'Checkin'), cookie: step.exchange.cookie }),
  body: ({ seats }) => seats,
  expects: aSuccess,
  event: exchangeEvent,
});
