/*
 * Builds the body of a document update from the drafts of a reservation's passengers. Each
 * contract reads the fields it needs and returns either its own part of the body or an empty
 * object, so the parts can simply be spread together. `validateRequestUpdateDocs` decides which
 * contracts run for a domestic or an international leg and drops passengers whose body stays
 * empty. The contracts don't look at `invalidForms` and don't fill in missing facts, so drafts
 * have to come prepared, as `draftsToSend` prepares them.
 */
import { formatToBodyRequest } from '@/core/dates/requestDates';
import { onlyNumbersFormat } from '@/core/text/text';
import { transformAccountNumber } from '@/member/session/accountNumber';
import { operatingCarriersList } from '@/pickers/carriers/operatingCarriersList';
import type { TypesDocuments } from '@/reservation/passenger-header/typesDocuments';
import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { CheckinEvent } from '@/telemetry/checkin/checkinEvent';
import { genderLetter } from '../../models/genderLetter';
import type { ReservationDrafts } from '../../store/storageReservationDocsSlice';
import type { DocumentDraft } from './draft';
import { passengerDraftsOf } from './draft';
import type { PassengerUpdate, PassengerUpdates } from './updateBody';

// Each contract makes its part of one passenger's update from their draft: a document goes whole or not at all.

type LoggerFactory = () => (event: CheckinEvent) => unknown;

/**
 * The country goes under one of two keys, never both: a code-share flight takes it flat, other
 * flights nested in an address.
 */
const residencePart = (country: string, isCodeShare: boolean): PassengerUpdate =>
  isCodeShare ? { countryOfResidence: country } : { residenceAddress: { country } };

/** On a domestic leg, which takes no passport, the details tell the nationality and the country of residence. */
export function basicDetailsContract(
  draft: DocumentDraft,
  withNationality = false,
  isCodeShare = false,
): PassengerUpdate {
  const { birthDate, contactCountryCode, contactNumber, ctn, email, ffNumber, gender } = draft;
  const { detailsResidence, passportNumber, redressNumber, travelerNumber } = draft;
  // A passport in the draft waits for another leg, and so does its nationality.
  const nationality = draft.detailsNationality || (!passportNumber && draft.nationality);
  // The draft holds the airline's name, but the update needs the programme's code. A name that
  // isn't in the list gives `undefined`, and then the member number is left out as well.
  const ffProgram = operatingCarriersList.find(({ airline }) => airline === draft.ffProgram)?.code;
  // Spreading an empty text, `undefined` or `false` adds no key, so a blank field is left out
  // instead of being sent empty. Values that belong together go together: a phone number without
  // its country code is not sent. Only a 'ZQ' member number is rewritten first; others go as
  // typed.
  return {
    ...(email && { email: [email] }),
    ...(contactCountryCode &&
      contactNumber && {
        phone: [
          {
            countryCode: Number.parseInt(onlyNumbersFormat(contactCountryCode), 10),
            number: onlyNumbersFormat(contactNumber),
            type: 'mobile',
          },
        ],
      }),
    ...(birthDate && { birthDate: formatToBodyRequest(birthDate) }),
    ...(gender && { gender: genderLetter(gender) }),
    ...(ffNumber &&
      ffProgram && { ffNumber: ffProgram === 'ZQ' ? transformAccountNumber(ffNumber) : ffNumber, ffProgram }),
    ...(redressNumber && { redress: { country: 'USA', number: redressNumber } }),
    ...(travelerNumber && { ktn: { code: 'KTN', country: 'USA', number: travelerNumber } }),
    ...(ctn && { ctn: { code: 'CTN', country: 'CAN', number: ctn } }),
    ...(withNationality && nationality && { nationality }),
    ...(withNationality && detailsResidence && residencePart(detailsResidence, isCodeShare)),
  };
}

/**
 * Gives the passport and the residence together, or neither: a missing country of residence also
 * holds back a complete passport.
 */
export function passportContract(
  draft: DocumentDraft,
  isCodeShare = false,
  logger?: LoggerFactory,
): PassengerUpdate {
  const { countryResidence, expirationDate, issueCountry, nationality, passportNumber } = draft;
  // The passport's own gender and birth date, which `withDerivedFields` adds, come before those of
  // the details form. That birth date is already YYYY-MM-DD, so only the typed one is converted.
  const gender = draft.genderPassport || draft.gender;
  const birthDate = draft.birthDatePassport || formatToBodyRequest(draft.birthDate);
  if (
    !(
      birthDate &&
      expirationDate &&
      gender &&
      issueCountry &&
      passportNumber &&
      countryResidence &&
      nationality
    )
  ) {
    // Reported for whichever field is missing, so also for a draft without any passport entries.
    // The logger is a factory: the first call makes the function that takes the event.
    logger?.()({
      event: Events.IS_NATIONALITY_PASSPORT_FAILED,
      platform: 'newRelic',
      subFunnelName: SubFunnels.CHEKIN_UPDATE_DOCUMENTS,
    });
    return {};
  }
  return {
    passport: {
      birthDate,
      expirationDate: formatToBodyRequest(expirationDate),
      gender: genderLetter(gender),
      issueCountry,
      nationality,
      number: passportNumber,
      passportScanned: draft.passportScanned ?? false,
    },
    ...residencePart(countryResidence, isCodeShare),
  };
}

export function visaContract(draft: DocumentDraft): PassengerUpdate {
  const { countryDestination, nationality, visaNumber, visaScanned = false } = draft;
  // Beside a passport, `expirationDate` is the passport's.
  const expiry = draft.visaExpirationDate ?? draft.expirationDate;
  // Only a missing visa date falls back to the passport's. An empty text is kept by `??`, fails
  // here and holds back the visa.
  if (!(visaNumber && expiry && nationality && countryDestination)) return {};
  return {
    visa: {
      applicableCountryCode: countryDestination,
      birthPlace: nationality,
      expirationDate: formatToBodyRequest(expiry),
      number: visaNumber,
      visaScanned,
    },
  };
}

/**
 * Number and expiry are typed in the form, while birth date, gender and issuing country are
 * normally added by `withDerivedFields`. Without that step the card is incomplete and is left out.
 */
export function residenceContract(draft: DocumentDraft): PassengerUpdate {
  const { nationality, residenceBirthDate, residenceExpirationDate, residenceGender, residenceNumber } =
    draft;
  // A visa may be for another country than the card.
  const issueCountry = draft.residenceCountryDestination ?? draft.countryDestination;
  if (
    !(
      residenceExpirationDate &&
      residenceNumber &&
      nationality &&
      issueCountry &&
      residenceBirthDate &&
      residenceGender
    )
  )
    return {};
  // `residenceBirthDate` is not converted like the expiry, because `withDerivedFields` has already
  // written it as YYYY-MM-DD.
  return {
    permanentResidentCard: {
      birthDate: residenceBirthDate,
      expirationDate: formatToBodyRequest(residenceExpirationDate),
      gender: genderLetter(residenceGender),
      issueCountry,
      nationality,
      number: residenceNumber,
      residentScanned: false,
    },
  };
}

export const stayAndReturnContract = ({ returnDate, stayType }: DocumentDraft): PassengerUpdate =>
  returnDate && stayType ? { timaticRQ: { returnDate: formatToBodyRequest(returnDate), stayType } } : {};

export function destinationContract(draft: DocumentDraft): PassengerUpdate {
  const { city, connectingFlight, country, state, street, zipCode } = draft;
  // `connectingFlight` is compared with `undefined` because `false` is a real answer, and an
  // unanswered question sends nothing. In transit, city and state are enough: whatever country,
  // street or zip code the draft holds is replaced.
  if (connectingFlight === undefined || !city || !state) return {};
  // "ITI" tells the authorities that the passenger is in transit.
  if (connectingFlight)
    return { destinationAddress: { city, country: 'USA', state, street: 'ITI', zipCode: '' } };
  // Somebody who stays needs all five fields; without a zip code, for example, no address is sent.
  return country && street && zipCode
    ? { destinationAddress: { city, country, state, street, zipCode } }
    : {};
}

/**
 * `isUSPerson` is checked by type, so that `false` is sent as an answer. A `taok` that is missing
 * goes out as an empty text, while `null` holds back the whole part.
 */
export const stayInHavanaContract = ({ isUSPerson, taok }: DocumentDraft): PassengerUpdate =>
  typeof isUSPerson === 'boolean' && taok !== null
    ? { taok: { isUSPerson, selectionOption: taok ?? '' } }
    : {};

export function emergencyContactContract(draft: DocumentDraft): PassengerUpdate {
  const { emergencyCountryCode, emergencyNumber, fullName, relationship } = draft;
  if (!(fullName && emergencyNumber && emergencyCountryCode && relationship)) return {};
  // The draft holds the code as text and the update wants a number: '52' becomes 52. The phone
  // number itself stays a text.
  const countryCode = Number.parseInt(emergencyCountryCode, 10);
  return {
    emergencyContact: {
      fullName,
      phoneNumber: { countryCode, number: emergencyNumber, type: 'mobile' },
      relation: relationship,
    },
  };
}

/**
 * These are called with the draft alone, so the other parameters keep their defaults: details
 * without nationality or residence, a passport in the form for flights that are not code-share,
 * and no logging.
 */
const CONTRACTS: Readonly<Partial<Record<TypesDocuments, (draft: DocumentDraft) => PassengerUpdate>>> = {
  BASIC_DETAILS: basicDetailsContract,
  DESTINATION: destinationContract,
  EMERGENCY_CONTACT: emergencyContactContract,
  PASSPORT: passportContract,
  VISA: visaContract,
  RESIDENCE: residenceContract,
  STAY_AND_RETURN: stayAndReturnContract,
};

/** What makes the update out of a draft of that kind; nothing for a kind that is never sent. */
// Kept, though nothing uses it yet.
export const contractDocuments = (kind: TypesDocuments) => CONTRACTS[kind];

/** The update that a reservation's drafts make; a passenger with nothing to send is left out. */
export function validateRequestUpdateDocs(
  drafts: ReservationDrafts = {},
  isInternational = false,
  isCodeShare = false,
  logger?: LoggerFactory,
): PassengerUpdates {
  // Nationality and residence come from the details on a domestic leg and from the passport part
  // on an international one, so the two never overwrite each other. The emergency contact goes
  // with both kinds of leg.
  const bodyOf = (draft: DocumentDraft): PassengerUpdate => ({
    ...basicDetailsContract(draft, !isInternational, isCodeShare),
    ...(isInternational && {
      ...passportContract(draft, isCodeShare, logger),
      ...visaContract(draft),
      ...residenceContract(draft),
      ...stayAndReturnContract(draft),
      ...destinationContract(draft),
      ...stayInHavanaContract(draft),
    }),
    ...emergencyContactContract(draft),
  });
  // `passengerDraftsOf` first takes out the list of scans, which lies in the same record and would
  // otherwise be read as a passenger.
  const bodies = Object.entries(passengerDraftsOf(drafts)).map(
    ([nameNumber, draft]) => [nameNumber, bodyOf(draft)] as const,
  );
  // If nobody has anything to send, the result is an empty object, which a caller can test for
  // before sending.
  return Object.fromEntries(bodies.filter(([, body]) => Object.keys(body).length > 0));
}
