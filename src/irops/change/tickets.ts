import type { CopyId } from '@/core/copy/dictionary';
import { formatToRequestUTC } from '@/core/dates/requestDates';
import { formResolver, inOrder, required, text } from '@/core/validation/fieldRule';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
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
}

const bookedRoute = (leg: LegUIModel): RouteRequest => {
  const first = leg.getFirstSegment();
  const { destination, origin } = leg.getEnds();
  const dateTime = first?.departureDateTime || first?.originalDepartureTime || '';
  return { departure: origin, arrival: destination, departureDate: dateTime.slice(0, 10) };
};

/** The way out and, of a longer trip, the last way back. */
export function ticketsOf(now: number, trip: FlightDetail): Ticket[] {
  const [out] = trip.legCollection;
  const back = trip.legCollection.slice(1).at(-1);
  const hasPaidExtras = trip.hasAncillariesPaid();
  const hasPaidSeats = trip.hasSeatsPaidByLegCode(out?.legCode);
  const isOpen = (leg: LegUIModel) => trip.isAvailableForModify(now, leg.legCode);
  if (!out) return [];
  const departure: Ticket = {
    title: 'TH_RERAVOZOZ_DEPARTURE',
    leg: out,
    isAvailableForModify: isOpen(out),
    isDisabledAirport: hasPaidExtras || hasPaidSeats,
    booked: bookedRoute(out),
  };
  if (!back) return [departure];
  return [
    departure,
    {
      title: 'TH_RERAVOZOZ_RETURN',
      leg: back,
      isAvailableForModify: isOpen(back),
      isDisabledAirport:
        departure.isDisabledAirport ||
        !departure.isAvailableForModify ||
        trip.hasSeatsPaidByLegCode(back.legCode),
      booked: bookedRoute(back),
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
