/*
 * Turns a flight status answer into entries that can be searched by segment code and asked for
 * status, gate and seat counts. FlightDetails wraps each raw record in a Leg, whose constructor
 * joins dates and times once, so later reads get finished values. Seat questions go from the
 * segment code to a Leg, and from there to one cabin by its class of service.
 */
import { convertTo24 } from '@/core/dates/requestDates';
import { recordModel, recordsOf } from '@/core/validation/recordModel';

interface CabinInfo {
  classOfService: string;
  authorized: number;
  booked: number;
  available: number;
}

/** What check-in knows of one flight; its times are of a 12-hour clock. */
interface FlightDetailsEntry {
  segmentCode: string;
  flightStatus: string;
  departureGate: string;
  estimatedDepartureDate: string;
  estimatedDepartureTime: string;
  scheduledDepartureDate: string;
  scheduledDepartureTime: string;
  cabinInfoList: CabinInfo[];
}

export interface FlightDetailsRecord {
  /** One entry for each flight, despite the name. */
  bookedLegCollection?: Partial<FlightDetailsEntry>[];
  warnings?: unknown[];
  lastUpdated?: string;
}

const ECONOMY = 'Y';
const FRONT = 'J';

/**
 * The text is empty only when date and time are both empty; with just one of them the "T" is still
 * written, so a filled result may lack a half.
 */
const dateTime = (date: string, time: string): string => (date || time ? `${date}T${convertTo24(time)}` : '');

export class Leg extends recordModel<FlightDetailsEntry>({
  segmentCode: '',
  flightStatus: '',
  departureGate: '',
  estimatedDepartureDate: '',
  estimatedDepartureTime: '',
  scheduledDepartureDate: '',
  scheduledDepartureTime: '',
  cabinInfoList: [],
}) {
  constructor(record?: unknown) {
    super(record);
    // The time field is overwritten with date and time together, while the date field stays as it
    // was. Running this on a time already joined would put the date in front twice.
    this.estimatedDepartureTime = dateTime(this.estimatedDepartureDate, this.estimatedDepartureTime);
    this.scheduledDepartureTime = dateTime(this.scheduledDepartureDate, this.scheduledDepartureTime);
    this.cabinInfoList = recordsOf(this.cabinInfoList);
  }

  getCabinInfoByClassService(classOfService: string): CabinInfo | undefined {
    return this.cabinInfoList.find((cabin) => cabin.classOfService === classOfService);
  }

  getAssignedSeats(classOfService = ECONOMY): number | undefined {
    return this.getCabinInfoByClassService(classOfService)?.booked;
  }

  /** A cabin that counts more seats than it may sell has none to give. */
  getAvailableSeats(classOfService = ECONOMY): number | null {
    const cabin = this.getCabinInfoByClassService(classOfService);
    if (!cabin) return null;
    // Number() makes the plus add even if the counts arrive as text. With 20 authorized and 15
    // booked, 5 available gives 20 > 20, false, so 5 is returned; 6 available gives 21 > 20, so 0.
    return Number(cabin.available) + Number(cabin.booked) > Number(cabin.authorized) ? 0 : cabin.available;
  }

  /** The gate as check-in knows it; empty until there is one. */
  getDepartureGate(): string {
    return this.departureGate;
  }
}

/** The check-in status, gate and seat counts of the flights of a leg. */
export class FlightDetails {
  readonly bookedLegCollection: Leg[];
  readonly lastUpdated: string;

  constructor(record?: FlightDetailsRecord | null) {
    this.bookedLegCollection = recordsOf(record?.bookedLegCollection).map((entry) => new Leg(entry));
    this.lastUpdated = record?.lastUpdated ?? '';
  }

  existData(): boolean {
    return this.bookedLegCollection.length > 0;
  }

  getLegBySegment(segmentCode: string): Leg | undefined {
    return this.bookedLegCollection.find((entry) => entry.segmentCode === segmentCode);
  }

  getFlightStatusBySegment(segmentCode: string): string {
    // The fallback serves a flight that is not listed; a listed one with an empty status gives the
    // empty text.
    return this.getLegBySegment(segmentCode)?.flightStatus ?? 'OPENCI';
  }

  _getSeatsBySegment(segmentCode: string, classOfService: string) {
    const entry = this.getLegBySegment(segmentCode);
    // Both counts are undefined when the flight is not listed. If only the cabin is absent,
    // availableSeats is null instead.
    return {
      assignedSeats: entry?.getAssignedSeats(classOfService),
      availableSeats: entry?.getAvailableSeats(classOfService),
    };
  }

  getDataBySegmentStandBy(segmentCode: string) {
    return this._getSeatsBySegment(segmentCode, ECONOMY);
  }

  getDataBySegmentUpgradeList(segmentCode: string) {
    return this._getSeatsBySegment(segmentCode, FRONT);
  }
}
