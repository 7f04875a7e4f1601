import { plainSectionCode, SeatSectionCode } from '@/core/reservation/seatSections';
import type { SeatMapResponse, SeatmapSeat, SeatPrice } from './seatMapResponse';
import { plainSeatCode, SeatCharacteristic, seatsOf, sectionsOf } from './seatMapResponse';

export interface SectionSeat {
  seat: SeatmapSeat;
  /** The section's code in the answer, without the number of a second block: "EXIT_ROW" for "EXIT_ROW_2". */
  sectionCode: string;
}

const EXIT_MARKS: readonly string[] = [SeatCharacteristic.ExitRow, SeatCharacteristic.Exit];

export const isExitSeat = ({ seat, sectionCode }: SectionSeat): boolean =>
  sectionCode.startsWith(SeatSectionCode.EXIT_ROW) ||
  (seat.choice?.seatCharacteristics ?? []).some((mark) => EXIT_MARKS.includes(mark));

/** The lowest price above 0; nothing where no seat has one. */
export function lowestPriceOf(seats: readonly SeatmapSeat[]): SeatPrice | undefined {
  let lowest: SeatPrice | undefined;
  for (const { choice } of seats) {
    const price = choice?.currency;
    if (price && price.total > 0 && (!lowest || price.total < lowest.total)) lowest = price;
  }
  return lowest;
}

/** The first map of an answer, to look its seats up in. `seatMapStates` says whose they are. */
export class SeatMapDetail {
  /** All seats of the map, in the answer's order. */
  readonly seats: SectionSeat[];

  constructor(private readonly answer?: SeatMapResponse | null) {
    this.seats = sectionsOf(answer)
      .filter(({ code }) => code)
      .flatMap((section) =>
        seatsOf(section).map((seat) => ({ seat, sectionCode: plainSectionCode(section.code) })),
      );
  }

  getAircraftType(): string {
    return this.answer?.seatMap?.[0]?.segment?.aircraftType ?? '';
  }

  /** The section of a seat; "" for one that the map lacks. */
  // Kept, though nothing uses it yet.
  getSectionCode(seatCode?: string | null): string {
    const wanted = plainSeatCode(seatCode);
    return this.seats.find(({ seat }) => plainSeatCode(seat.code) === wanted)?.sectionCode ?? '';
  }
}
