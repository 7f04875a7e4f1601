import { useEffect } from 'react';
import { convertIso2ToIso3 } from '@/core/places/countries';
import type { SurveyedMember } from './travelerProperties';
import { setTravelerProperties } from './travelerProperties';

/** Keeps the survey service's picture of the member up to date while a screen is shown. */
export const useQualtricsDataTravelersParams = (
  isLoggedIn: boolean,
  profile?: SurveyedMember | null,
): void => {
  useEffect(() => {
    const country = profile?.contact?.countryOfResidence;
    // The profile writes countries in two letters, the survey project reads three.
    const contact = { countryOfResidence: convertIso2ToIso3(country) ?? country };
    setTravelerProperties(isLoggedIn, { ...profile, contact });
  }, [isLoggedIn, profile]);
};
