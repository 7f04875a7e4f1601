import { ExtrasCodes } from '@/core/reservation/extrasNames';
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

/** Name numbers. */
interface Holders {
  passengers: string[];
}

/** Who holds an extra: for the whole trip, leg by leg, or flight by flight. */
export interface ExtraOfReservation extends Partial<Holders> {
  code: string;
  legs?: ({ legCode: string; segments?: ({ segmentCode: string } & Holders)[] } & Partial<Holders>)[];
}

/** Baggage and special requests are told elsewhere. */
const isExtra = (extra: ExtraRecord): boolean =>
  isPaid(extra) && !isBaggage(extra) && !(extra.code in REQUESTED_EXTRAS);

const unique = (codes: string[]): string[] => [...new Set(codes.filter(Boolean))];

/** What a trip holds beyond seats and baggage. */
export class ManageExtras {
  constructor(private readonly trip: FlightDetail) {}

  /** The extras that the app has words for, in the order of their codes. */
  getExtrasByReservation(): ExtraOfReservation[] {
    const held = this.trip.passengers2.flatMap(({ ancillaries, passengerNameNumber }) =>
      this.group(ancillaries).map((extra) => ({ ...extra, passengerNameNumber })),
    );
    return Object.values(ExtrasCodes).flatMap((code): ExtraOfReservation | [] => {
      const same = held.filter((extra) => extra.code === code);
      if (same.length === 0) return [];
      const holders = (holds: (extra: BoughtExtra) => boolean) =>
        same.filter(holds).map(({ passengerNameNumber }) => passengerNameNumber);
      const legs = this.trip.legCollection.filter(({ legCode }) =>
        same.some((each) => each.legs.includes(legCode)),
      );
      const isByFlight = code === ExtrasCodes._09T;
      if (legs.length === 0 || !(isByFlight || code === ExtrasCodes._029))
        return { code, passengers: holders(() => true) };
      return {
        code,
        legs: legs.map(({ legCode, segments }) =>
          isByFlight
            ? {
                legCode,
                segments: segments
                  .map(({ segmentCode }) => ({
                    segmentCode,
                    passengers: holders((extra) => extra.segments.includes(segmentCode)),
                  }))
                  .filter(({ passengers }) => passengers.length > 0),
              }
            : { legCode, passengers: holders((extra) => extra.legs.includes(legCode)) },
        ),
      };
    });
  }

  getExtrasByPassenger(nameNumber?: string): BoughtExtra[] {
    return this.group(this.trip.getPaxByNameNumber2(nameNumber)?.ancillaries ?? []);
  }

  /** An extra of the whole trip counts on each of its legs. */
  getExtrasByLeg(legCode?: string): BoughtExtra[] {
    const segmentCodes = this.trip.getSegmentsIdSByLegCode(legCode);
    return this.group(
      this.trip.passengers2.flatMap((passenger) => passenger.getAllPaidExtrasByLegCode(segmentCodes)),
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
        legs: unique(segments.map((segmentCode) => this.trip.getLegCodeBySegment(segmentCode))),
      };
    });
  }
}
