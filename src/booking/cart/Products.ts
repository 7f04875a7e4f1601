import { addAmounts } from '@/core/money/addAmounts';
import { bagsCodeOrder, codeSpecialBags } from '@/core/reservation/bagCodes';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { PassengerType } from '@/core/reservation/passengerType';
import { recordModel, recordsOf } from '@/core/validation/recordModel';
import type { CartAnswer, PassengerFareBreakdown } from '../model/cartAnswer';
import { initialsOfPassenger } from '../passengers/passengerDraft';
import type { AncillaryProduct, SegmentProduct } from './productItems';
import { LegCollectionProduct, MSI_CODES, modelsOf, PassengerProduct } from './productItems';

const CHECKED: readonly string[] = [...bagsCodeOrder.extraBags, ...bagsCodeOrder.extraBagsLight];

export const OptionBagType = { Checked: 'checked', Special: 'special', All: 'all' } as const;

/** The cart of the booking session: flights, passengers with their seats and extras, and prices. */
export class Products extends recordModel({
  currencyAirFlight: {} as Partial<CartAnswer['currencyAirFlight']>,
  currencyTotal: {} as Partial<CartAnswer['currencyTotal']>,
  legCollection: [] as LegCollectionProduct[],
  passengers: [] as PassengerProduct[],
  passengerFareBreakdowns: [] as PassengerFareBreakdown[],
}) {
  constructor(record?: unknown) {
    super(record);
    this.legCollection = modelsOf(LegCollectionProduct, this.legCollection);
    this.passengers = modelsOf(PassengerProduct, this.passengers);
    this.passengerFareBreakdowns = recordsOf(this.passengerFareBreakdowns);
  }

  getFirstLeg(): LegCollectionProduct | undefined {
    return this.legCollection[0];
  }

  getSecondLeg(): LegCollectionProduct | undefined {
    return this.legCollection[1];
  }

  /** All flights of the booking, in the order in which they are flown. */
  getAllSegments(): SegmentProduct[] {
    return this.legCollection.flatMap(({ segments }) => segments);
  }

  getFromSegments<Value>(mapper: (segment: SegmentProduct) => Value): Value[] {
    return this.getAllSegments().map((segment) => mapper(segment));
  }

  /** The flights for one adult, with taxes; nothing where the cart doesn't tell. */
  getFlightsTotalPerAdult(): number | undefined {
    const fare = this.passengerFareBreakdowns.find(({ type }) => type === PassengerType.ADULT);
    return fare && addAmounts([fare.base, fare.totalSurcharges, fare.totalTaxes]);
  }

  /** No flight of the booking is another airline's. */
  getIsOperatedByZQ(): boolean {
    return this.legCollection.every((leg) => leg.isOperatedOnlyByZQ());
  }

  /** ZQ Plus was bought, but only other airlines fly those legs. */
  getIsZqPlusNonZQOperated(): boolean {
    const segments = this.legCollection
      .filter(({ fare }) => fareFamilyFacts(fare.fareFamily).stem === 'ZQPLUS')
      .flatMap((leg) => leg.segments);
    return segments.length > 0 && !segments.some((segment) => segment.getIsOperatedByZQ());
  }

  /** The first passenger; an empty one while the cart has none. */
  getMainPax(): PassengerProduct {
    return this.passengers.find(({ passengerIndex }) => passengerIndex === 1) ?? new PassengerProduct();
  }

  getPaxWithoutInfants(): PassengerProduct[] {
    return this.passengers.filter(({ passengerInfo }) => passengerInfo.type !== PassengerType.INFANT);
  }

  getPaxByNameNumber2(nameNumber?: string): PassengerProduct | undefined {
    if (!nameNumber) return undefined;
    return this.passengers.find(({ passengerNameNumber }) => passengerNameNumber === nameNumber);
  }

  /** The adults with an infant on the lap, with their seats as a trip names them. */
  // Kept, though nothing uses it yet.
  getPassengersWithInfants() {
    return this.passengers
      .filter(({ passengerInfant }) => passengerInfant !== '')
      .map((passenger) => ({
        ...passenger,
        seats: passenger.seat.map(({ seatLabel, segmentCode }) => ({ seatCode: seatLabel, segmentCode })),
      }));
  }

  /** How the reservation will name the passenger: "01.01". */
  // Kept, though nothing uses it yet.
  getPassengerNameNumber(index?: number): string {
    return this.passengers.find(({ passengerIndex }) => passengerIndex === index)?.passengerNameNumber ?? '';
  }

  /** The highest index of a passenger, infants included; 0 without passengers. */
  // Kept, though nothing uses it yet.
  getLastPassengerIndex(): number {
    return Math.max(0, ...this.passengers.map(({ passengerIndex }) => passengerIndex));
  }

  /** Name number of the infant that travels with a passenger; empty without one. */
  getInfantByNameNumber(nameNumber?: string): string {
    return this.getPaxByNameNumber2(nameNumber)?.passengerInfant ?? '';
  }

  /** The infant that travels with a passenger. */
  getInfantInformation(nameNumber?: string): PassengerProduct | undefined {
    return this.getPaxByNameNumber2(this.getInfantByNameNumber(nameNumber));
  }

  /** "AG"; "P2" for a passenger who has no name yet. */
  getDisplayNameInitialsWithOutInfant(nameNumber?: string): string {
    const passenger = this.getPaxByNameNumber2(nameNumber);
    if (!passenger) return '';
    return initialsOfPassenger(passenger.passengerDetails) || `P${passenger.passengerIndex}`;
  }

  /** The initials on a seat, with those of an infant on a second line. */
  getNameWithInfantSeatMap(nameNumber?: string): string {
    const initials = this.getDisplayNameInitialsWithOutInfant(nameNumber);
    const infant = this.getInfantByNameNumber(nameNumber);
    return infant ? `${initials}\n${this.getDisplayNameInitialsWithOutInfant(infant)}` : initials;
  }

  getTotalSeatsPrice(): number {
    return addAmounts(this.passengers.flatMap(({ seat }) => seat.map(({ currency }) => currency.total)));
  }

  /** How many bags the cart holds; one that is taken on both legs counts once. */
  getQuantityOfBagsAdded(type: string = OptionBagType.All): number {
    const codes = [
      ...(type === OptionBagType.Special ? [] : CHECKED),
      ...(type === OptionBagType.Checked ? [] : codeSpecialBags),
    ];
    return this.passengers
      .flatMap(({ ancillaries }) => ancillaries)
      .filter(({ ancillaryCode }) => codes.includes(ancillaryCode)).length;
  }

  /** The fee of a plan of installments, which the main passenger carries. */
  // Kept, though nothing uses it yet.
  getOtherAncillary(): AncillaryProduct | undefined {
    return this.getMainPax().ancillaries.find(({ ancillaryCode }) => MSI_CODES.includes(ancillaryCode));
  }
}
