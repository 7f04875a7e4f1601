import type { DateInput } from '@/core/dates/wallClock';
import { wallClock } from '@/core/dates/wallClock';

/** The age types, as a booking names them. */
export const PassengerTypes = { adults: 'adults', childs: 'childs', infants: 'infants' } as const;

export type PassengerTypes = keyof typeof PassengerTypes;

const CHILD_FROM = 2;
const ADULT_FROM = 12;

/** The type by the age on the day of departure; an infant who turns two before the return needs a child's seat. */
export function getTravelerType(
  birthdate: DateInput,
  departure: DateInput,
  back?: DateInput,
): PassengerTypes {
  const ageOn = (day: DateInput): number => wallClock(day).diff(wallClock(birthdate).startOf('day'), 'year');
  const age = ageOn(departure);
  if (!wallClock(birthdate).isValid() || age >= ADULT_FROM) return PassengerTypes.adults;
  return age >= CHILD_FROM || ageOn(back) >= CHILD_FROM ? PassengerTypes.childs : PassengerTypes.infants;
}
