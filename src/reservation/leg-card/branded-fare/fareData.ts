import { builtInFares } from '@/core/cms/fares/builtInFares';
import { asIs } from '@/core/copy/translate';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { copyIdByFareFamily } from '@/core/reservation/fareFamilyNames';
import type { ThemeTree } from '@/design-system/theme/themes';
import type { FareEntry } from './fareItem';
import { iconFareFamily } from './iconFareFamily';

/** Colour of a brand's seats; the main cabin's unless it has one of its own. */
const colourOf = ({ Seats }: ThemeTree['colors'], stem: string): string =>
  ({
    BASIC: Seats.Basic,
    ZQPLUS: Seats.ZqPlus,
    SUMMIT: Seats.Summit,
    DEVUZUDOZ: Seats.Summit,
    SUMMITLIGHT: Seats.SummitLight,
    REVENUE: Seats.NonRevenue,
  })[stem] ?? Seats.Classic;

/** A fare family as the app knows it by itself; nothing for a code that it does not know. */
export function buildNewFareData(
  fareFamily: string,
  languageCode: string,
  { colors }: ThemeTree,
): FareEntry | undefined {
  const known = builtInFares(languageCode).brandedFares[fareFamily];
  const title = copyIdByFareFamily(fareFamily) || (known && asIs(known.title));
  if (!title) return undefined;
  return {
    backgroundColor: colourOf(colors, fareFamilyFacts(fareFamily).stem),
    icon: iconFareFamily(fareFamily),
    isCMSIcon: false,
    title,
    message: asIs(known?.description ?? ''),
  };
}
