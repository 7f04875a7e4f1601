import type { FareCabin } from '@/core/cms/fares/fareConfiguration';
import { fill, recordModel, recordsOf } from '@/core/validation/recordModel';

export const LegType = {
  CONNECTING: 'CONNECTING',
  NONSTOP: 'NONSTOP',
  /** Stops on the way, with the traveller on board. */
  THRU: 'THRU',
  /** Goes on from another airport. */
  TRANSFER: 'TRANSFER',
} as const;

/** Stands where no fare is chosen. */
export const NO_FARE_ID = -1;

/** Fare families by level, lowest first. Within a level: the main cabin's, ZQ Plus's, then Summit's. */
export type FareGroups = readonly (readonly string[])[];

export type CabinList = readonly Pick<FareCabin, 'cabinKey' | 'cabinFareFamilies'>[];

/** Per adult. "TUA" is the airport tax; "RT" is together with the cheapest way back. */
export interface FarePrices {
  total?: number;
  /** What the card of the flight shows. */
  totalPreview?: number;
  totalRT?: number;
  totalWithoutTUA?: number;
  totalRTWithoutTUA?: number;
  /** The fare's own price, on a return fare whose `total` has become what it adds to the departure. */
  listedTotal?: number;
}

export class Fare extends recordModel({
  fareId: 0,
  fareFamily: '',
  cabinClass: '',
  seatsRemaining: 0,
  bookingClass: '',
  farebasis: '',
  isDiscountActive: false,
  isPromoActive: false,
  currency: {} as FarePrices,
}) {
  constructor(record?: unknown) {
    super(record);
    const { currency } = this;
    this.currency = { ...currency, totalPreview: currency.totalPreview ?? currency.total };
  }

  /** What the fare costs by itself, as the search listed it. */
  getListedTotal(): number {
    return this.currency.listedTotal ?? this.currency.total ?? 0;
  }

  withPrices(prices: FarePrices): Fare {
    return new Fare({ ...this, currency: { ...this.currency, ...prices } });
  }
}

export class Segment extends recordModel({
  duration: 0,
  aircraftType: '',
  marketingFlightCode: 0,
  operatingFlightCode: 0,
  marketingCarrier: '',
  operatingCarrier: '',
  departureTerminal: '',
  arrivalTerminal: '',
  changeOfGauge: false,
  departureAirport: '',
  arrivalAirport: '',
  bookingClass: '',
  departureDateTime: '',
  arrivalDateTime: '',
  layoverDuration: 0,
  flightsMiles: 0,
  segmentCode: '',
  subjectToGovernmentApproval: false,
  stopAirports: [] as { airport: string }[],
}) {
  /**
   * The first stop, and only that.
   *
   * @deprecated `stopAirports` has them all.
   */
  // Kept, though nothing uses it yet.
  getStopAirports(): { airport: string } | undefined {
    return this.stopAirports[0];
  }
}

/** Models are never changed, so a copy of a flight shares those that it keeps. */
const modelsOf = <Model>(list: unknown, Kind: new (record: unknown) => Model): Model[] =>
  recordsOf(list).map((record) => (record instanceof Kind ? record : new Kind(record)));

/** One leg on offer. */
export class LegCollection extends recordModel({
  connectionInformations: [] as unknown[],
  segments: [] as Segment[],
  stops: 0,
  totalDuration: 0,
  totalFlightDuration: 0,
  programIDs: [] as string[],
  programCodes: [] as string[],
  legCode: '',
  legType: '',
}) {
  constructor(record?: unknown) {
    super(record);
    this.segments = modelsOf(this.segments, Segment);
    if (!(this.totalFlightDuration > 0)) this.totalFlightDuration = this.totalDuration;
  }

  getFirstSegment(): Segment | undefined {
    return this.segments[0];
  }

  getLastSegment(): Segment | undefined {
    return this.segments.at(-1);
  }

  getLayoverNumber(): number {
    return this.segments.length - 1;
  }

  /** "ZQ 47" of each flight; its parts stay on one line. */
  getFlightNumbers(): string[] {
    return this.segments.map(
      ({ marketingCarrier, marketingFlightCode }) => `${marketingCarrier}\u00A0${marketingFlightCode}`,
    );
  }

  /** Where the aircraft lands on the way without a change of flight. */
  getStopAirportCodes(): string[] {
    return this.segments.flatMap(({ stopAirports }) =>
      recordsOf<{ airport: string }>(stopAirports).map(({ airport }) => airport),
    );
  }

  getStopsNumber(): number {
    return this.legType === LegType.THRU ? this.getStopAirportCodes().length : this.getLayoverNumber();
  }
}

const FLIGHT = { fares: [] as Fare[], legCollection: [] as LegCollection[], hasFareFamily: false };

const totalOf = (fare: Fare): number => fare.currency.total ?? Number.POSITIVE_INFINITY;

const cheapestOf = (fares: readonly Fare[]): Fare | undefined =>
  fares.reduce<Fare | undefined>(
    (cheapest, fare) => (!cheapest || totalOf(fare) < totalOf(cheapest) ? fare : cheapest),
    undefined,
  );

/** A flight on offer, with its fares. */
export class Flight {
  readonly fares: Fare[];
  readonly legCollection: LegCollection[];
  readonly hasFareFamily: boolean;

  constructor(record?: unknown) {
    const { fares, hasFareFamily, legCollection } = fill({}, FLIGHT, record);
    this.fares = modelsOf(fares, Fare);
    this.legCollection = modelsOf(legCollection, LegCollection);
    this.hasFareFamily = hasFareFamily;
  }

  withFares(fares: readonly Fare[]): Flight {
    return new Flight({ ...this, fares });
  }

  getFirstLeg(): LegCollection | undefined {
    return this.legCollection[0];
  }

  /** Days as "YYYY-MM-DD" and times as "HH:mm", each at its airport. */
  getFlightDetails() {
    const first = this.getFirstLeg()?.getFirstSegment();
    const last = this.getFirstLeg()?.getLastSegment();
    return {
      departureAirport: first?.departureAirport ?? '',
      arrivalAirport: last?.arrivalAirport ?? '',
      departureDate: first?.departureDateTime.slice(0, 10) ?? '',
      arrivalDate: last?.arrivalDateTime.slice(0, 10) ?? '',
      departureTime: first?.departureDateTime.slice(11, 16) ?? '',
      arrivalTime: last?.arrivalDateTime.slice(11, 16) ?? '',
    };
  }

  getFaresByCabin(cabin: string, cabinList: CabinList): Fare[] {
    const families = cabinList.find(({ cabinKey }) => cabinKey === cabin)?.cabinFareFamilies ?? [];
    return this.fares.filter(({ fareFamily }) => families.includes(fareFamily));
  }

  getCheapFareByCabin(cabin: string, cabinList: CabinList): Fare | undefined {
    return cheapestOf(this.getFaresByCabin(cabin, cabinList));
  }

  /** The cheapest fare that somebody can take who needs more than the light one includes. */
  // Kept, though nothing uses it yet.
  getCheapFareByCabinWithoutMainLight(cabin: string, cabinList: CabinList): Fare | undefined {
    return cheapestOf(
      this.getFaresByCabin(cabin, cabinList).filter(({ fareFamily }) => fareFamily !== 'MAIN_LIGHT'),
    );
  }

  /** The cabin's fare on the level of a family: of that very family if it is sold, else the level's first. */
  getEquivalentFareByCabin(
    fareFamily: string,
    cabinList: CabinList,
    cabin: string,
    groups: FareGroups,
  ): Fare | undefined {
    const fares = this.getFaresByCabin(cabin, cabinList);
    const level = groups.find((group) => group.includes(fareFamily)) ?? [];
    for (const family of [fareFamily, ...level]) {
      const fare = fares.find((each) => each.fareFamily === family);
      if (fare) return fare;
    }
    return undefined;
  }

  getFareByFareFamily(fareFamily: string): Fare | undefined {
    return this.fares.find((fare) => fare.fareFamily === fareFamily);
  }

  isDiscountActive(): boolean {
    return this.fares.some((fare) => fare.isDiscountActive);
  }

  isFareDiscountActive(fareFamily: string, cabinClass: string): boolean {
    return this.fares.some(
      (fare) => fare.fareFamily === fareFamily && fare.cabinClass === cabinClass && fare.isDiscountActive,
    );
  }
}
