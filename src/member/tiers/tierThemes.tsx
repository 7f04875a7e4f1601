import type { PropsWithChildren } from 'react';
import { useContext } from 'react';
import { ThemeProvider } from 'styled-components/native';
import { ColorPalette } from '@/design-system/theme/ColorPalette';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import type { ThemeTree } from '@/design-system/theme/themes';
import { VALID_TIERS } from './tiers';
import { useProfileTrackerViewModel } from './useProfileTrackerViewModel';

/** The two highest tiers have backgrounds of their own. A tier is named here as `getTier()` gives it. */
function ownColors(tier?: string) {
  if (tier === VALID_TIERS.TITANIUM)
    return { page: 'BackgroundTitanium0', card: 'BackgroundTitaniumC', icon: 'TITANIUM_LIGHT' } as const;
  if (tier === VALID_TIERS.HALCON_PALADIN)
    return { page: 'BackgroundPaladin0', card: 'BackgroundPaladinC', icon: 'PALADIN HALCON_LIGHT' } as const;
}

export function getPrimaryColorByTier({ colors }: ThemeTree, isDarkTheme: boolean, tier?: string): string {
  const own = isDarkTheme && ownColors(tier);
  return own ? colors.Loyalty[own.page] : colors.MAIN_BACKGROUNDS.PRIMARY;
}

export function getBackgroundCard({ colors }: ThemeTree, isDarkTheme: boolean, tier?: string): string {
  const own = isDarkTheme && ownColors(tier);
  return own ? colors.Loyalty[own.card] : colors.MAIN_BACKGROUNDS.CARD;
}

/** The colour behind an icon of the two highest tiers, in either theme; nothing for the others. */
// Kept, though nothing uses it yet.
export function getBackgroundIcon({ colors }: ThemeTree, tier?: string): string | undefined {
  const own = ownColors(tier);
  return own && colors.REWARDS[own.icon];
}

export function getThemeByTier(theme: ThemeTree, isDarkTheme: boolean, tier?: string): ThemeTree {
  const { Background, MAIN_BACKGROUNDS, Text } = theme.colors;
  const page = getPrimaryColorByTier(theme, isDarkTheme, tier);
  const card = getBackgroundCard(theme, isDarkTheme, tier);
  // The usual one is too dim on these greys.
  const TextSeconday = isDarkTheme && ownColors(tier) ? ColorPalette.Slate___100 : Text.TextSeconday;
  return {
    colors: {
      ...theme.colors,
      Background: { ...Background, Background0: page, Background1: card },
      MAIN_BACKGROUNDS: { ...MAIN_BACKGROUNDS, PRIMARY: page, CARD: card },
      Text: { ...Text, TextSeconday },
    },
  };
}

/** The theme of the digital card; a key that names no colour changes nothing. */
export function getThemeByCard(
  { colors }: ThemeTree,
  backgroundKey = '',
  textKey = '',
  iconKey = '',
): ThemeTree {
  const { Background, IconsNew, Loyalty, Text } = colors;
  const named = (group: Record<string, string>, key: string) => group[key];
  return {
    colors: {
      ...colors,
      Background: { ...Background, Background0: named(Loyalty, backgroundKey) ?? Background.Background0 },
      IconsNew: { ...IconsNew, IconPrimary: named(Loyalty, iconKey) ?? IconsNew.IconPrimary },
      Text: { ...Text, TextPrimary: named(Text, textKey) ?? Text.TextPrimary },
    },
  };
}

/** Draws its content on the backgrounds of the member's tier. */
export function ThemeByTier({ children }: PropsWithChildren) {
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const tier = useProfileTrackerViewModel().profileTrackerUiModel?.getTier();
  return <ThemeProvider theme={getThemeByTier(currentTheme, isDarkTheme, tier)}>{children}</ThemeProvider>;
}
