import { useContext } from 'react';
import { CMSDrawing } from '@/core/cms/drawings/CMSDrawing';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import type { ThemeTree } from '@/design-system/theme/themes';
import { VALID_TIERS } from '@/member/tiers/tiers';
import { useSvgIconCachedController } from '@/reservation/leg-card/fare-family/useSvgIconCachedController';

interface TierIconProps {
  /** Path of a picture of the CMS. */
  image: string;
  color: string;
  /** As `getTier()` gives it. */
  tier?: string;
  size: number;
}

/** Paints every line in the first colour, and the first paths in one colour each; further ones keep their own. */
export function inColors(drawing: string, colors: readonly [string, ...string[]]): string {
  const paint = (text: string, attribute: string, color: string): string =>
    text.replace(
      new RegExp(`(\\s${attribute}=)(?:"[^"]*"|'[^']*')`, 'g'),
      (_, name: string) => `${name}"${color}"`,
    );
  return paint(drawing, 'stroke', colors[0])
    .split('<path')
    .map((piece, index) => {
      const color = colors[index - 1];
      return color ? paint(piece, 'fill', color) : piece;
    })
    .join('<path');
}

function groundOf({ colors }: ThemeTree, isDarkTheme: boolean, tier?: string): string {
  if (!isDarkTheme) return colors.MAIN_BACKGROUNDS.TERTIARY;
  if (tier === VALID_TIERS.TITANIUM) return colors.REWARDS.TITANIUM_DIGITAL_CARD_LIGHT;
  if (tier === VALID_TIERS.HALCON_PALADIN) return colors.REWARDS['PALADIN HALCON_LIGHT'];
  return colors.MAIN_BACKGROUNDS.PRIMARY;
}

/** An icon of the CMS in the colours of the member's tier; nothing while it is missing. */
export const TierIcon = (props: TierIconProps) => (
  <FailsAlone key={props.image} name="TierIcon">
    <Drawing {...props} />
  </FailsAlone>
);

function Drawing({ color, image, size, tier }: TierIconProps) {
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const { xml } = useSvgIconCachedController({ image });
  const { DIVIDER_COLORS, REWARDS } = currentTheme.colors;
  const divider = isDarkTheme ? REWARDS.BORDER_CARDS : DIVIDER_COLORS.IN_PAGE;
  const tinted = inColors(xml, [color, divider, groundOf(currentTheme, isDarkTheme, tier)]);
  return <CMSDrawing xml={tinted} width={size} height={size} />;
}
