import { addAmounts } from '@/core/money/addAmounts';
import { formatMoneyAmount } from '@/core/money/money';
import { routeLabel } from '@/core/text/signs';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { fullNameNumber } from './fulfilment';
import type { QuotedTicket } from './quote';

/** A passenger with everything that is refunded together: an infant stays with whoever carries it. */
export interface TicketRow {
  nameNumber: string;
  firstName: string;
  name: string;
  infantName: string;
  tickets: QuotedTicket[];
  isRefunded: boolean;
}

export const isOpen = ({ tickets }: Pick<TicketRow, 'tickets'>): boolean =>
  tickets.length > 0 && tickets.every(({ refundable, refunded }) => refundable && !refunded);

export function rowsOf(trip: FlightDetail, tickets: readonly QuotedTicket[]): TicketRow[] {
  const named = (nameNumber: string) => trip.getPassengerBasicInfoByNameNumber(nameNumber);
  return trip.passengers2
    .filter((passenger) => !trip.getPaxByInf(passenger.passengerNameNumber))
    .map(({ passengerNameNumber: nameNumber }) => {
      const infant = trip.getInfantByNameNumber(nameNumber);
      const own = tickets.filter(({ passenger }) =>
        [nameNumber, infant].includes(fullNameNumber(passenger.nameNumber)),
      );
      return {
        nameNumber,
        firstName: named(nameNumber).firstName,
        name: named(nameNumber).fullName,
        infantName: infant && named(infant).fullName,
        tickets: own,
        isRefunded: own.length > 0 && own.every(({ refunded }) => refunded),
      };
    });
}

/** What a refund gives up, "MEX – CUN" with its departure: who has flown a part of the trip gives up the rest. */
export const unusedWays = (now: number, trip: FlightDetail): { route: string; departure: string }[] =>
  trip.getAllLegCodes().flatMap((legCode) => {
    const open = trip.getOpenFlights(now, legCode);
    const [first, last] = [open[0], open.at(-1)];
    return first && last
      ? {
          route: routeLabel(first.departureAirport, last.arrivalAirport),
          departure: first.getFlightToday().departureDateTime,
        }
      : [];
  });

/** What the tickets give back together; nothing where the service has not named it for each of them. */
export function totalOf(
  tickets: readonly QuotedTicket[] = [],
  field: 'total' | 'walletCredit' | 'points',
): number | undefined {
  const amounts = tickets.map((ticket) => ticket[field]);
  return amounts.includes(undefined) ? undefined : addAmounts(amounts);
}

/** Labels the points that have paid for seats and bags: they come back as points, whatever becomes of the money. */
export const POINTS = 'POINTS';

export const returnedPointsOf = (tickets: readonly QuotedTicket[] = []): number =>
  addAmounts(
    tickets.flatMap(({ details }) => details.map((row) => (row?.label === POINTS ? row.value : undefined))),
  );

/** "$2,500.00 MXN": what is given back is told to the cent. Empty while nobody knows how much it is. */
export const refundLabel = (total?: number | string, currency = ''): string =>
  total === undefined ? '' : `${formatMoneyAmount(0, total)} ${currency}`.trim();
