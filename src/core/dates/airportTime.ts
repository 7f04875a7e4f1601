/**
 * Moments from the local times of airports. A trip list reads thousands of them each time it is built, so this
 * keeps the offsets of a zone instead of asking the date library (or the phone) for each one.
 */

/** The airline's home, for a segment that does not say where its clock stands. */
const HOME_ZONE = 'America/Mexico_City';

/**
 * Mexico gave up summer time in October 2022. Phones that have had no update since still believe in it, and have every
 * flight leave an hour early; so these are read by the clocks of places that haven't changed theirs.
 */
const SAME_CLOCK: Record<string, string> = {
  'America/Chihuahua': 'America/Costa_Rica',
  'America/Ciudad_Juarez': 'America/Denver',
  'America/Mazatlan': 'America/Hermosillo',
  'America/Merida': 'America/Costa_Rica',
  'America/Mexico_City': 'America/Costa_Rica',
  'America/Monterrey': 'America/Costa_Rica',
};

/**
 * British Columbia has kept its summer time since March 2026, which phones learn as late: from then on its clock is read
 * as it stood at that change. Airports there that follow another clock have a zone of their own.
 */
const LAST_CHANGE: Record<string, number> = { 'America/Vancouver': Date.UTC(2026, 2, 8, 10) };

const MINUTE = 60_000;

/** No zone changes its clock twice within so short a time. */
const SPAN = 30 * 24 * 60 * MINUTE;

const MOMENTS_KEPT = 2000;

const DATE_TIME =
  /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d):(\d\d)(?::(\d\d)(?:\.\d+)?)?)? ?(?:(Z)|([+-])(\d\d):?(\d\d))?$/i;

/** The offset within one span of time; it changes at most once, at `changesAt`. */
interface Offsets {
  before: number;
  after: number;
  changesAt: number;
}

interface Zone {
  clock: Intl.DateTimeFormat;
  lastChange: number | undefined;
  spans: Map<number, Offsets>;
  /** Moments by their text: ordering a list asks for the same few again and again. */
  moments: Map<string, number>;
}

const zones = new Map<string, Zone | null>();

function zoneOf(id: string): Zone | null {
  const known = zones.get(id);
  if (known !== undefined) return known;
  let zone: Zone | null = null;
  try {
    const clock = new Intl.DateTimeFormat('en-US', {
      timeZone: SAME_CLOCK[id] ?? id,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
    zone = { clock, lastChange: LAST_CHANGE[id], spans: new Map(), moments: new Map() };
  } catch {
    // A zone that this phone does not know.
  }
  zones.set(id, zone);
  return zone;
}

/** How far the clock is ahead of UTC at a moment, both in milliseconds. */
function readOffset({ clock, lastChange }: Zone, at: number): number {
  const moment = Math.min(at, lastChange ?? at);
  const [month = 0, day = 0, year = 0, hour = 0, minute = 0, second = 0] =
    clock.format(moment).match(/\d+/g)?.map(Number) ?? [];
  // Some phones write midnight as 24.
  return Date.UTC(year, month - 1, day, hour % 24, minute, second) - Math.floor(moment / 1000) * 1000;
}

function spanOf(zone: Zone, moment: number): Offsets {
  const index = Math.floor(moment / SPAN);
  const known = zone.spans.get(index);
  if (known) return known;
  let from = index * SPAN;
  let to = from + SPAN;
  const before = readOffset(zone, from);
  const after = readOffset(zone, to);
  while (before !== after && to - from > MINUTE) {
    const middle = Math.floor((from + to) / 2);
    if (readOffset(zone, middle) === before) from = middle;
    else to = middle;
  }
  // Clocks change on a full minute, the next one after `from`.
  const span = { before, after, changesAt: (Math.floor(from / MINUTE) + 1) * MINUTE };
  zone.spans.set(index, span);
  return span;
}

function offsetAt(zone: Zone, moment: number): number {
  const { after, before, changesAt } = spanOf(zone, moment);
  return moment < changesAt ? before : after;
}

const zoneOrHome = (id?: string | null): Zone | null => zoneOf(id || HOME_ZONE) ?? zoneOf(HOME_ZONE);

function readMoment(dateTime: string, zone: Zone | null): number {
  const match = DATE_TIME.exec(dateTime);
  if (!match) return Number.NaN;
  const [, year, month, day, hour = 0, minute = 0, second = 0, utc, sign, offsetHours, offsetMinutes] = match;
  const clock = Date.UTC(
    Number(year),
    Number(month) - 1,
    Number(day),
    Number(hour),
    Number(minute),
    Number(second),
  );
  if (utc) return clock;
  if (sign) {
    const offset = (Number(offsetHours) * 60 + Number(offsetMinutes)) * MINUTE;
    return sign === '-' ? clock + offset : clock - offset;
  }
  if (!zone) return clock;
  // The offset belongs to the moment, which is not known before the offset: the second look settles it.
  return clock - offsetAt(zone, clock - offsetAt(zone, clock));
}

/**
 * The moment of a date-time text in epoch milliseconds, NaN for an unreadable one. A text without an offset of its
 * own is the local time of the given zone, never that of the phone.
 */
export function momentAt(dateTime: unknown, timeZoneId?: string | null): number {
  if (typeof dateTime !== 'string' || dateTime === '') return Number.NaN;
  const zone = zoneOrHome(timeZoneId);
  if (!zone) return readMoment(dateTime, zone);
  const known = zone.moments.get(dateTime);
  if (known !== undefined) return known;
  const moment = readMoment(dateTime, zone);
  if (zone.moments.size >= MOMENTS_KEPT) zone.moments.clear();
  zone.moments.set(dateTime, moment);
  return moment;
}

/** What the airport's clock shows at a moment: "YYYY-MM-DDTHH:mm:ss". */
export function localTimeAt(moment: number, timeZoneId?: string | null): string {
  const zone = zoneOrHome(timeZoneId);
  return new Date(moment + (zone ? offsetAt(zone, moment) : 0)).toISOString().slice(0, 19);
}

/** The text if it is a date and time, else nothing: no screen shows what nobody can read. */
export const readableTime = (dateTime: string): string => (DATE_TIME.test(dateTime) ? dateTime : '');

/** The local date and time of a text, without the offset that it may carry. */
export const withoutOffset = (dateTime: string): string => dateTime.replace(/ ?(Z|[+-]\d\d:?\d\d)$/i, '');

/** A local time of the zone with the offset that it has then: "2027-03-04T10:00:00-06:00". Empty if unreadable. */
export function withOffset(dateTime: string, timeZoneId?: string | null): string {
  const moment = momentAt(dateTime, timeZoneId);
  if (Number.isNaN(moment)) return '';
  const local = localTimeAt(moment, timeZoneId);
  const offset = Date.parse(`${local}Z`) - moment;
  return `${local}${offset < 0 ? '-' : '+'}${new Date(Math.abs(offset)).toISOString().slice(11, 16)}`;
}

/** Whole minutes from one moment to another; NaN when either is unknown. */
export const minutesBetween = (from: number, to: number): number => Math.trunc((to - from) / MINUTE) + 0;

/** Calendar days from the date of one local time to that of another; 0 when either is unreadable. */
export const daysBetween = (from: string, to: string): number =>
  (Date.parse(to.slice(0, 10)) - Date.parse(from.slice(0, 10))) / (24 * 60 * MINUTE) || 0;
