import type { CopyId } from '@/core/copy/dictionary';
import { formatToRequestUTC } from '@/core/dates/requestDates';
import { formResolver, inOrder, required, text } from '@/core/validation/fieldRule';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import { legStateOf } from '@/reservation/model/tripState';
import type { VoluntaryChange } from '@/reservation/store/reserveFlowSlice';

/** What the traveller asks for in place of a leg. */
export interface RouteRequest {
  departure: string;
  arrival: string;
  /** "2027-05-10" */
  departureDate: string;
}

/** A leg of the trip, and whether and how far it can be changed. */
export interface Ticket {
  title: CopyId;
  leg: LegUIModel;
  isAvailableForModify: boolean;
  /** The airports stay as they are: seats, bags or extras that are paid for belong to this route. */
  isDisabledAirport: boolean;
  booked: RouteRequest;
  /** When it leaves and arrives as things stand, on another flight than the booked one too. */
  times: { departure: string; arrival: string };
}

function timesOf(now: number, trip: FlightDetail, leg: LegUIModel): Ticket['times'] {
  const { facts } = legStateOf(now, trip, leg);
  const { departureDateTime, originalDepartureTime } = leg.getFirstSegment() ?? {};
  return {
    departure: facts?.departure.dateTime || departureDateTime || originalDepartureTime || '',
    arrival: facts?.arrival.dateTime || leg.getLastSegment()?.arrivalDateTime || '',
  };
}

function bookedRoute(leg: LegUIModel, { departure }: Ticket['times']): RouteRequest {
  const { destination, origin } = leg.getEnds();
  return { departure: origin, arrival: destination, departureDate: departure.slice(0, 10) };
}

/** The way out and, of a longer trip, the last way back. */
export function ticketsOf(now: number, trip: FlightDetail): Ticket[] {
  const [out] = trip.legCollection;
  const back = trip.legCollection.slice(1).at(-1);
  const hasPaidExtras = trip.hasAncillariesPaid();
  const hasPaidSeats = trip.hasSeatsPaidByLegCode(out?.legCode);
  const ticketOf = (leg: LegUIModel) => {
    const times = timesOf(now, trip, leg);
    const isAvailableForModify = trip.isAvailableForModify(now, leg.legCode);
    return { leg, isAvailableForModify, booked: bookedRoute(leg, times), times };
  };
  if (!out) return [];
  const departure: Ticket = {
    ...ticketOf(out),
    title: 'TH_RERAVOZOZ_DEPARTURE',
    isDisabledAirport: hasPaidExtras || hasPaidSeats,
  };
  if (!back) return [departure];
  return [
    departure,
    {
      ...ticketOf(back),
      title: 'TH_RERAVOZOZ_RETURN',
      isDisabledAirport:
        departure.isDisabledAirport ||
        !departure.isAvailableForModify ||
        trip.hasSeatsPaidByLegCode(back.legCode),
    },
  ];
}

/** The trip goes back the way it came, so that a new airport on one way is meant for the other too. */
export const isThereAndBack = ([out, back]: readonly Ticket[]): boolean =>
  Boolean(out && back) &&
  out?.booked.departure === back?.booked.arrival &&
  out?.booked.arrival === back?.booked.departure;

const differsFrom = (other: 'arrival' | 'departure') =>
  text((code, form) => code !== form[other], 'CKI_CHECK_ERROR_DESTINATION');

export const routeRules = {
  departure: required('CKI_CHECK_ERROR_ORIGIN', differsFrom('arrival')),
  arrival: required('CKI_CHECK_ERROR_DESTINATION', differsFrom('departure')),
  departureDate: required('CKI_CHECK_ERROR_DEPARTURE_DATE'),
};

/** A way back that starts no sooner than the way out, which may change while the form is open. */
export const returnResolver = (departureDay: () => string) =>
  formResolver<RouteRequest>({
    ...routeRules,
    departureDate: inOrder(
      routeRules.departureDate,
      text((day) => day >= departureDay(), 'IROPS_TRIP_SELECTION_RETURN_TOO_EARLY'),
    ),
  });

/** What the search for other flights is told of the wishes for the legs that can still be changed. */
export const changeOf = (wishes: { legCode: string; route: RouteRequest }[]): VoluntaryChange => ({
  flightsInfo: wishes.map(({ route }) => ({
    arrival: route.arrival,
    departure: route.departure,
    departureDate: formatToRequestUTC(route.departureDate),
  })),
  legCode: wishes[0]?.legCode ?? '',
  typeOfTrip: wishes.length > 1 ? 'RT' : 'OW',
});
