/** The status of a seat or a section. No answer holds `IsFree`: the fare rules give it to a section. */
export const Status = { Available: 'AVAILABLE', Unavailable: 'UNAVAILABLE', IsFree: 'IS_FREE' } as const;

export const SeatCharacteristic = {
  A: 'A',
  DoNotRecline: 'DO_NOT_RECLINE',
  Exit: 'EXIT',
  M: 'M',
  Q: 'Q',
  W: 'W',
  ExitRow: 'Exit_Row',
} as const;

export const TitleStatus = { SEATS_NOT_RECLINE: 'SEATS_NOT_RECLINE' } as const;

/** A seat whose reason holds one of these was refused. `NOT_ASSIGNED` is another: that save is partly done. */
export const SEAT_ERROR_PATTERNS: readonly string[] = ['ERR.AB.SEATS.UNAVAILABLE', 'ERR.AB.SEATS.REJECTED'];

export interface SeatPrice {
  currencyCode: string;
  base: number;
  totalTax: number;
  total: number;
  /** The price in points; 0 where the seat has none. */
  totalCPPoints: number;
  totalUSD: number;
}

export interface SeatChoice {
  code: string;
  currency?: SeatPrice | null;
  seatCharacteristics?: string[] | null;
  seatFacilities?: string[] | null;
  subjectToSeatSelectionFee?: boolean;
  blocked?: boolean | null;
  paidSeatPrice?: number | null;
  applyBenefit?: boolean;
  farelogixDesignator?: string;
  farelogixPrice?: number;
  sabrePrice?: number;
}

export interface SeatmapSeat {
  /** "7A" */
  code: string;
  row: string;
  column: string;
  status: string;
  /** Not for a passenger who carries an infant. */
  noInfant?: boolean;
  subcodeProductZqr?: string;
  discountPrice?: SeatPrice | null;
  choice?: SeatChoice | null;
}

export interface SeatmapRow {
  seats: { seats: SeatmapSeat[] };
}

export interface SeatmapSection {
  code?: string;
  rows: { rows: SeatmapRow[] };
  /** The fare rules write it; no answer holds it. */
  statusSection?: string;
  showTitleExitRow?: string;
}

/** The seats of one flight. */
export interface SeatMap {
  segment: { aircraftType: string; segmentCode?: string; operatingFlightCode?: string };
  /** Front to back. A code may come twice: some cabins have Preferred rows on both sides of the exits. */
  sections: { sections: SeatmapSection[] };
  /** Lowest price and points of each section, under the names that `sectionsData` gives. */
  seatSummary?: Record<string, number>;
  pointsAvailable?: boolean;
}

/** What the seat-map services answer. Rules and drawing read the first map. */
export interface SeatMapResponse {
  seatMap: SeatMap[];
  rateUsdMxn?: number;
  rateUsdPP?: number;
  localToUSDcurrencyRate?: number;
}

export const sectionsOf = (answer?: SeatMapResponse | null): SeatmapSection[] =>
  answer?.seatMap?.[0]?.sections?.sections?.filter(Boolean) ?? [];

/** The seats of a section, row by row and from left to right. */
export const seatsOf = (section: SeatmapSection): SeatmapSeat[] =>
  (section.rows?.rows ?? []).flatMap((row) => row?.seats?.seats ?? []).filter((seat) => seat?.code);

/** A seat code as a map writes it, "7A": a reservation has "07A" for the same seat. */
export const plainSeatCode = (code?: string | null): string => (code ?? '').replace(/^0+/, '');

export const rowOfSeat = (code?: string | null): string => plainSeatCode(code).slice(0, -1);

/** How many seats each section has (`available`, whatever their status), and how many of them are taken. */
// Kept, though nothing uses it yet.
export const getDataFromSeats = (answer?: SeatMapResponse | null) =>
  sectionsOf(answer).map((section) => {
    if (!section.code) return {};
    const seats = seatsOf(section);
    const unavailable = seats.filter(({ status }) => status === Status.Unavailable).length;
    return { section: section.code, available: seats.length, unavailable };
  });
