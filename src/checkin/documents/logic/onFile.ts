import { dateLabel } from '@/core/dates/wallClock';
import { convertIso2ToIso3, countryTransformIsoCode2 } from '@/core/places/countries';
import { isRecord } from '@/core/validation/recordSchema';
import { operatingCarriersList } from '@/pickers/carriers/operatingCarriersList';
import { genderLetter } from '../../models/genderLetter';
import { EMPTY_COUNTRY, MISSING_DOCS } from '../../models/missingDocs';
import type { DocumentDraft, PassengerDrafts } from './draft';
import { hasEntries, withoutInvalidForms } from './draft';
import { NOT_US_PERSON } from './updatePassenger';
import type { DocumentFacts } from './useLegDocuments';

/** A date as the forms hold it. */
export const typedDate = (date?: string | null): string => dateLabel(date, 'DD/MM/YYYY');

/** Reservations and profiles name a country by two letters, by three, or in words. */
export const iso3Of = (country?: string | null): string =>
  convertIso2ToIso3(countryTransformIsoCode2(country, 'en')) ?? '';

/** A field of a document, as a text. */
export function fieldTextOf(document: unknown, field: string): string {
  const value = isRecord(document) ? document[field] : '';
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

type Sources = Pick<DocumentFacts, 'currentFlight' | 'getDynamicDocsByNameNumber'>;

/** What the airline has of a passenger, in the fields of the forms. */
export function draftOnFile({ currentFlight, getDynamicDocsByNameNumber }: Sources, nameNumber: string) {
  const basic = currentFlight.getPassengerBasicInfoByNameNumber(nameNumber);
  const docs = getDynamicDocsByNameNumber(nameNumber);
  const { destinationAddress, emergencyContact, passport, permanentResidentCard, taok, timaticRQ, visa } =
    docs;
  const program = basic.ffProgram || (basic.ffNumber && 'ZQ');
  return {
    birthDate: typedDate(docs.birthDate),
    gender: genderLetter(docs.gender),
    email: basic.email,
    contactCountryCode: basic.phoneCode,
    contactNumber: basic.phone,
    detailsNationality: iso3Of(basic.nationality || fieldTextOf(passport, 'nationality')),
    detailsResidence: iso3Of(docs.countryResidence),
    travelerNumber: basic.travelerNumber,
    redressNumber: basic.redressNumber,
    ctn: basic.ctn,
    ffProgram: operatingCarriersList.find(({ code }) => code === program)?.airline ?? '',
    ffNumber: basic.ffNumber,
    passportNumber: fieldTextOf(passport, 'number'),
    expirationDate: typedDate(fieldTextOf(passport, 'expirationDate')),
    issueCountry: iso3Of(fieldTextOf(passport, 'issueCountry')),
    nationality: iso3Of(fieldTextOf(passport, 'nationality') || basic.nationality),
    countryResidence: iso3Of(docs.countryResidence),
    visaNumber: fieldTextOf(visa, 'number'),
    visaExpirationDate: typedDate(fieldTextOf(visa, 'expirationDate')),
    emissionDate: '',
    residenceNumber: fieldTextOf(permanentResidentCard, 'number'),
    residenceExpirationDate: typedDate(fieldTextOf(permanentResidentCard, 'expirationDate')),
    city: fieldTextOf(destinationAddress, 'city'),
    state: fieldTextOf(destinationAddress, 'state'),
    country: iso3Of(fieldTextOf(destinationAddress, 'country')),
    street: fieldTextOf(destinationAddress, 'street'),
    zipCode: fieldTextOf(destinationAddress, 'zipCode'),
    fullName: fieldTextOf(emergencyContact, 'fullName'),
    emergencyCountryCode: fieldTextOf(emergencyContact?.phoneNumber, 'countryCode'),
    emergencyNumber: fieldTextOf(emergencyContact?.phoneNumber, 'number'),
    relationship: fieldTextOf(emergencyContact, 'relation'),
    stayType: fieldTextOf(timaticRQ, 'stayType'),
    returnDate: typedDate(fieldTextOf(timaticRQ, 'returnDate')),
    taok: taok === NOT_US_PERSON ? '' : taok,
  } satisfies DocumentDraft;
}

/**
 * The country that asks for the visa or the residence card; empty where its code names none. A correction is for the
 * country of the one on file, and one that nobody has asked for is for the leg's destination.
 */
export function countryThatAsks(leg: DocumentFacts, nameNumber: string, isVisa: boolean): string {
  const asking = leg.documentsUIModel.getCountryDestinationBypax(nameNumber, isVisa);
  if (asking !== EMPTY_COUNTRY) return asking;
  const kind = isVisa ? MISSING_DOCS.VISA : MISSING_DOCS.PERMANENT_RESIDENT_CARD;
  if (leg.getMissingDocumentsByPax(nameNumber).some((code) => code.includes(kind))) return '';
  const { permanentResidentCard, visa } = leg.getDynamicDocsByNameNumber(nameNumber);
  const onFile = isVisa
    ? fieldTextOf(visa, 'applicableCountryCode')
    : fieldTextOf(permanentResidentCard, 'issueCountry');
  const flights = leg.currentFlight.getSegmentsByLegCode(leg.documentsUIModel.getCurrentLeg()?.legCode);
  return iso3Of(onFile || flights.at(-1)?.arrivalCountry);
}

/** What is on file and can answer this leg: another country's visa or residence card can't. */
export function draftOnFileForLeg(leg: DocumentFacts, nameNumber: string): DocumentDraft {
  const { permanentResidentCard, visa } = leg.getDynamicDocsByNameNumber(nameNumber);
  const isForeign = (country: string, isVisa: boolean): boolean =>
    country !== '' && iso3Of(country) !== countryThatAsks(leg, nameNumber, isVisa);
  return {
    ...draftOnFile(leg, nameNumber),
    ...(isForeign(fieldTextOf(visa, 'applicableCountryCode'), true) && {
      visaNumber: '',
      visaExpirationDate: '',
    }),
    ...(isForeign(fieldTextOf(permanentResidentCard, 'issueCountry'), false) && {
      residenceNumber: '',
      residenceExpirationDate: '',
    }),
  };
}

/** Adds what the documents of a draft go out with and their forms don't ask for. A draft made for another leg keeps its country. */
export function withDerivedFields(
  leg: DocumentFacts,
  nameNumber: string,
  draft: DocumentDraft,
): DocumentDraft {
  const [hasPassport, hasVisa, hasResidence] = (['PASSPORT', 'VISA', 'RESIDENCE'] as const).map((kind) =>
    hasEntries(draft, kind),
  );
  const known = draftOnFile(leg, nameNumber);
  const birthDate = dateLabel(draft.birthDate || known.birthDate, 'YYYY-MM-DD');
  const gender = draft.gender || known.gender;
  return {
    ...draft,
    ...(hasPassport && { birthDatePassport: birthDate, genderPassport: gender }),
    ...((hasVisa || hasResidence) && { nationality: draft.nationality || known.nationality }),
    ...(hasVisa && {
      countryDestination: draft.countryDestination || countryThatAsks(leg, nameNumber, true),
    }),
    ...(hasResidence && {
      residenceCountryDestination:
        draft.residenceCountryDestination || countryThatAsks(leg, nameNumber, false),
      residenceBirthDate: birthDate,
      residenceGender: gender,
    }),
  };
}

/** A reservation's drafts as they can be sent. */
export const draftsToSend = (leg: DocumentFacts, drafts: PassengerDrafts): PassengerDrafts =>
  Object.fromEntries(
    Object.entries(drafts).map(([nameNumber, draft]) => [
      nameNumber,
      withDerivedFields(leg, nameNumber, withoutInvalidForms(draft)),
    ]),
  );
