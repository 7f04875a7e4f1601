/*
 * Builds the body that records a traveller's consent at a given step of the journey.
 * `contactabilityTransformer` lays the fields of the step over defaults that each record shares,
 * so a step's `passengers` list replaces the default one entirely. The member comes from the
 * profile, the passengers of a trip from the reservation, and the texts for fares and purchases
 * from the translation passed in. The caller supplies the current time, and nothing here reads a
 * clock.
 */
import type { Copy } from '@/core/copy/translate';
import type { DateInput } from '@/core/dates/wallClock';
import { dateLabel, wallClock } from '@/core/dates/wallClock';
import { convertIso2ToIso3, isCountryIsoCode3 } from '@/core/places/countries';
import { getCopyIdByCodeBag } from '@/core/reservation/bagNames';
import { ExtrasCodes, extrasCodesCopyId } from '@/core/reservation/extrasNames';
import { copyIdByFareFamily } from '@/core/reservation/fareFamilyNames';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import { ProfileData } from '../profile/model/ProfileData';
import type { ProfileRecord } from '../profile/model/records';

/** Where in the journey a record is made, in the service's own spelling. */
export const ContactabilityStep = {
  Loggin: 'Loggin',
  AddTrip: 'AddTrip',
  CKI: 'CKI',
  NotificationCenterOps: 'Notification Center Ops',
  NotificationCenterComm: 'Notification Center Comm',
} as const;

export type ContactabilityStep = (typeof ContactabilityStep)[keyof typeof ContactabilityStep];

/** A push switch and when it was last changed, with those of other channels that the traveller has switched. */
interface PushConsentRecord extends Partial<ReturnType<typeof getNotificationDefaultData>> {
  consentimientoPush: boolean;
  fechaHoraUTCPush: string;
  horaAceptacionPush: string;
}

/**
 * The two trip steps read `currentFlight`, and the two notification steps read `notidication` and
 * `reachedAt`. The profile serves the defaults of every step.
 */
export interface Consent {
  step: ContactabilityStep;
  profileData?: ProfileRecord | null;
  currentFlight?: FlightDetail;
  notidication?: PushConsentRecord;
  /** Where the traveller wants to get notifications, if not at the profile's address and number. */
  reachedAt?: { correo?: string; codigoTelefonoPais?: string; telefono?: string };
}

type Translation = (copy: Copy) => string;
type Profile = ProfileRecord | null | undefined;

const ADULT_FROM = 18;

export const formatDateTime = (date: DateInput): string => dateLabel(date, 'YYYY-MM-DD');

/**
 * Counts whole years on the wall clock, so the eighteenth birthday itself already gives "Adulto".
 * It throws without a birthdate, and callers must check for one first.
 */
export function getAgeCategory(now: number, birthdate?: string): 'Adulto' | 'Menor' {
  if (!birthdate) throw new Error('birthdate is required');
  return wallClock(now).diff(wallClock(birthdate), 'year') >= ADULT_FROM ? 'Adulto' : 'Menor';
}

/**
 * Describes the member as a passenger. Without a birthdate the type stays empty, because the check
 * in front of `getAgeCategory` keeps its error from stopping the whole record.
 */
function profilePassenger(now: number, profile: Profile) {
  const { contact, member } = new ProfileData(profile);
  // A three-letter code is kept, a two-letter one is converted, and anything that can't be
  // converted is sent as an empty string.
  const country = contact.countryOfResidence ?? '';
  return {
    codigoTelefonoPais: contact.countryCode ?? '',
    correo: member.email,
    fechaNacimiento: member.birthdate,
    nombre: `${member.name} ${member.lastName}`,
    paisResidencia: isCountryIsoCode3(country) ? country : (convertIso2ToIso3(country) ?? ''),
    telefono: contact.phoneNumber ?? '',
    tipoPasajero: member.birthdate && getAgeCategory(now, member.birthdate),
  };
}

/**
 * Adds the account number to the passenger; the login record carries it at the top level instead.
 */
const memberPassenger = (now: number, profile: Profile) => ({
  ...profilePassenger(now, profile),
  ffNumber: profile?.accountNumber,
});

/** What every record of consent holds. The fields that say "UTC" carry the phone's own time like the others. */
export function getDefaultData(
  now: number,
  token?: string | null,
  deviceID?: string | null,
  profile?: Profile,
) {
  // Both parts come from the same `now`, so the separate day and time fields agree with the joined
  // one, as in 2027-03-04, 23:05:09 and 2027-03-04T23:05:09.
  const [day, time] = [formatDateTime(now), dateLabel(now, 'HH:mm:ss')];
  // An empty token or device id is sent as null, just like a missing one.
  return {
    avisoPrivacidad: true,
    deviceID: deviceID || null,
    fechaAceptacionAvisoPrivacidad: day,
    fechaAceptacionTerminosCondiciones: day,
    fechaHoraUTCAvisoPrivacidad: `${day}T${time}`,
    fechaHoraUTCTerminosCondiciones: `${day}T${time}`,
    flujo: 'App',
    horaAceptacionAvisoPrivacidad: time,
    horaAceptacionTerminosCondiciones: time,
    passengers: [memberPassenger(now, profile)],
    terminosCondiciones: true,
    token: token || null,
  };
}

/**
 * Its passenger has no `ffNumber`, and since this list replaces the default one, the number
 * appears only beside it.
 */
export const getLoginData = (now: number, profile: Profile) => ({
  ffNumber: profile?.accountNumber ?? '',
  pasoIdentificador: ContactabilityStep.Loggin,
  passengers: [profilePassenger(now, profile)],
});

/** What the passenger has bought, in the words of the app's language. */
export function getPnrAndCkiDataForPassenger({ ancillaries }: Passenger, translation: Translation) {
  const codes = ancillaries.map(({ code }) => code);
  // Only the first code with a bag name is reported, in the order of the passenger's ancillaries;
  // further bags are left out.
  const bag = codes.map(getCopyIdByCodeBag).find(Boolean);
  // The 09T code is passed over here, so it can't hide an extra listed after it. It is reported
  // through `saltaHojaCompra` below.
  const extra = codes.map((code) => code !== ExtrasCodes._09T && extrasCodesCopyId[code]).find(Boolean);
  return {
    hertz: false,
    tipoMaletaCompra: bag ? translation(bag) : '',
    tipoSeguroCompra: extra ? translation(extra) : '',
    saltaHojaCompra: codes.includes(ExtrasCodes._09T),
  };
}

/**
 * Positions count from zero and the sequence ids from one, so the first passenger is "1".
 */
function reservationPassenger(passenger: Passenger, position: number, translation: Translation) {
  const { countryResidence, dateOfBirth, emails, ffNumber, phones, type } = passenger.passengerInfo;
  // Only the first phone and the first email are used, and a passenger without them gets empty
  // strings.
  const [phone] = phones;
  return {
    codigoTelefonoPais: phone?.countryCode ?? '',
    correo: emails[0] ?? '',
    fechaNacimiento: dateOfBirth,
    nombre: passenger.getDisplayName(),
    paisResidencia: countryResidence,
    pnrPassengerSEQID: String(position + 1),
    telefono: phone?.number ?? '',
    ticket: passenger.ticketInfo.eticket,
    tipoNumeroTelefono: phone?.type ?? '',
    tipoPasajero: type,
    ffNumber,
    ...getPnrAndCkiDataForPassenger(passenger, translation),
  };
}

/**
 * Takes the step first and returns the builder for it, so adding a trip and checking in share the
 * same fields. Without a trip the passenger list is empty, and that empty list still replaces the
 * member in the defaults.
 */
const tripData =
  (pasoIdentificador: ContactabilityStep) =>
  (now: number, trip: FlightDetail | undefined, translation: Translation) => {
    const fare = copyIdByFareFamily(trip?.getFirstLeg()?.getFareFamily());
    // The creation date is the first of `pnrCreateDate` and `creationDate` that has a value; if
    // that gives no label, the day of the record stands in.
    return {
      brandedFaresCompra: fare && translation(fare),
      pasoIdentificador,
      passengers: (trip?.passengers2 ?? []).map((passenger, position) =>
        reservationPassenger(passenger, position, translation),
      ),
      pnr: trip?.reservationCode,
      pnrCreateDate: formatDateTime(trip?.pnrCreateDate || trip?.creationDate) || formatDateTime(now),
    };
  };

export const getAddTripData = tripData(ContactabilityStep.AddTrip);
export const getCheckinData = tripData(ContactabilityStep.CKI);

/** The other channels, for whoever has switched none of them. */
export const getNotificationDefaultData = () => ({
  consentimientoCorreo: false,
  consentimientoSMS: false,
  consentimientoWhatsapp: false,
  fechaHoraUTCCorreo: '',
  fechaHoraUTCSMS: '',
  fechaHoraUTCWhatsapp: '',
  horaAceptacionCorreo: '',
  horaAceptacionSMS: '',
  horaAceptacionWhatsapp: '',
  verificacionCorreo: false,
  verificacionNumeroCelular: false,
});

/**
 * The order of the spreads matters: the channels start as not switched, the traveller's own record
 * replaces those it holds, and the step comes last. Without a record there are no push fields at
 * all.
 */
const pushData = (pasoIdentificador: ContactabilityStep) => (push?: PushConsentRecord) => ({
  ...getNotificationDefaultData(),
  ...push,
  pasoIdentificador,
});

export const getNotificationPreferenceOps = pushData(ContactabilityStep.NotificationCenterOps);
export const getNotificationPreferenceComm = pushData(ContactabilityStep.NotificationCenterComm);

/**
 * What the transformer needs besides the consent itself: who is asking, from which device, and the
 * language for names of fares and purchases.
 */
interface Circumstances {
  deviceID?: string | null;
  token?: string | null;
  translation: Translation;
}

/**
 * Picks the fields that belong to the step. A step without a case would add nothing to the
 * defaults, not even its `pasoIdentificador`.
 */
function stepData(
  now: number,
  { currentFlight, notidication, profileData, reachedAt, step, translation }: Consent & Circumstances,
) {
  // Given only a new `correo`, the passenger keeps the profile's phone and everything else.
  // Without `reachedAt` this is undefined, spreading it adds nothing, and the default passenger
  // stands.
  const reached = reachedAt && { passengers: [{ ...memberPassenger(now, profileData), ...reachedAt }] };
  switch (step) {
    case ContactabilityStep.Loggin:
      return getLoginData(now, profileData);
    case ContactabilityStep.AddTrip:
      return getAddTripData(now, currentFlight, translation);
    case ContactabilityStep.CKI:
      return getCheckinData(now, currentFlight, translation);
    case ContactabilityStep.NotificationCenterOps:
      return { ...getNotificationPreferenceOps(notidication), ...reached };
    case ContactabilityStep.NotificationCenterComm:
      return { ...getNotificationPreferenceComm(notidication), ...reached };
  }
}

export const contactabilityTransformer = {
  /** A field of the step replaces the default of its name whole. */
  toApiModel: (now: number, consent: Consent & Circumstances) => ({
    ...getDefaultData(now, consent.token, consent.deviceID, consent.profileData),
    ...stepData(now, consent),
  }),
};

/**
 * Derived from the transformer, so a field added to a step or to the defaults shows up here by
 * itself.
 */
export type ConsentBody = ReturnType<typeof contactabilityTransformer.toApiModel>;
