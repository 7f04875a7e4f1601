export const PassengerGender = { FEMALE: 'FEMALE', MALE: 'MALE', UNKNOWN: 'UNKNOWN' } as const;

/** Stands in for a passenger whose data are still missing. Nobody alive has the address, the number or the birthday. */
export const defaultPaxData = {
  zqDefault: 'ZQ Default',
  countryCode: '52',
  countryResidence: 'MX',
  dateOfBirth: '1900-01-01',
  email: 'passenger@zenqora.invalid',
  gender: PassengerGender.UNKNOWN,
  number: '5500000000',
  phoneType: 'MOBILE',
} as const;

interface BookedPassenger {
  passengerDetails?: { firstName?: string | null; lastName?: string | null } | null;
  passengerInfo?: {
    dateOfBirth?: string | null;
    emails?: readonly string[] | null;
    phones?: readonly { number?: string | null }[] | null;
  } | null;
}

/**
 * Whether a passenger still holds a value that only stands in. Such a passenger may be quoted for, but neither paid
 * nor held: the ticket would be false, and no notice of a changed flight would reach anyone.
 */
export function hasDefaultPaxData({ passengerDetails, passengerInfo }: BookedPassenger): boolean {
  const names = [passengerDetails?.firstName, passengerDetails?.lastName];
  return (
    names.some((name) => name?.includes(defaultPaxData.zqDefault)) ||
    passengerInfo?.dateOfBirth === defaultPaxData.dateOfBirth ||
    (passengerInfo?.emails ?? []).some((email) => email.toLowerCase() === defaultPaxData.email) ||
    (passengerInfo?.phones ?? []).some(({ number }) => number === defaultPaxData.number)
  );
}
