/*
 * Supplies a complete fare configuration from tables in the code, which getBrandedFares falls back
 * on when neither the CMS nor the query cache has one. Texts, cabins and fare families sit in
 * separate tables that refer to each other by key, and builtInFares joins them for one language.
 * The outcome covers both generations of fares at once; adaptToGeneration later renames the main
 * cabin and swaps in OLDER_GROUPS for the older one. No family here has an "_OLD" twin, so its
 * entry reads the same under either generation.
 */
import type { ByLanguage } from '@/core/copy/languages';
import { inLanguage } from '@/core/copy/languages';
import type { FareConfiguration } from './fareConfiguration';

type Text = ByLanguage<string>;

/**
 * Several families share one text: 'classic' serves MAIN_CLASSIC, CLASSIC, CLASSIC_REWARDS and
 * CLASSIC_CORPORATE, so an edit here shows in all four. Because of `satisfies` the keys stay
 * literal, and a row that names a missing text does not compile.
 */
const WORDS = {
  light: {
    en: 'One personal item only. No changes or refunds; your seat is assigned at check-in.',
    es: 'Solo un artículo personal. Sin cambios ni reembolsos; tu asiento se asigna en el check-in.',
  },
  basic: {
    en: 'A personal item and a carry-on. No changes.',
    es: 'Un artículo personal y equipaje de mano. Sin cambios.',
  },
  classic: {
    en: 'Carry-on, one checked bag, the seat you choose and changes for a fee.',
    es: 'Equipaje de mano, una maleta documentada, el asiento que elijas y cambios con costo.',
  },
  flex: {
    en: 'Everything in Classic, with changes and refunds at no cost.',
    es: 'Todo lo de Classic, con cambios y reembolsos sin costo.',
  },
  plus: {
    en: 'More legroom at the front, priority boarding and two checked bags.',
    es: 'Más espacio para las piernas al frente, abordaje prioritario y dos maletas documentadas.',
  },
  summit: {
    en: 'The front cabin, with lounge access, a meal and two checked bags.',
    es: 'La cabina delantera, con acceso al salón, comida y dos maletas documentadas.',
  },
  one: {
    en: 'A seat that turns into a bed, with direct access to the aisle.',
    es: 'Un asiento que se convierte en cama, con acceso directo al pasillo.',
  },
} satisfies Record<string, Text>;

/**
 * The order of the keys matters: it becomes the order of the cabins, of cabinPriority and of the
 * priority numbers. `icon` is a bare file name that iconPath completes.
 */
const CABINS = {
  MAIN: {
    name: { en: 'Main cabin', es: 'Cabina principal' },
    text: { en: 'Comfort at the best price', es: 'Comodidad al mejor precio' },
    section: 'standard',
    icon: 'seat-plain',
    colour: '#7A5AF0',
  },
  ZQ_PLUS: {
    name: { en: 'ZQ Plus', es: 'ZQ Plus' },
    text: { en: 'More legroom', es: 'Más espacio para tus piernas' },
    section: 'zqPlus',
    icon: 'seat-plus',
    colour: '#25A661',
  },
  BUSINESS: {
    name: { en: 'Summit', es: 'Summit' },
    text: { en: 'The best seat on board', es: 'El mejor asiento a bordo' },
    section: 'summit',
    icon: 'seat-crown',
    colour: '#035CF7',
  },
} satisfies Record<string, { name: Text; text: Text; section: string; icon: string; colour: string }>;

/**
 * Leaving out the fourth item marks a family of the older fares, and builtInFares then sets
 * isNewFare to false.
 */
type Row = [family: string, title: string, words: keyof typeof WORDS, isNewFare?: 'new'];

/** The fare families by cabin, cheapest first. */
const FAMILIES: Record<keyof typeof CABINS, Row[]> = {
  MAIN: [
    ['MAIN_LIGHT', 'Light', 'light', 'new'],
    ['MAIN_BASIC', 'Basic', 'basic', 'new'],
    ['MAIN_CLASSIC', 'Classic', 'classic', 'new'],
    ['MAIN_FLEX', 'Flex', 'flex', 'new'],
    ['BASIC', 'Basic', 'basic'],
    ['CLASSIC', 'Classic', 'classic'],
    ['CLASSIC_FLEX', 'Flex', 'flex'],
    ['CLASSIC_REWARDS', 'Classic Rewards', 'classic'],
    ['CLASSIC_CORPORATE', 'Classic Corporate', 'classic'],
    ['CLASSIC_CORPORATE_FLEX', 'Classic Corporate Flex', 'flex'],
  ],
  ZQ_PLUS: [
    ['ZQPLUS_BASIC', 'ZQ Plus Basic', 'plus', 'new'],
    ['ZQPLUS_CLASSIC', 'ZQ Plus Classic', 'plus', 'new'],
    ['ZQPLUS', 'ZQ Plus', 'plus'],
    ['ZQPLUS_FLEX', 'ZQ Plus Flex', 'plus'],
  ],
  BUSINESS: [
    ['SUMMIT_BASIC', 'Summit Basic', 'summit', 'new'],
    ['SUMMIT_CLASSIC', 'Summit Classic', 'summit', 'new'],
    ['SUMMIT', 'Summit', 'summit'],
    ['SUMMIT_FLEX', 'Summit Flex', 'summit'],
    ['SUMMIT_REWARDS', 'Summit Rewards', 'summit'],
    ['DEVUZUDOZ_BASIC', 'Summit One Basic', 'one', 'new'],
    ['DEVUZUDOZ_CLASSIC', 'Summit One Classic', 'one', 'new'],
    ['DEVUZUDOZ', 'Summit One', 'one'],
    ['VOVEVEDEZ_UZOZ', 'Summit One Flex', 'one'],
  ],
};

/**
 * Object.keys is typed as plain strings, hence the cast; the order is that of the table: MAIN,
 * ZQ_PLUS, BUSINESS. builtInFares hands out this very array as cabinPriority, so sorting it in
 * place would change every later configuration.
 */
const CABIN_KEYS = Object.keys(CABINS) as (keyof typeof CABINS)[];

/**
 * The leading "/cms/" has to stay, as in the paths of the CMS: getLinkToCMSImage cuts it off
 * before it puts the base address in front, so 'seat-plain' ends up under
 * "files/icons/seat-plain.svg".
 */
const iconPath = (name: string): string => `/cms/files/icons/${name}.svg`;

const WHITE = '#FFFFFF';

/**
 * Gives each of the three colour keys once per theme. The cabin's colour fills the icon only in
 * the light theme without focus; the other fills are white, while the background has the cabin's
 * colour in both themes.
 */
const coloursOf = (colour: string): FareConfiguration['cabin'][number]['color'] => [
  { colorKey: 'iconFill', theme: 'dark', color: WHITE },
  { colorKey: 'iconFill', theme: 'light', color: colour },
  { colorKey: 'iconFillFocus', theme: 'dark', color: WHITE },
  { colorKey: 'iconFillFocus', theme: 'light', color: WHITE },
  { colorKey: 'iconBackground', theme: 'dark', color: colour },
  { colorKey: 'iconBackground', theme: 'light', color: colour },
];

/** Which families of the older fares stand on one level, from the main cabin upwards. */
export const OLDER_GROUPS = [
  ['MAIN_LIGHT'],
  ['BASIC'],
  ['CLASSIC', 'ZQPLUS', 'SUMMIT', 'DEVUZUDOZ'],
  ['CLASSIC_FLEX', 'ZQPLUS_FLEX', 'SUMMIT_FLEX', 'VOVEVEDEZ_UZOZ'],
];

/**
 * The counterpart of OLDER_GROUPS for the newer fares. MAIN_LIGHT and the last group's
 * ZQPLUS_FLEX, SUMMIT_FLEX and VOVEVEDEZ_UZOZ stand in both lists. The names are plain strings, so
 * the compiler won't notice one that FAMILIES lacks.
 */
const NEWER_GROUPS = [
  ['MAIN_LIGHT'],
  ['MAIN_BASIC', 'ZQPLUS_BASIC', 'SUMMIT_BASIC', 'DEVUZUDOZ_BASIC'],
  ['MAIN_CLASSIC', 'ZQPLUS_CLASSIC', 'SUMMIT_CLASSIC', 'DEVUZUDOZ_CLASSIC'],
  ['MAIN_FLEX', 'ZQPLUS_FLEX', 'SUMMIT_FLEX', 'VOVEVEDEZ_UZOZ'],
];

/** The fare families as the app knows them by itself, for when the CMS cannot say. */
export function builtInFares(languageCode: string): FareConfiguration {
  // Fixes the language for the whole configuration. The fares' titles don't pass through it and
  // read the same in every language.
  const say = (text: Text): string => inLanguage(languageCode, text);
  // Declared outside the loops so that the count runs on from cabin to cabin: MAIN takes 1 to 10,
  // ZQ_PLUS 11 to 14 and BUSINESS 15 to 23. A row inserted in the middle shifts all that follow.
  let priority = 0;
  return {
    brandedFares: Object.fromEntries(
      CABIN_KEYS.flatMap((cabinKey) => {
        // Colour, icon and seat description belong to the cabin, so its families share them.
        const { colour, icon, text } = CABINS[cabinKey];
        // Each row becomes a pair of family and fare. flatMap removes only the level of the
        // cabins, which leaves the pairs whole for Object.fromEntries; a family listed twice would
        // keep its later row.
        return FAMILIES[cabinKey].map(([family, title, words, generation]) => {
          priority += 1;
          return [
            family,
            {
              cabinAssociation: cabinKey,
              cabinClass: cabinKey === 'BUSINESS' ? 'J' : 'Y',
              color: colour,
              description: say(WORDS[words]),
              icon: iconPath(icon),
              isNewFare: generation === 'new',
              priority,
              seatDescription: say(text),
              title,
            },
          ];
        });
      }),
    ),
    cabin: CABIN_KEYS.map((cabinKey) => {
      // The cabin's families come from the same rows as the keys of brandedFares, so each name
      // listed here has its entry there. The name serves as both cabinName and title.
      const { colour, icon, name, section, text } = CABINS[cabinKey];
      return {
        cabinFareFamilies: FAMILIES[cabinKey].map(([family]) => family),
        cabinIcon: iconPath(icon),
        cabinKey,
        cabinName: say(name),
        color: coloursOf(colour),
        description: say(text),
        section,
        title: say(name),
      };
    }),
    cabinPriority: CABIN_KEYS,
    combinabilityAndPriorityGroups: NEWER_GROUPS,
    preselectedCabin: 'MAIN',
  };
}
