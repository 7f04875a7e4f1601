import { dateFormatAnUTCModel } from '@/core/dates/requestDates';
import type { DateInput } from '@/core/dates/wallClock';
import { isMachingName, isMatchingNameAtStart } from '@/core/text/matchingNames';
import type { ProfileData } from './model/ProfileData';
import type { ProfileUser } from './model/Travelers';

/** The profile's user who is probably this traveller. Good for making an offer; too loose for overwriting anybody. */
export const isMatchingPax = (traveler: {
  profileDataUiModel: ProfileData;
  travelerFirstName?: string | null;
  travelerLastName?: string | null;
  travelerBirthDate?: DateInput;
}): ProfileUser | undefined =>
  traveler.profileDataUiModel
    .getAllUsers()
    .find(
      ({ name, lastName, birthdate }) =>
        isMatchingNameAtStart(traveler.travelerFirstName, name) &&
        isMachingName(traveler.travelerLastName, lastName) &&
        dateFormatAnUTCModel(traveler.travelerBirthDate) === dateFormatAnUTCModel(birthdate),
    );
