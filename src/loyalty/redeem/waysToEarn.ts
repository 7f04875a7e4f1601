import type { CopyId } from '@/core/copy/dictionary';
import type { Breakpoint } from '@/design-system/components/layout/useBreakpoint';
import { BASE_WIDTH } from '@/design-system/theme/scale';

/** What the editors link a way to earn points to. */
export const ActionablesProfile = {
  ZQ_PROFILE: 'ZQ_PROFILE',
  ZQ_FLIGHT: 'ZQ_FLIGHT',
  CARD_LOGIN_UP: 'CARD_LOGIN_UP',
  PARTNER_VISIT: 'PARTNER_VISIT',
  PURCHASE_POINTS: 'PURCHASE_POINTS',
  PURCHASE_POINTS_UP: 'PURCHASE_POINTS_UP',
} as const;

const LABELS: Record<keyof typeof ActionablesProfile, CopyId> = {
  ZQ_PROFILE: 'ZQR_EARN_COMPLETE_PROFILE',
  ZQ_FLIGHT: 'ZQR_EARN_BUY_FLIGHT',
  CARD_LOGIN_UP: 'ZQR_EARN_ADD_CARD',
  PARTNER_VISIT: 'ZQR_EARN_MEET_PARTNER',
  PURCHASE_POINTS: 'ZQR_EARN_BUY_POINTS',
  PURCHASE_POINTS_UP: 'ZQR_EARN_BUY_POINTS',
};

/** What a press on such a link promises. */
export const getActionableTextLlink = (code: string): CopyId =>
  Object.hasOwn(LABELS, code) ? LABELS[code as keyof typeof LABELS] : 'ZQR_EARN_SEE_MORE';

/** How many cards fit side by side; the width is that of the window in the display's own pixels. */
export function numberOfCards(pixels: number): 1 | 2 | 3 {
  if (pixels <= 750) return 1;
  return pixels < 1290 ? 2 : 3;
}

const WIDE = 600;

/** Height of a card. On a wide screen it is limited, as such a screen is low. */
function heightOn(
  width: number,
  scale: number,
  { narrow, usual }: { narrow: number; usual: number },
): number {
  if (width < BASE_WIDTH) return narrow * scale;
  return width > WIDE ? Math.min(200 * scale, 400) : usual * scale;
}

/** Heights for one card, for two side by side, and for more; then the same with links. */
const CAROUSEL_HEIGHTS = {
  usual: [
    [180, 300, 330],
    [210, 300, 400],
  ],
  high: [
    [140, 260, 330],
    [180, 300, 700],
  ],
} as const;

/** Height of a carousel with so many cards side by side. */
export function scaleCarouselHeight(
  width: number,
  scale: number,
  count: number,
  hasLinks = false,
  textSize: Breakpoint = 'default',
): number {
  const [one, two, more] = CAROUSEL_HEIGHTS[textSize === 'high' ? 'high' : 'usual'][hasLinks ? 1 : 0];
  const usual = { 1: one, 2: two }[count] ?? more;
  return Math.min(heightOn(width, scale, { narrow: 390, usual }), 750);
}

/** Height of a single card. */
export const scaleEarnsHeight = (width: number, isPlain = false, scale = 1): number =>
  Math.min(heightOn(width, scale, { narrow: 370, usual: isPlain ? 260 : 280 }), 720);
