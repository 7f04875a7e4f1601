/*
 * Draws the aeroplanes, tickets and bags, mostly as rows given to `standaloneIcon` when the module
 * loads. Two icons are written as components instead, because they work on their props before
 * `StandalonePicture` sees them. Rows without a view box keep the picture at a fixed size, so
 * their `scale` and `move` fit the outline to the default canvas. Outlines such as `core.plane`
 * serve several icons, so changing one alters them all.
 */
import type { Paint } from '../drawing/drawing';
import { tint } from '../drawing/drawing';
import { branded } from '../outlines/branded';
import { core } from '../outlines/core';
import { standalone } from '../outlines/standalone';
import { account } from '../outlines/systemAccount';
import { trip } from '../outlines/trip';
import { climbing } from '../rows/branded';
import { passNotReady } from '../rows/imageBased';
import type { StandaloneProps } from './standaloneIcon';
import { StandalonePicture, standaloneIcon } from './standaloneIcon';

/** Aeroplanes, tickets and bags. One that a screen needs moves to `laterIcons`. */

const scaled = '0 0 24 24';
/**
 * A literal colour, not the name of a theme colour as in most other rows here.
 */
const accent = tint('#FA0073');

/**
 * `size` is not on the list, so a caller has to resize the canvas by `width` and `height`.
 */
export const AirplaneFlightStatusIcon = standaloneIcon({
  name: 'AirplaneFlightStatusIcon',
  size: [24, 24],
  parts: [{ path: core.planeOutline, fill: tint('TEXT_COLORS.PRIMARY'), at: climbing }],
  heeds: ['color', 'width', 'height', 'viewBox'],
});
/** `strokeWidth` makes the aeroplane bolder. */
export const AirplaneIcon3 = ({ strokeWidth = 0, ...props }: StandaloneProps) => {
  // Fill and stroke share one paint, so a wider stroke thickens the body instead of outlining it.
  // The row is built while rendering because it holds the stroke width, which is taken out of the
  // props and so does not reach the canvas as well.
  const paint = tint(['TEXT_COLORS.PRIMARY', 'MAIN_TINTS.PREMIUM_BLUE']);
  return (
    <StandalonePicture
      row={{
        name: 'AirplaneIcon3',
        size: [23, 23],
        viewBox: '0 0 22 20',
        parts: [
          {
            path: core.plane,
            fill: paint,
            stroke: paint,
            strokeWidth: Number(strokeWidth),
            at: { scale: 0.92, move: [-0.04, -1.04] },
          },
        ],
      }}
      {...props}
    />
  );
};
/**
 * The aeroplane is shrunk and moved down, the pin shrunk and moved right, so that both fit one
 * canvas. They share the caller's colour.
 */
export const AirplaneMarkerIcon = standaloneIcon({
  name: 'AirplaneMarkerIcon',
  size: [24, 24],
  viewBox: '0 0 25 24',
  parts: [
    { path: core.plane, fill: { prop: 'color' }, at: { scale: 0.62, move: [-0.6, 8.6] } },
    { path: standalone.pin, fill: { prop: 'color' }, at: { scale: 0.66, move: [10.2, -0.6] } },
  ],
});
/**
 * The factor 34 / 24 stretches a 24 unit outline to the full width of 34, and 0.5 centres it in
 * the height of 35. A caller's width changes the canvas but not the ticket.
 */
export const AirplaneTicketIcon = standaloneIcon({
  name: 'AirplaneTicketIcon',
  size: [34, 35],
  parts: [{ path: account.ticketFlight, fill: tint('#000'), at: { scale: 34 / 24, move: [0, 0.5] } }],
  heeds: ['color', 'width', 'height'],
});
export const RewardMyStatusAirplaneIcon = standaloneIcon({
  name: 'RewardMyStatusAirplaneIcon',
  size: [24, 24],
  viewBox: scaled,
  parts: [{ path: core.plane, fill: tint('#FFFFFF') }],
});
/** A pass that is not there yet; no size can make it vanish. */
export const NotOkCheckinIcon = ({ width, height }: Pick<StandaloneProps, 'width' | 'height'>) => (
  <StandalonePicture
    row={{ name: 'NotOkCheckinIcon', viewBox: '0 0 39 38', parts: passNotReady }}
    width={width || 39}
    height={height || 38}
  />
);
/**
 * A second name for the same component, not a copy, so both carry the same recording tag.
 */
export { NotOkCheckinIcon as SvgComponent };

// Bags

const suitcase = (fill: Paint) => [{ path: branded.suitcase, fill }];
export const BaggageBenefitIcon = standaloneIcon({
  name: 'BaggageBenefitIcon',
  size: [24, 24],
  viewBox: scaled,
  parts: suitcase(tint('TEXT_COLORS.PRIMARY')),
});
export const LuggageIcon = standaloneIcon({
  name: 'LuggageIcon',
  size: [24, 24],
  parts: suitcase({ prop: 'color' }),
});
/**
 * A 16 unit square becomes 18.4 at this scale, and the shifts centre it: (12 - 18.4) / 2 = -3.2
 * across and (19 - 18.4) / 2 = 0.3 down.
 */
export const CheckedBagIcon = standaloneIcon({
  name: 'CheckedBagIcon',
  size: [12, 19],
  parts: [{ path: trip.case16, fill: accent, at: { scale: 1.15, move: [-3.2, 0.3] } }],
});
export const CarryOnIcon = standaloneIcon({
  name: 'CarryOnIcon',
  size: [12, 20],
  parts: [
    { path: trip.carryOn, fill: accent, fillRule: 'evenodd', at: { scale: 0.94, move: [-5.28, -1.73] } },
  ],
});
export const PersonalItemIcon = standaloneIcon({
  name: 'PersonalItemIcon',
  size: [17, 16],
  parts: [{ path: standalone.handbag, fill: accent }],
});
/**
 * The view box shrinks 24 units to 18 points, a factor of 0.75.
 */
export const CartIcon = standaloneIcon({
  name: 'CartIcon',
  size: [18, 18],
  viewBox: scaled,
  parts: [{ path: standalone.cart, fill: 'Text.TextPrimary' }],
});
