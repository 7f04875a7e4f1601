/*
 * Answers one GET request with an array holding a single fare configuration. The configuration
 * starts from the built-in fares in the caller's language and replaces the branded fares, the
 * family list of each cabin and the publish date. A fixed table of families supplies the first
 * two; small builders, one for each cabin, fill its rows. The seat sentence is not stored with a
 * family but worked out from the seat map's prices, so that the two follow the same rules. The
 * result is put together anew for each request, and nothing is kept between requests.
 */
import { builtInFares } from '@/core/cms/fares/builtInFares';
import type { FareConfiguration } from '@/core/cms/fares/fareConfiguration';
import { costs } from '../seats/seatMap';
import type { Endpoint, Language } from '../service';
import { answer, languageOf } from '../service';

/** How the fare families and the cabins look and read, for both generations of fares. */

type Text = Record<Language, string>;
type Cabin = 'MAIN' | 'ZQ_PLUS' | 'BUSINESS';

interface Family {
  cabin: Cabin;
  title: string;
  /**
   * Bare file name; configuration() adds the folder and ".svg", so 'seat-lock' becomes
   * /cms/files/icons/seat-lock.svg and must exist among the pictures.
   */
  icon: string;
  colour: string;
  text: Text;
  /** Sold under the newer fares only. */
  isNewFare: boolean;
}

const light: Text = {
  en: 'One personal item only. No changes or refunds; your seat is assigned at check-in.',
  es: 'Solo un artículo personal. Sin cambios ni reembolsos; tu asiento se asigna en el check-in.',
};
const basic: Text = {
  en: 'A personal item and a carry-on. Changes aren’t allowed.',
  es: 'Un artículo personal y equipaje de mano. No permite cambios.',
};
const classic: Text = {
  en: 'A carry-on and a checked bag, your choice of seat and changes for a fee.',
  es: 'Equipaje de mano y documentado, asiento a elegir y cambios con costo.',
};
/**
 * Shared by the Flex rows of the main cabin and of ZQ Plus, so a change of wording shows in both
 * cabins.
 */
const flex: Text = {
  en: 'Everything in Classic, plus changes and refunds with no fee.',
  es: 'Todo lo de Classic, más cambios y reembolsos sin costo.',
};
const plus: Text = {
  en: 'More legroom at the front of the cabin, priority boarding and two checked bags.',
  es: 'Más espacio para las piernas al frente de la cabina, abordaje prioritario y dos maletas documentadas.',
};
const summit: Text = {
  en: 'The front cabin: a wide seat, lounge access, a hot meal and two checked bags.',
  es: 'La cabina delantera: asiento amplio, acceso al salón, comida caliente y dos maletas documentadas.',
};
/**
 * front() compares against this very object to choose the icon and colour, so rows must pass the
 * constant itself and not a copy of its words.
 */
const one: Text = {
  en: 'Our long-haul seat that turns into a flat bed, with direct aisle access.',
  es: 'Nuestro asiento para vuelos largos: se convierte en cama y tiene acceso directo al pasillo.',
};

const main = (title: string, icon: string, colour: string, text: Text, isNewFare = false): Family => ({
  cabin: 'MAIN',
  title,
  icon,
  colour,
  text,
  isNewFare,
});
const middle = (title: string, text: Text, isNewFare = false): Family => ({
  cabin: 'ZQ_PLUS',
  title,
  icon: 'seat-plus',
  colour: '#25A661',
  text,
  isNewFare,
});
/**
 * Icon and colour follow from the text by object identity: passing `one` gives 'seat-one' on
 * '#0F184B', while any other text gives 'seat-crown' on '#035CF7'. A third kind of front seat
 * would need a case of its own here.
 */
const front = (title: string, text: Text, isNewFare = false): Family => ({
  cabin: 'BUSINESS',
  title,
  icon: text === one ? 'seat-one' : 'seat-crown',
  colour: text === one ? '#0F184B' : '#035CF7',
  text,
  isNewFare,
});

/** In order of price. A key with "_OLD" is how the older fares describe the family. */
const FAMILIES: Record<string, Family> = {
  MAIN_LIGHT: main('Light', 'seat-plain', '#81859E', light, true),
  MAIN_BASIC: main('Basic', 'seat-lock', '#4F8DFD', basic, true),
  MAIN_CLASSIC: main('Classic', 'seat-check', '#7A5AF0', classic, true),
  MAIN_FLEX: main('Flex', 'seat-check', '#5B3FA8', flex, true),
  BASIC: main('Basic', 'seat-lock', '#4F8DFD', basic),
  CLASSIC: main('Classic', 'seat-check', '#7A5AF0', classic),
  CLASSIC_FLEX: main('Flex', 'seat-check', '#5B3FA8', flex),
  CLASSIC_REWARDS: main('Classic Rewards', 'star', '#7A5AF0', classic),
  CLASSIC_CORPORATE: main('Classic Corporate', 'seat-check', '#404870', classic),
  CLASSIC_CORPORATE_FLEX: main('Classic Corporate Flex', 'seat-check', '#404870', flex),
  NON_REVENUE: main('Employee travel', 'seat-plain', '#81859E', light),
  ZQPLUS: middle('ZQ Plus', plus),
  ZQPLUS_BASIC: middle('ZQ Plus Basic', plus, true),
  ZQPLUS_CLASSIC: middle('ZQ Plus Classic', plus, true),
  ZQPLUS_FLEX: middle('ZQ Plus Flex', flex, true),
  ZQPLUS_FLEX_OLD: middle('ZQ Plus Flex', flex),
  SUMMIT: front('Summit', summit),
  SUMMIT_LIGHT: front('Summit Light', summit),
  SUMMIT_BASIC: front('Summit Basic', summit, true),
  SUMMIT_CLASSIC: front('Summit Classic', summit, true),
  SUMMIT_FLEX: front('Summit Flex', summit, true),
  SUMMIT_FLEX_OLD: front('Summit Flex', summit),
  SUMMIT_REWARDS: front('Summit Rewards', summit),
  DEVUZUDOZ: front('Summit One', one),
  DEVUZUDOZ_BASIC: front('Summit One Basic', one, true),
  DEVUZUDOZ_CLASSIC: front('Summit One Classic', one, true),
  VOVEVEDEZ_UZOZ: front('Summit One Flex', one, true),
  VOVEVEDEZ_UZOZ_OLD: front('Summit One Flex', one),
};

/** The best seats that a family includes, as the seat map prices them. */
function seatTextOf(fareFamily: string, { cabin }: Family): Text {
  // The two upper cabins are settled by the cabin alone, so only MAIN families go on to ask the
  // seat map for prices.
  if (cabin === 'BUSINESS') return { en: 'Summit seats are included', es: 'Incluye asientos Summit' };
  if (cabin === 'ZQ_PLUS') return { en: 'ZQ Plus seats are included', es: 'Incluye asientos ZQ Plus' };
  // The corporate flag is read from the code itself: CLASSIC_CORPORATE and CLASSIC_CORPORATE_FLEX
  // set it. A new corporate family has to carry that word in its key to be priced as one.
  const flight = { fareFamily, isCorporate: fareFamily.includes('CORPORATE') };
  // Preferred is asked about first because its sentence covers main cabin seats too. If the order
  // were turned round, a family with both kinds free would be described as including main cabin
  // seats only.
  if (!costs(flight, 'PREFERRED'))
    return {
      en: 'Main cabin and Preferred seats are included',
      es: 'Incluye asientos preferentes y de la cabina principal',
    };
  return costs(flight, 'COACH')
    ? { en: 'Choose your seat for a fee', es: 'Elige tu asiento con costo adicional' }
    : { en: 'Main cabin seats are included', es: 'Incluye asientos de la cabina principal' };
}

/** Cabins, and how their families combine, are those that the app knows by itself. */
function configuration(language: Language): FareConfiguration {
  const builtIn = builtInFares(language);
  // The built-in values are spread first so that the keys below win. Priority is the row's place
  // in the table counted from 1: MAIN_LIGHT gets 1 and ZQPLUS gets 12, so a row put in between
  // moves all later ones. Codes ending in "_OLD" stay in brandedFares but are left out of the
  // cabins' lists: ZQ_PLUS lists ZQPLUS, ZQPLUS_BASIC, ZQPLUS_CLASSIC and ZQPLUS_FLEX, not
  // ZQPLUS_FLEX_OLD.
  return {
    ...builtIn,
    brandedFares: Object.fromEntries(
      Object.entries(FAMILIES).map(([code, family], priority) => [
        code,
        {
          cabinAssociation: family.cabin,
          cabinClass: family.cabin === 'BUSINESS' ? 'J' : 'Y',
          color: family.colour,
          description: family.text[language],
          icon: `/cms/files/icons/${family.icon}.svg`,
          isNewFare: family.isNewFare,
          priority: priority + 1,
          seatDescription: seatTextOf(code, family)[language],
          title: family.title,
        },
      ]),
    ),
    cabin: builtIn.cabin.map((cabin) => ({
      ...cabin,
      cabinFareFamilies: Object.keys(FAMILIES).filter(
        (code) => FAMILIES[code]?.cabin === cabin.cabinKey && !code.endsWith('_OLD'),
      ),
    })),
    lastPublish: '2027-01-12',
  };
}

const brandedFares: Endpoint = {
  service: 'brandedFares',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/brandedfaresapp',
  handle: (call) => answer([configuration(languageOf(call))]),
};

export const fareEndpoints = [brandedFares];
