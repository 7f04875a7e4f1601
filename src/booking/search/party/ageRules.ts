import { getCallCenterNumber, handleOpenCallCenter } from '@/core/contact/channels';
import { translate } from '@/core/copy/translate';
import { dayjs } from '@/core/dates/language';
import { wallClock } from '@/core/dates/wallClock';
import { showDialog } from '@/platform/dialog';

/** The ages, in whole years, by which a party may travel. */
export const AGE_RESTRICTIONS = {
  /** Whoever is younger needs a companion of the last age. */
  MINIMUM_AGE_TO_BE_ADULT: 12,
  MINIMUM_AGE_TO_TRAVEL: 15,
  MINIMUM_AGE_TO_TRAVEL_WITH_INFANTS: 18,
} as const;

/** How old the placeholder of each type is, in years. */
export const AGE_FAKE = { ADULT: 18.5, CHILD: 7.5, INFANT: 1.5 } as const;

const DAY_PATTERN = 'YYYY-MM-DD';

type Day = string | null | undefined;

/** Why a party cannot travel. */
interface Restriction {
  copy: 'BKN_BOOKER_DOB_MINOR_WITH_CHILD_TEXT' | 'BKN_SEARCHFLIGHTS_CHD_ADT_RESTRICTION_ALERT';
  options?: { phone_number: string };
}

/** On the given day, else today. NaN, which passes no comparison, for a birth date that cannot be read. */
function ageOf(now: number, birthDate: Day, referenceDate: Day): number {
  const reference = dayjs.utc(referenceDate ?? '', DAY_PATTERN, true);
  const born = dayjs.utc(birthDate ?? '', DAY_PATTERN);
  return born.isValid() ? (reference.isValid() ? reference : wallClock(now)).diff(born, 'year') : Number.NaN;
}

/** "+52 55 5555 0133", "+1 800 555 0147" */
const spaced = (number: string): string =>
  number
    .replace(/^(\+1)(\d{3})(\d{3})(\d{4})$/, '$1 $2 $3 $4')
    .replace(/^(\+52)(\d\d)(\d{4})(\d{4})$/, '$1 $2 $3 $4');

/** Why minors by themselves can't search: the call centre books them. */
export const unaccompaniedMinors = (): Restriction => ({
  copy: 'BKN_SEARCHFLIGHTS_CHD_ADT_RESTRICTION_ALERT',
  options: { phone_number: spaced(getCallCenterNumber()) },
});

/** Why the party may not travel on the day of `referenceDate`; nothing where it may. */
export function validatePassengerAgesWithProfile(
  now: number,
  birthDates: readonly Day[],
  referenceDate?: Day,
): Restriction | undefined {
  const ages = birthDates.map((birthDate) => ageOf(now, birthDate, referenceDate));
  const hasChild = ages.some((age) => age < AGE_RESTRICTIONS.MINIMUM_AGE_TO_BE_ADULT);
  if (hasChild && !ages.some((age) => age >= AGE_RESTRICTIONS.MINIMUM_AGE_TO_TRAVEL_WITH_INFANTS))
    return { copy: 'BKN_BOOKER_DOB_MINOR_WITH_CHILD_TEXT' };
  const areAllTooYoung = ages.length > 0 && ages.every((age) => age < AGE_RESTRICTIONS.MINIMUM_AGE_TO_TRAVEL);
  return areAllTooYoung ? unaccompaniedMinors() : undefined;
}

export const showRestrictionAlert = ({ copy, options }: Restriction): void =>
  showDialog({
    title: translate('CKI_TITLE_INFORMATION'),
    message: translate(copy, options),
    buttons: options
      ? [
          { text: translate('GENERAL_CLOSE'), style: 'destructive' },
          { text: translate('GENERAL_CALL'), onPress: handleOpenCallCenter },
        ]
      : [{ text: translate('GENERAL_ALERTS_ACCEPT') }],
  });

export const isPaxCanTravelAlone = (now: number, birthDate: Day, referenceDate?: Day): boolean =>
  ageOf(now, birthDate, referenceDate) >= AGE_RESTRICTIONS.MINIMUM_AGE_TO_TRAVEL;

/** A birth date that fits a type of passenger today; on a later day of travel it may not. */
export function generateFakeBirthdate(now: number, type: string): string {
  const years = { childs: AGE_FAKE.CHILD, infants: AGE_FAKE.INFANT }[type] ?? AGE_FAKE.ADULT;
  return wallClock(now)
    .subtract(years * 12, 'month')
    .startOf('month')
    .format(DAY_PATTERN);
}
