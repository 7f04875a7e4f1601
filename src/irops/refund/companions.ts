import { generateFakeBirthdate, validatePassengerAgesWithProfile } from '@/booking/search/party/ageRules';
import { PassengerType } from '@/core/reservation/passengerType';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { TicketRow } from './tickets';
import { unusedWays } from './tickets';

/** For whom the reservation has no birth date. */
const AGE_GROUPS: Record<string, string> = {
  [PassengerType.ADULT_MINOR]: 'childs',
  [PassengerType.CHILD]: 'childs',
  [PassengerType.INFANT]: 'infants',
};

/**
 * Who can't fly without the chosen ones, and so goes with them: whoever stays has to be a party that could have been
 * booked. One that never could, as a child with a sister of 16, keeps somebody with an adult's ticket: without that the
 * airline refuses the refund. A child who has flown alone from the start is tied to nobody.
 */
export function withoutAdult<Row extends Pick<TicketRow, 'isRefunded' | 'nameNumber'>>(
  now: number,
  trip: FlightDetail,
  rows: readonly Row[],
  chosen: readonly string[],
): Row[] {
  const [first] = unusedWays(now, trip);
  const bornOf = ({ nameNumber }: Row): string => {
    const { birthDate, type } = trip.getPassengerBasicInfoByNameNumber(nameNumber);
    return birthDate || generateFakeBirthdate(now, AGE_GROUPS[type] ?? '');
  };
  const hasAdult = (party: readonly Row[]): boolean =>
    party.some(
      ({ nameNumber }) => trip.getPassengerBasicInfoByNameNumber(nameNumber).type === PassengerType.ADULT,
    );
  const isBookable = (party: readonly Row[]): boolean =>
    !validatePassengerAgesWithProfile(now, party.map(bornOf), first?.departure.slice(0, 10));

  const party = rows.filter((row) => !row.isRefunded);
  const mayFly = isBookable(party) ? isBookable : hasAdult;
  if (!mayFly(party)) return [];
  const staying = party
    .filter(({ nameNumber }) => !chosen.includes(nameNumber))
    .sort((one, other) => bornOf(other).localeCompare(bornOf(one)));
  // The youngest first, until the others may fly.
  const alone = staying.findIndex((_, place) => mayFly(staying.slice(place)));
  const tied = alone < 0 ? staying : staying.slice(0, alone);
  return rows.filter((row) => tied.includes(row));
}
