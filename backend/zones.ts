/** Local times of airports: "YYYY-MM-DDTHH:mm:ss" as the airline's services write them. */

const MINUTE = 60_000;

const formats = new Map<string, Intl.DateTimeFormat>();

function formatOf(zone: string): Intl.DateTimeFormat {
  let format = formats.get(zone);
  if (!format) {
    format = new Intl.DateTimeFormat('en-US', {
      timeZone: zone,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
    formats.set(zone, format);
  }
  return format;
}

/** Minutes that a zone is ahead of UTC at an instant. */
export function offsetMinutes(instant: number, zone: string): number {
  const part = Object.fromEntries(
    formatOf(zone)
      .formatToParts(instant)
      .map(({ type, value }) => [type, Number(value)]),
  ) as Record<Intl.DateTimeFormatPartTypes, number>;
  const local = Date.UTC(part.year, part.month - 1, part.day, part.hour, part.minute, part.second);
  return Math.round((local - Math.floor(instant / 1000) * 1000) / MINUTE);
}

/** "2027-03-04T10:00:00" */
export const toLocal = (instant: number, zone: string): string =>
  new Date(instant + offsetMinutes(instant, zone) * MINUTE).toISOString().slice(0, 19);

/** "2027-03-04T10:00:00-06:00" */
export function toLocalWithOffset(instant: number, zone: string): string {
  const offset = offsetMinutes(instant, zone);
  const two = (value: number): string => String(value).padStart(2, '0');
  const size = Math.abs(offset);
  return `${toLocal(instant, zone)}${offset < 0 ? '-' : '+'}${two(Math.floor(size / 60))}:${two(size % 60)}`;
}

/** The instant of a local time, which may or may not carry its offset. */
export function toInstant(local: string, zone: string): number {
  if (/(Z|[+-]\d\d:?\d\d)$/.test(local)) return Date.parse(local);
  const asUtc = Date.parse(`${local}Z`);
  const guess = asUtc - offsetMinutes(asUtc, zone) * MINUTE;
  // The first guess may lie on the other side of a clock change.
  return asUtc - offsetMinutes(guess, zone) * MINUTE;
}

export const addDays = (day: string, days: number): string =>
  new Date(Date.parse(`${day}T00:00:00Z`) + days * 24 * 60 * MINUTE).toISOString().slice(0, 10);
