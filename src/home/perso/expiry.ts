const DAY = 86_400_000;

/** Days left until the date, 0 on the day itself; negative once it has passed, and nothing without a readable one. */
function daysUntil(now: number, date?: string): number | undefined {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(date ?? '') ?? [];
  const midnight = new Date(Number(year), Number(month) - 1, Number(day)).getTime();
  return Number.isNaN(midnight) ? undefined : Math.ceil((midnight - now) / DAY) + 0;
}

export const hasExpired = (now: number, date?: string): boolean => (daysUntil(now, date) ?? 0) < 0;

/** Days left to take an offer; nothing for one without an end or past it. */
export function getCounterPromotion(now: number, date?: string): number | undefined {
  const days = daysUntil(now, date);
  return days !== undefined && days >= 0 ? days : undefined;
}
