/*
 * Answers the CMS request for aircraft with one entry for each type in `aircraftsData`, each with
 * its name and the seat sections of the cabin. The keys of `SECTION_COLOURS` decide which sections
 * there are, and every aircraft gets the full set, whether or not it has such seats. Language
 * comes from the call, beds from `HAVE_BEDS`.
 */
import type { AircraftType } from '@/core/reservation/aircraftsData';
import { aircraftsData } from '@/core/reservation/aircraftsData';
import { HAVE_BEDS } from '../fixtures/parts';
import type { Endpoint, Language } from '../service';
import { answer, languageOf } from '../service';
import { SECTION_COLOURS } from './pictures';

/**
 * Taken from the colours, so a section added there also needs a title in `TITLES`.
 */
type Section = keyof typeof SECTION_COLOURS;

/** Where the CMS names an aircraft otherwise than the app does without it. */
const OWN_NAMES: Partial<Record<string, string>> = {
  '788': 'Boeing 787-8 Dreamliner',
  '789': 'Boeing 787-9 Dreamliner',
  '7M7': 'Boeing 737 MAX 7',
  '7S8': 'Boeing 737-800',
} satisfies Partial<Record<AircraftType, string>>;

const TITLES: Record<Section, Record<Language, string>> = {
  standard: { en: 'Main cabin', es: 'Cabina principal' },
  zqPlus: { en: 'ZQ Plus', es: 'ZQ Plus' },
  preferred: { en: 'Preferred', es: 'Preferente' },
  summit: { en: 'Summit', es: 'Summit' },
  exitRow: { en: 'Exit row', es: 'Salida de emergencia' },
};

const BENEFITS: Record<Language, string[]> = {
  en: ['Priority check-in and boarding', 'Lounge access', 'Hot meal and bar'],
  es: ['Check-in y abordaje prioritarios', 'Acceso al salón', 'Comida caliente y bar'],
};
const BED: Record<Language, string> = {
  en: 'A seat that turns into a flat bed',
  es: 'Un asiento que se convierte en cama',
};

/**
 * Beds change only the summit section: with them it is titled "Summit One" and lists four
 * benefits, the bed first; without them it is "Summit" with three. Other sections send an empty
 * list.
 */
function section(key: Section, language: Language, hasBeds: boolean) {
  const picture = `/cms/files/seats/${key}.svg`;
  // Spreads into a new array, because `BENEFITS` is shared by all aircraft and calls.
  const benefits = hasBeds ? [BED[language], ...BENEFITS[language]] : BENEFITS[language];
  return {
    sectionTitle: key === 'summit' && hasBeds ? 'Summit One' : TITLES[key][language],
    seatCurrentColorBf: SECTION_COLOURS[key],
    seatNewColorBf: SECTION_COLOURS[key],
    seatPhoto: picture,
    upsellPhoto: picture,
    benefits: key === 'summit' ? benefits.map((text) => ({ text, options: {} })) : [],
  };
}

const aircraft: Endpoint = {
  service: 'aircraftTypes',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/aircraftapp',
  handle: (call) => {
    const language = languageOf(call);
    return answer(
      Object.entries(aircraftsData).map(([type, { name }]) => ({
        aircraftType: type,
        commercialName: OWN_NAMES[type] ?? name,
        upgradeIcon: '/cms/files/seats/summit.svg',
        sections: Object.fromEntries(
          (Object.keys(SECTION_COLOURS) as Section[]).map((key) => [
            key,
            section(key, language, HAVE_BEDS.includes(type)),
          ]),
        ),
      })),
    );
  },
};

export const aircraftEndpoints = [aircraft];
