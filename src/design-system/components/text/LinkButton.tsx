import type { ReactNode } from 'react';
import { useContext, useState } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import type { ColorToken, ThemeTree } from '@/design-system/theme/themes';
import { getFontFamily } from '@/design-system/theme/typography';
import { isAllowedAddress, openAddress } from '@/platform/links';
import { startTelemetry } from '@/telemetry/start';
import type { AnalysedTrip } from '@/telemetry/trips/reservation';
import { linkPress } from './linkPress';
import type { ExternalUrl } from './useExternalUrls';
import { useExternalUrls } from './useExternalUrls';

export interface LinkLook {
  /** With `linkTagFontColor`, takes the link out of the looks of its type. */
  linkTagType?: string;
  linkTagFontColor?: ColorToken<'Text'> | ColorToken<'TEXT_COLORS'>;
}

export interface LinkMetrics {
  /** Analytics data; the link is recorded when it names a trip. */
  dataForMetrics?: { flightDetails?: AnalysedTrip | null };
  screenForMetrics?: string;
}

interface LinkButtonProps extends LinkLook, LinkMetrics {
  children?: ReactNode;
  /** The link's words when the children are missing or are more than words. */
  text?: string;
  /** The copy that holds the link; it says where the link leads. */
  copyID?: Copy;
  /** Runs instead of opening the target. */
  onPress?: () => void;
  flexShrink?: number;
  forceSystemBlackTextDecorationColor?: boolean;
  testID?: string;
}

// Outside the component, which the compiler would leave as it is for the sake of the import.
const reportPress = (trip: AnalysedTrip, target: string, screen: string) =>
  startTelemetry('link', async () => {
    const { outboundAnalyticData } = await import('@/telemetry/trips/outboundClick');
    await outboundAnalyticData(trip, target, screen);
  });

/** A link within a text: opens a web page or the dialler. */
export function LinkButton({
  children,
  text = '',
  copyID,
  onPress,
  flexShrink = 0,
  forceSystemBlackTextDecorationColor = false,
  linkTagType,
  linkTagFontColor,
  dataForMetrics,
  screenForMetrics = '',
  testID,
}: LinkButtonProps) {
  const { isDarkTheme } = useContext(GlobalThemeContext);
  const [isPressed, setIsPressed] = useState(false);
  const { type, url } = useExternalUrls(copyID);
  const words = typeof children === 'string' ? children : text;
  const target = url || (words && type === 'TEL' ? `tel:${words}` : words);
  if (!target) return null;

  const press = () => {
    if (onPress) return onPress();
    // Words that are no address lead nowhere.
    if (!isAllowedAddress(target)) return;
    openAddress(target);
    const trip = dataForMetrics?.flightDetails;
    if (trip) reportPress(trip, target, screenForMetrics);
  };

  return (
    <LinkStyled
      role="link"
      onPress={press}
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      {...linkPress(setIsPressed)}
      $type={type}
      $isDark={isDarkTheme}
      $ownColor={linkTagType ? linkTagFontColor : undefined}
      $isUnderlineBlack={forceSystemBlackTextDecorationColor}
      $flexShrink={flexShrink}
      $isPressed={isPressed}
    >
      {children ?? text}
    </LinkStyled>
  );
}

interface StyledLook {
  $type: ExternalUrl['type'];
  $isDark: boolean;
  $ownColor?: string;
  $isUnderlineBlack: boolean;
  $flexShrink: number;
  $isPressed: boolean;
}

interface Colors {
  text: string;
  underline: string;
}

function linkColors({ colors }: ThemeTree, look: StyledLook): Colors {
  const { $type, $isDark, $ownColor, $isUnderlineBlack } = look;
  const both = (color: string): Colors => ({ text: color, underline: color });
  const { SystemBlack, SystemWhite } = colors.System;

  if ($ownColor) {
    const own: Record<string, string> = { ...colors.TEXT_COLORS, ...colors.Text };
    return both(own[$ownColor] ?? colors.Text.TextPrimary);
  }
  if ($isDark) return both(SystemWhite);
  if ($type === 'TEL') return both(SystemBlack);
  const { CTAFilled } = colors.Text;
  return { text: CTAFilled, underline: $isUnderlineBlack ? SystemBlack : CTAFilled };
}

const LinkStyled = styled.Text<StyledLook>`
  color: ${({ theme, ...look }) => linkColors(theme, look).text};
  font-family: ${({ $type, $ownColor }) => getFontFamily($type === 'TEL' && !$ownColor)};
  text-decoration-line: underline;
  text-decoration-color: ${({ theme, ...look }) => linkColors(theme, look).underline};
  flex-shrink: ${({ $flexShrink }) => $flexShrink};
  opacity: ${({ $isPressed }) => ($isPressed ? 0.6 : 1)};
`;
