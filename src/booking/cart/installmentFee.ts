import { orNull, recordModel, recordsOf } from '@/core/validation/recordModel';

const byName = <Name extends string>(names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Key in Name]: Key };

/** The classes of route that the fee for installments tells apart. */
export const FlightType = byName(['DOM', 'INTL_AMERICA', 'INTL_EUR_ASI']);
export type FlightType = keyof typeof FlightType;

export const DomRegion = byName(['PLA', 'FRO', 'LOC']);
export const IntlAmericaRegion = byName(['USA', 'CAM', 'CAR', 'SUDLH', 'SUDSH', 'CAN']);
export const IntlEurAsiRegion = byName(['EUR', 'ASI']);

/** The codes of the fee: a row for each plan, a column for each class of route. */
// biome-ignore format: a table
export const MSICode = byName([
  'M01', 'M08', 'M15',
  'M02', 'M09', 'M16',
  'M03', 'M10', 'M17',
  'M04', 'M11', 'M18',
  'M05', 'M12', 'M19',
  'M06', 'M13', 'M20',
  'M07', 'M14', 'M21',
]);
export type MSICode = keyof typeof MSICode;

/** An ancillary of the cart with one of these codes is the fee. */
export const MSI_CODES: readonly string[] = Object.values(MSICode);

/** The number of monthly payments; reads both ways, by name and by number. */
export enum PaymentPlan {
  MSI3 = 3,
  MSI6 = 6,
  MSI9 = 9,
  MSI10 = 10,
  MSI12 = 12,
  MSI15 = 15,
  MSI18 = 18,
}

/** One offered ancillary that is neither a bag nor a seat. */
export class OtherAncillary extends recordModel({
  ancillaryCode: '',
  ancillaryCurrency: {} as Record<string, unknown>,
  ancillaryDetails: {} as Record<string, unknown>,
  currency: {} as { currencyCode?: string },
  /** True once the traveller chose it, false once removed, null before either. */
  isAdded: orNull<boolean>(false),
  operatingCarrier: '',
  order: 0,
  type: '',
}) {}

/** What is offered to one type of passenger. */
export class AncillaryCollection extends recordModel({
  messages: '',
  othersAncillaries: [] as OtherAncillary[],
  passengerType: '',
}) {
  constructor(record?: unknown) {
    super(record);
    this.othersAncillaries = recordsOf(this.othersAncillaries).map((item) => new OtherAncillary(item));
  }
}
