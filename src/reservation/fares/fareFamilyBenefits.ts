import { BASEURL } from '@/core/config/urls';
import { commonHeaders } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aFlag, aNumber, aRecord, maybe } from '@/core/validation/expected';
import { isRecord, schema } from '@/core/validation/recordSchema';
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

/** Null is missing, unlike a value of the wrong kind. */
const withoutNulls = (record: unknown) =>
  isRecord(record)
    ? (Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null)) as never)
    : undefined;

/** A figure that an answer may leave out. */
const figure = (usual = 0) => schema.number().default(usual);

/** Some answers count the checked bags for each type of passenger, others only for an adult. */
function countBags(given: unknown) {
  const { quantities, quantity, ...bags }: Partial<FareBenefits['checkedBags']> = withoutNulls(given) ?? {};
  const { ADT = quantity, ...others }: Partial<typeof quantities> = withoutNulls(quantities) ?? {};
  return { ...bags, quantity: quantity ?? ADT, quantities: { ...others, ADT } } as never;
}

const checkedBags = aRecord({
  quantity: figure(),
  weightKg: figure(25),
  weightLb: figure(55),
  quantities: aRecord({ ADT: figure(), INF: figure() }).default({}),
})
  .transform((given) => (isRecord(given) ? countBags(given) : undefined))
  .default({});

const carryOn = aRecord({ quantity: figure(), weightKg: figure(10), weightLb: figure(22) })
  .transform(withoutNulls)
  .default({});

/** A kind of bag that is missing is not included. Without both, an answer tells nothing of the fare. */
export const aBenefitsRecord = aRecord({
  checkedBags,
  checkedBagsDiscount: maybe(aNumber, 0),
  carryOn,
  personalItem: maybe(aNumber, 0),
  seatSelection: maybe(aFlag, false),
  exchanges: maybe(aFlag, false),
  refunds: maybe(aFlag, false),
  priorityServices: maybe(aFlag, false),
}).transform((body) =>
  isRecord(body) && (body.checkedBags ?? body.carryOn) ? withoutNulls(body) : undefined,
);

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
