/*
 * Turns a member's profile into the survey properties that describe the traveller and sends them
 * as text. `setTravelerProperties` sends what `travelerProperties` picks, either the profile's
 * values or, when nobody is logged in, a fixed set of blanks. Missing profile values stay
 * undefined here and become '' in `setParamsString`.
 */
import { dayjs } from '@/core/dates/language';
import { DefaultValues } from '../analytics/vocabulary';
import { QualtricsCustomProperties as Property, setParamsString } from './properties';

/** What the surveys read of a member's profile. */
export interface SurveyedMember {
  accountNumber?: string | null;
  contact?: { countryOfResidence?: string | null } | null;
  member?: { birthdate?: string | null } | null;
  passport?: readonly { nationality?: string | null; primary?: boolean | null }[] | null;
}

/**
 * Counts completed years; a missing or unreadable birthdate gives '0', the same as a child under
 * one.
 */
function ageOf(birthdate: string | null | undefined): string {
  const age = birthdate ? dayjs().diff(birthdate, 'year') : 0;
  return String(Number.isFinite(age) ? age : 0);
}

/**
 * Each key that the logged-in branch fills must be here too, or the last member's value would
 * outlive the logout.
 */
const NOBODY: Record<string, string> = {
  [Property.PFFN_NUMBER]: '',
  [Property.PFFN_PROGRAM]: '',
  [Property.COUNTRY_OF_RESIDENCE]: '',
  [Property.NATIONALITY]: '',
  [Property.AGE]: '',
  [Property.PFF_TIER_LEVEL]: '',
  [Property.FULLSTORY_URL]: '',
};

export function travelerProperties(
  isLoggedIn: boolean,
  profile?: SurveyedMember | null,
): Record<string, unknown> {
  // Login decides alone: a profile that is still passed along after logout is ignored.
  if (!isLoggedIn) return NOBODY;
  const passports = profile?.passport ?? [];
  return {
    [Property.PFFN_NUMBER]: profile?.accountNumber,
    [Property.PFFN_PROGRAM]: DefaultValues.ZQ,
    [Property.COUNTRY_OF_RESIDENCE]: profile?.contact?.countryOfResidence,
    [Property.NATIONALITY]: (passports.find(({ primary }) => primary) ?? passports[0])?.nationality,
    [Property.AGE]: ageOf(profile?.member?.birthdate),
  };
}

/** Tells the survey service who is travelling; it keeps that until it is told otherwise. */
export const setTravelerProperties = (isLoggedIn: boolean, profile?: SurveyedMember | null): void =>
  setParamsString(
    Object.entries(travelerProperties(isLoggedIn, profile)).map(([key, value]) => ({ key, value })),
  );
