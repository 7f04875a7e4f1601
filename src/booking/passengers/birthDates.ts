import { showGenericAlert } from '@/core/alerts/alerts';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs, translate } from '@/core/copy/translate';
import { PassengerType } from '@/core/reservation/passengerType';
import { capitalize } from '@/reservation/model/vocabulary';
import { bookingCustomEvent } from '../funnel/bookingCustomEvent';
import type { PassengerCounts } from '../model/searchForm';
import type { PassengerDraft } from './passengerDraft';
import { ageOf, getPaxType, isValidBOD, passengerTypeDOB } from './passengerDraft';
import type { Choice } from './passengerEntries';
import { activeRecordOf } from './passengerEntries';

/** A passenger with the type that the birth date gives. */
export type RetypedPassenger = PassengerDraft & { newType: string };

interface Party {
  paxInfoModal: readonly Choice[];
  departureDate: string;
  returnDate?: string;
}

/** All passengers with the type of their birth date; `invalidPax` were searched and priced under another one. */
export function checkInvalidPax({ departureDate, paxInfoModal, returnDate }: Party) {
  const allPassengers = paxInfoModal.map(activeRecordOf).map((record): RetypedPassenger => {
    const { dateOfBirth, type } = record.passengerInfo;
    const birthdate = isValidBOD(dateOfBirth) ? dateOfBirth : passengerTypeDOB(type, departureDate);
    return { ...record, newType: getPaxType({ birthdate, baseDate: departureDate, returnDate }) };
  });
  const invalidPax = allPassengers.filter(({ newType, passengerInfo }) => newType !== passengerInfo.type);
  return { allPassengers, invalidPax };
}

/** Why no flight could be searched for the passengers as they really are. */
function problemOfMix(passengers: readonly RetypedPassenger[]): CopyId | undefined {
  const count = (type: string): number => passengers.filter(({ newType }) => newType === type).length;
  const adults = count(PassengerType.ADULT);
  if (adults === 0) return 'BKN_PASSENGER_INFO_DOB_ALERT_DESC_CHILD';
  return count(PassengerType.INFANT) > adults ? 'BKN_PASSENGER_INFO_DOB_ALERT_DESC_INFANT' : undefined;
}

const BY_OLD_TYPE = {
  adults: 'BKN_PASSENGER_INFO_DOB_ALERT_DESC_SINGULAR_ADULT',
  childs: 'BKN_PASSENGER_INFO_DOB_ALERT_DESC_SINGULAR_CHILD',
  infants: 'BKN_PASSENGER_INFO_DOB_ALERT_DESC_SINGULAR_INFANT',
} as const;

export function getCopyAlert(
  [first, second]: readonly RetypedPassenger[],
  all: readonly RetypedPassenger[],
): string {
  const problem = problemOfMix(all);
  if (problem) return translate(problem);
  if (!first || second) return translate('BKN_PASSENGER_INFO_DOB_ALERT_DESC_PLURAL');
  return translate(BY_OLD_TYPE[ageOf(first.passengerInfo.type)], {
    passengerName: capitalize(first.passengerDetails.firstName),
  });
}

/** Whether every birth date fits its type. If not, the traveller is asked to correct it or to search again. */
export function isValidPassengersBirthDate(
  party: Party,
  searchAgain: (invalidPax: RetypedPassenger[]) => void,
  backToSearch: () => void,
): boolean {
  const { allPassengers, invalidPax } = checkInvalidPax(party);
  if (invalidPax.length === 0) return true;
  showGenericAlert({
    title: 'BKN_PASSENGER_INFO_DOB_ALERT_TITLE',
    description: asIs(getCopyAlert(invalidPax, allPassengers)),
    hasSessionId: false,
    ...(problemOfMix(allPassengers)
      ? {
          cancelText: translate('BKN_PASSENGER_INFO_DOB_ALERT_OPT_NO_NEW_SEARCH'),
          cancelAction: backToSearch,
          confirmText: translate('BKN_PASSENGER_INFO_DOB_ALERT_OPT_YES_CHANGE_DOB'),
        }
      : {
          cancelText: translate('BKN_PASSENGER_INFO_DOB_ALERT_CHANGE_DOB'),
          confirmText: translate('BKN_PASSENGER_INFO_DOB_ALERT_START_NEW_SEARCH'),
          confirmAction: () => searchAgain(invalidPax),
        }),
  });
  return false;
}

/** The counts to search for, with each of these passengers under the type of the birth date. */
export function changePaxType(change: {
  invalidPax: readonly RetypedPassenger[];
  passengers: PassengerCounts;
}) {
  const counts = { ...change.passengers };
  for (const { newType, passengerInfo } of change.invalidPax) {
    counts[ageOf(passengerInfo.type)] -= 1;
    counts[ageOf(newType)] += 1;
  }
  bookingCustomEvent('passengerTypeError');
  return counts;
}
