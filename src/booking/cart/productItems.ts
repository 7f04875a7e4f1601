import { addAmounts } from '@/core/money/addAmounts';
import { recordModel, recordsOf } from '@/core/validation/recordModel';
import type {
  CartDocument,
  CartLeg,
  CartPassengerDetails,
  CartPassengerInfo,
  CartSeatRecord,
} from '../model/cartAnswer';
import type { StopAirport } from '../model/searchAnswer';

const OWN_CARRIER = 'ZQ';
const PAID_CARRY_ON = '07X';

/** The number of monthly payments of each plan that can cost a fee. */
enum PaymentPlan {
  MSI3 = 3,
  MSI6 = 6,
  MSI9 = 9,
  MSI10 = 10,
  MSI12 = 12,
  MSI15 = 15,
  MSI18 = 18,
}

export type MSICode = `M${number}`;

/**
 * The fee of a plan of installments is an ancillary. It has a code for each number of payments and, in this order, for
 * routes at home, in America, and to Europe or Asia.
 */
export const PAYMENT_MSI_CODES: Partial<Record<number, readonly MSICode[]>> = {
  [PaymentPlan.MSI3]: ['M01', 'M08', 'M15'],
  [PaymentPlan.MSI6]: ['M02', 'M09', 'M16'],
  [PaymentPlan.MSI9]: ['M03', 'M10', 'M17'],
  [PaymentPlan.MSI10]: ['M04', 'M11', 'M18'],
  [PaymentPlan.MSI12]: ['M05', 'M12', 'M19'],
  [PaymentPlan.MSI15]: ['M06', 'M13', 'M20'],
  [PaymentPlan.MSI18]: ['M07', 'M14', 'M21'],
};

/** The codes of the fee for a plan of installments, which the cart holds among the ancillaries. */
export const MSI_CODES: readonly string[] = Object.values(PAYMENT_MSI_CODES).flatMap((codes) => codes ?? []);

/** A list from outside as models; what is no record is left out. */
export const modelsOf = <Model>(Kind: new (record?: unknown) => Model, list: unknown): Model[] =>
  recordsOf(list).map((record) => new Kind(record));

export class SegmentProduct extends recordModel({
  aircraftType: '',
  arrivalAirport: '',
  arrivalDateTime: '',
  arrivalTerminal: '',
  bookingClass: '',
  changeOfGauge: false,
  departureAirport: '',
  departureDateTime: '',
  departureTerminal: '',
  duration: 0,
  fareBasis: '',
  fareFamily: '',
  layoverDuration: 0,
  marketingCarrier: '',
  marketingFlightCode: 0,
  operatingCarrier: '',
  operatingFlightCode: 0,
  segmentCode: '',
  stopAirports: [] as StopAirport[],
  subjectToGovernmentApproval: false,
}) {
  getIsOperatedByZQ(): boolean {
    return this.operatingCarrier === OWN_CARRIER;
  }
}

export class LegCollectionProduct extends recordModel({
  connectionInformations: [] as unknown[],
  fare: {} as Partial<CartLeg['fare']>,
  legCode: '',
  legType: '',
  programCodes: [] as unknown[],
  programIDs: [] as unknown[],
  segments: [] as SegmentProduct[],
  stops: 0,
  totalDuration: 0,
}) {
  constructor(record?: unknown) {
    super(record);
    this.segments = modelsOf(SegmentProduct, this.segments);
  }

  getFirstSegment(): SegmentProduct | undefined {
    return this.segments[0];
  }

  getLastSegment(): SegmentProduct | undefined {
    return this.segments.at(-1);
  }

  /** Who flies the last flight of the leg. */
  getOperatingCarrier(): string {
    return this.getLastSegment()?.operatingCarrier ?? '';
  }

  isOperatedOnlyByZQ(): boolean {
    return this.segments.every((segment) => segment.getIsOperatedByZQ());
  }
}

const PRICE = {
  assignedQuantity: 0,
  currencyCode: '',
  departure: '',
  destination: '',
  origin: '',
  taxes: {} as Record<string, number>,
};

/** An amount that was not sent stays absent: it is not a price of 0. */
type Price = typeof PRICE & { base?: number; surcharges?: number; total?: number; totalTaxes?: number };

export class CurrencyPerItineraryProduct extends recordModel<Price>(PRICE) {}

export class CurrencyPerLegProduct extends recordModel<Price & { legCode: string; points?: number }>({
  ...PRICE,
  legCode: '',
}) {}

export class AncillaryProduct extends recordModel({
  ancillaryCode: '',
  currencyPerItinerary: [] as CurrencyPerItineraryProduct[],
  currencyPerLeg: [] as CurrencyPerLegProduct[],
  quantity: 0,
  type: '',
}) {
  constructor(record?: unknown) {
    super(record);
    this.currencyPerItinerary = modelsOf(CurrencyPerItineraryProduct, this.currencyPerItinerary);
    this.currencyPerLeg = modelsOf(CurrencyPerLegProduct, this.currencyPerLeg);
  }

  getFirstCurrencyPerItinerary(): CurrencyPerItineraryProduct | undefined {
    return this.currencyPerItinerary[0];
  }

  /**
   * The price of a bag on the first leg that has it, and only there.
   *
   * @deprecated `currencyPerLeg` has them all.
   */
  // Kept, though nothing uses it yet.
  getFirstCurrencyPerLeg(): CurrencyPerLegProduct | undefined {
    return this.currencyPerLeg[0];
  }
}

export class SeatProduct extends recordModel<
  Omit<CartSeatRecord, 'currency'> & { currency: Partial<CartSeatRecord['currency']> }
>({ currency: {}, isPassengerDefault: false, seat: '', seatLabel: '', segmentCode: '' }) {}

export class PassengerProduct extends recordModel({
  ancillaries: [] as AncillaryProduct[],
  documentInfo: {} as Partial<CartDocument>,
  idPassenger: 0,
  passengerDetails: {} as Partial<CartPassengerDetails>,
  passengerIndex: 0,
  passengerInfant: '',
  passengerInfo: {} as Partial<CartPassengerInfo>,
  passengerNameNumber: '',
  seat: [] as SeatProduct[],
}) {
  constructor(record?: unknown) {
    super(record);
    this.ancillaries = modelsOf(AncillaryProduct, this.ancillaries);
    this.seat = modelsOf(SeatProduct, this.seat);
  }

  /** Seats and bags. The fee of a plan of installments is the booking's. */
  hasExtras(): boolean {
    return (
      this.seat.length > 0 || this.ancillaries.some(({ ancillaryCode }) => !MSI_CODES.includes(ancillaryCode))
    );
  }

  /** What all extras of the passenger cost on all legs. */
  // Kept, though nothing uses it yet.
  getTotalAncillariesWithoutTaxes(): number {
    return addAmounts(
      this.ancillaries.flatMap(({ currencyPerLeg }) => currencyPerLeg.map(({ base }) => base)),
    );
  }

  /** What the paid carry-on costs on each leg that has it. */
  // Kept, though nothing uses it yet.
  getCarryOnAddOns(): CurrencyPerLegProduct[] {
    return this.ancillaries
      .filter(({ ancillaryCode }) => ancillaryCode === PAID_CARRY_ON)
      .flatMap(({ currencyPerLeg }) => currencyPerLeg);
  }

  getCarryOnByCode(code: string): AncillaryProduct | undefined {
    return this.ancillaries.find(({ ancillaryCode }) => ancillaryCode === code);
  }

  getCarryOnCurrencyByLegCode(legCode: string, code: string): CurrencyPerLegProduct | undefined {
    return this.getCarryOnByCode(code)?.currencyPerLeg.find((price) => price.legCode === legCode);
  }
}
