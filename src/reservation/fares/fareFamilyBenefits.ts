import { BASEURL } from '@/core/config/urls';
import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aFlag, aNumber, aRecord, maybe } from '@/core/validation/expected';
import { fragmentStringToNewRelic } from '@/telemetry/requests/attributes';
import { toSafeText } from '@/telemetry/requests/redact';
import type { FlightDetail } from '../model/FlightDetail';

/** What a fare family includes on a leg. */
export interface FareBenefits {
  checkedBags: {
    quantity: number;
    weightKg: number;
    weightLb: number;
    /** By type of passenger. */
    quantities: { ADT: number; INF: number };
  };
  /** Percentage off the first checked bag of a fare that includes none. */
  checkedBagsDiscount: number;
  carryOn: { quantity: number; weightKg: number; weightLb: number };
  personalItem: number;
  seatSelection: boolean;
  exchanges: boolean;
  refunds: boolean;
  priorityServices: boolean;
}

export interface BenefitsRequest {
  fareFamily?: string;
  legRegion: string;
  /** The airports of the leg: "LAX-GDL-MEX". */
  route?: string;
  tickets: string;
  isCommercial: boolean;
  isEmployee: boolean;
  isNewBF: boolean;
  isStandBy: boolean;
  lastName: string;
  reservationCode: string;
  transactionId: string;
}

/** One traveller with a seat and one infant stand for the party: benefits depend on nothing else of them. */
export function getTickets(trip: FlightDetail): string {
  const passengers = trip.passengers2;
  const traveller = passengers.find((passenger) => !passenger.isInfant());
  const infant = passengers.find((passenger) => passenger.isInfant());
  const tickets = [traveller?.ticketInfo.eticket ?? '', ...(infant ? [infant.ticketInfo.eticket] : [])];
  return tickets.join(',') || 'No tickets';
}

/** Asks for the benefits of a leg's own fare. */
export function toApiModel(
  now: number,
  currentFlight: FlightDetail,
  legCode: string,
  timeOperatingWindow: number,
): BenefitsRequest {
  const { isEmployee, isNewBF, isStandBy, lastName, reservationCode, transactionId } = currentFlight;
  const leg = currentFlight.getLegByCode(legCode);
  const next = currentFlight.getFirstLegAvailable(now)?.legCode;
  return {
    fareFamily: leg?.getFareFamily() || currentFlight.getAllFareFamilyOfLeg(legCode)[0],
    legRegion: leg?.legRegion ?? '',
    route: leg?.getAllConcatAirports(),
    tickets: getTickets(currentFlight),
    isCommercial: !currentFlight.isLegInOperatingWindow(now, next, timeOperatingWindow),
    isEmployee,
    isNewBF,
    isStandBy,
    lastName,
    reservationCode,
    transactionId,
  };
}

const allowance = { quantity: aNumber, weightKg: maybe(aNumber, 0), weightLb: maybe(aNumber, 0) };

/** Without its bags an answer would read as a fare that includes none. */
export const aBenefitsRecord = aRecord({
  checkedBags: aRecord({ ...allowance, quantities: aRecord({ ADT: aNumber, INF: maybe(aNumber, 0) }) }),
  checkedBagsDiscount: maybe(aNumber, 0),
  carryOn: aRecord(allowance),
  personalItem: maybe(aNumber, 0),
  seatSelection: maybe(aFlag, false),
  exchanges: maybe(aFlag, false),
  refunds: maybe(aFlag, false),
  priorityServices: maybe(aFlag, false),
});

const headersOf = (request: BenefitsRequest) => ({
  ...commonHeaders(),
  fareFamily: request.fareFamily,
  isEmployee: String(request.isEmployee),
  isStandBy: String(request.isStandBy),
  legRegion: request.legRegion,
  route: request.route,
  tickets: request.tickets,
  'x-transactionId': request.transactionId || '-',
});

const benefits = {
  family: BASEURL.MYTRIPS,
  method: 'GET',
  path: 'tc/benefits',
  expects: aBenefitsRecord,
} as const;

const hasAnswered = ({ status }: { status?: number }): boolean => status !== undefined;

/** What a fare family includes on a leg, as the airline has it. */
export const fetchFareFamilyBenefits = service<BenefitsRequest, FareBenefits>({
  ...benefits,
  // The braces were never filled in where these events are counted, so they are part of the name.
  name: 'fareFamilyBenefits{flow}App',
  headers: (request) => ({ ...headersOf(request), isNewBF: String(request.isNewBF) }),
  event: {
    recorder: 'general',
    eventType: 'mobileRequestEvents{flow}',
    when: hasAnswered,
    isCommercial: ({ isCommercial }) => isCommercial,
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    customAttributes: ({ isEmployee, isStandBy, lastName, reservationCode, route, transactionId }) => ({
      involuntaryExchange: '',
      isEmployee,
      isStandBy,
      lastName,
      reservationCode,
      route,
      transactionId,
    }),
  },
});

/** What a fare family includes, for the bags of a trip, which monitoring counts apart. */
export const fetchBenefits = service<BenefitsRequest, FareBenefits>({
  ...benefits,
  name: 'getBenefits',
  headers: headersOf,
  event: {
    recorder: 'tripHub',
    when: hasAnswered,
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    transactionId: ({ transactionId }) => transactionId,
    customAttributes: (request) => fragmentStringToNewRelic('bodyRQ', toSafeText(request)),
  },
});
