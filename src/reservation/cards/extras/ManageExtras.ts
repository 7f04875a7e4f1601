import type { FlightDetail } from '../../model/FlightDetail';
import { REQUESTED_EXTRAS } from '../../model/FlightDetail';
import type { ExtraRecord } from '../../model/record';
import { isBaggage, isPaid } from '../../model/reservationPassenger';

/** An extra that somebody has bought: as often as `total` says. */
export interface BoughtExtra {
  code: string;
  /** The airline's own words for it. */
  name: string;
  total: number;
  /** Codes of the flights that it is for; none for an extra of the whole trip. */
  segments: string[];
  /** Codes of their legs. */
  legs: string[];
}

/** Baggage and special requests are told elsewhere. */
const isExtra = (extra: ExtraRecord): boolean =>
  isPaid(extra) && !isBaggage(extra) && !(extra.code in REQUESTED_EXTRAS);

const unique = (codes: string[]): string[] => [...new Set(codes.filter(Boolean))];

/** What a trip holds beyond seats and baggage. */
export class ManageExtras {
  constructor(private readonly flight: FlightDetail) {}

  getExtrasByPassenger(nameNumber?: string): BoughtExtra[] {
    return this.group(this.flight.getPaxByNameNumber2(nameNumber)?.ancillaries ?? []);
  }

  /** An extra of the whole trip counts on each of its legs. */
  getExtrasByLeg(legCode?: string): BoughtExtra[] {
    const segmentCodes = this.flight.getSegmentsIdSByLegCode(legCode);
    return this.group(
      this.flight.getPassengers2().flatMap((passenger) => passenger.getAllPaidExtrasByLegCode(segmentCodes)),
    );
  }

  private group(records: ExtraRecord[]): BoughtExtra[] {
    const extras = records.filter(isExtra);
    return unique(extras.map(({ code }) => code)).map((code) => {
      const same = extras.filter((extra) => extra.code === code);
      const segments = unique(same.flatMap(({ segmentCode }) => segmentCode.split('.')));
      return {
        code,
        name: same[0]?.nameDescription ?? '',
        total: same.length,
        segments,
        legs: unique(segments.map((segmentCode) => this.flight.getLegCodeBySegment(segmentCode))),
      };
    });
  }
}
