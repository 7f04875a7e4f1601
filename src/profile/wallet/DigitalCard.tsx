/*
 * Builds a theme from the member's tier and puts it around the full-screen card. The view model
 * gives colour names for the app's light or dark mode, getThemeByCard turns them into a theme, and
 * both the app's context and the styled provider then hand that theme to the clock, the header and
 * the content. The content fetches its own data through the same view model.
 */
import { useContext } from 'react';
import styled, { ThemeProvider } from 'styled-components/native';
import { ClockOnGround } from '@/design-system/components/containers/Clock';
import { Screen } from '@/design-system/components/containers/Screen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import type { ColorToken } from '@/design-system/theme/themes';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import { getThemeByCard } from '@/member/tiers/tierThemes';
import { DigitalCardContent } from './DigitalCardContent';

/**
 * The line under the header for each tier, as names in the Loyalty colours. Keys must equal the
 * view model's English tier name exactly, capitals and spaces included.
 */
const BORDERS: Record<string, ColorToken<'Loyalty'>> = {
  CLASSIC: 'IconClassicInverted',
  SILVER: 'TextSilverInverted',
  GOLD: 'TextGoldInverted',
  PLATINUM: 'TextPlatinumInverted',
  TITANIUM: 'BackgroundTitaniumC',
  'PALADIN HALCON': 'BackgroundPaladinC',
};

/** The member's card, full screen and in the colours of their tier. */
export function DigitalCard() {
  // Read above the provider below, so this is still the app's own theme and mode.
  const base = useContext(GlobalThemeContext);
  const { digitalCardUiModel, englishTier = '' } = useDigitalCardViewModel();
  const { backgroundColor, iconColor, textColor } = digitalCardUiModel.getColorsToDigitalCardView(
    base.isDarkTheme,
  );
  const theme = getThemeByCard(base.currentTheme, backgroundColor, textColor, iconColor);
  // Without a text colour the app's mode decides. Otherwise 'TextReversed' gives false and any
  // other colour name true, even if the app itself is in light mode.
  const iconsWhite = textColor ? textColor !== 'TextReversed' : base.isDarkTheme;
  const border = BORDERS[englishTier];
  // The record's type promises a colour for every string, but an unlisted tier yields undefined,
  // hence the neutral divider.
  const borderBottomColor = border ? theme.colors.Loyalty[border] : theme.colors.Elements.DividerNavBar;

  return (
    // Icons read the app's own context, styled parts the provider.
    <GlobalThemeContext value={{ ...base, currentTheme: theme, isDarkTheme: iconsWhite }}>
      <ThemeProvider theme={theme}>
        <Screen testID="pro_elm_digitalcardcomponent_digitalcardview_testid">
          <ClockOnGround isDark={iconsWhite} />
          <HeaderControll
            testID="pro_elm_headercontroll_digitalcardcomponent_testid"
            style={{ borderBottomColor }}
          >
            <CustomHeader showBorderBottom={false} />
          </HeaderControll>
          <DigitalCardContent />
        </Screen>
      </ThemeProvider>
    </GlobalThemeContext>
  );
}

/**
 * Carries the coloured line in place of the header's own, which is switched off.
 */
const HeaderControll = styled.View`
  border-bottom-width: 1px;
`;
