/*
 * Draws two larger illustrations, two chat marks and two exit signs. The illustrations and signs
 * are fixed rows given to `standaloneIcon` when the module loads. The chat marks are components
 * instead: both go through `Messenger`, which builds the row on render and turns a margin prop
 * into style. `exitSign` paints one shared house shape and puts lettering, supplied as a ready
 * path, on top of it.
 */
import { tint } from '../drawing/drawing';
import { core } from '../outlines/core';
import type { StandaloneProps } from './standaloneIcon';
import { StandalonePicture, standaloneIcon } from './standaloneIcon';

/** Icons that screens import by name, like those of `IconComponents`, but none that the first screen needs. */

/** An aeroplane that has lost its way among the clouds. */
export const EmptyStateIcon = standaloneIcon({
  name: 'EmptyStateIcon',
  size: [180, 130],
  viewBox: '0 0 180 130',
  parts: [
    { path: core.cloud, fill: 'Elements.ControlsDefault', at: { scale: 3, move: [4, 2] } },
    { path: core.cloud, fill: 'Elements.ControlsDefault', at: { scale: 2, move: [118, 62] } },
    {
      path: 'M14,108C40,122 76,116 88,96C97,80 84,68 74,75C64,82 72,101 92,99C108,97 117,82 122,66',
      stroke: 'Text.TextPrimary',
      strokeWidth: 2.25,
      strokeLinecap: 'round',
      strokeDasharray: '1 7',
    },
    { path: core.plane, fill: 'IconsNew.IconRose', at: { scale: 2, turn: -66, move: [99.31, 50.16] } },
  ],
});

/**
 * Spread last into the strokes of `BenefitSharedIcon`, so its width and caps win over the same
 * keys set earlier. The round caps add 1 unit at both ends of a dash: with the pattern `1 6`, a
 * dash looks 3 long and a gap 4.
 */
const line = { strokeWidth: 2, strokeLinecap: 'round' } as const;
/** A present for two. */
export const BenefitSharedIcon = standaloneIcon({
  name: 'BenefitSharedIcon',
  size: [80, 90],
  viewBox: '0 0 80 90',
  parts: [
    { path: core.gift, fill: 'IconsNew.IconRose', at: { scale: 1.66, move: [20, 0] } },
    {
      path: 'M14,46C14,36 16,30 19,26M66,46C66,36 64,30 61,26',
      stroke: 'Elements.ControlsDefault',
      strokeDasharray: '1 6',
      ...line,
    },
    { circle: [18, 60, 9], stroke: 'Text.TextPrimary', ...line },
    { circle: [62, 60, 9], stroke: 'Text.TextPrimary', ...line },
    {
      path: 'M3,87C5,76 11,70.5 18,70.5C25,70.5 31,76 33,87M47,87C49,76 55,70.5 62,70.5C69,70.5 75,76 77,87',
      stroke: 'Text.TextPrimary',
      ...line,
    },
  ],
});

// Chats

const MESSENGER =
  'M8.5,0c-2.8,0 -5.41,1.47 -6.86,3.88c-1.44,2.41 -1.52,5.4 -.2,7.88l-.87,2.62c-.15,.44 -.04,.93 .29,1.26c.33,.33 .82,.44 1.27,.3l2.61,-.87c2.94,1.55 6.54,1.14 9.04,-1.06c2.5,-2.2 3.38,-5.71 2.21,-8.83c-1.18,-3.11 -4.16,-5.18 -7.49,-5.18M12.63,7.2l-2.46,2.47c-.12,.11 -.27,.18 -.44,.18c-.16,0 -.32,-.07 -.43,-.18l-2.03,-2.03l-2.03,2.03c-.23,.23 -.63,.23 -.87,0c-.23,-.24 -.23,-.64 0,-.87l2.47,-2.47c.11,-.11 .27,-.18 .43,-.18c.17,0 .32,.07 .44,.18l2.02,2.03l2.03,-2.03c.24,-.23 .63,-.23 .87,0c.24,.24 .24,.64 0,.87';
/**
 * Drawn for the 17 by 16 view box in `Messenger`. The last contour runs against the other two, so
 * under SVG's default nonzero rule it cuts a hole in the bubble, and the first contour is filled
 * again inside that hole. Reversing one of them would close the hole or lose the handset.
 */
const WHATSAPP =
  'M10.39,9.33l1.77,.87c-.17,.87 -.94,1.49 -1.81,1.49c-3.07,0 -5.54,-2.48 -5.54,-5.54c0,-.88 .62,-1.64 1.48,-1.81l.88,1.77l-.75,1.12c-.11,.17 -.14,.39 -.05,.58c.44,1.04 1.27,1.88 2.32,2.31c.19,.08 .41,.07 .58,-.05ZM16.5,8c0,2.8 -1.47,5.41 -3.88,6.86c-2.41,1.44 -5.4,1.52 -7.88,.2l-2.62,.87c-.44,.15 -.93,.04 -1.26,-.29c-.33,-.33 -.44,-.82 -.3,-1.27l.87,-2.61c-1.55,-2.94 -1.14,-6.54 1.06,-9.04c2.2,-2.5 5.71,-3.38 8.83,-2.21c3.11,1.18 5.18,4.16 5.18,7.49M13.42,9.84c0,-.23 -.13,-.44 -.33,-.55l-2.47,-1.23c-.19,-.1 -.43,-.08 -.61,.04l-1.13,.75c-.52,-.28 -.95,-.7 -1.23,-1.23l.75,-1.12c.12,-.19 .13,-.42 .03,-.62l-1.23,-2.46c-.1,-.21 -.31,-.35 -.55,-.35c-1.7,0 -3.07,1.38 -3.07,3.08c0,3.73 3.03,6.76 6.77,6.77c1.69,0 3.07,-1.38 3.07,-3.08';

interface MessengerProps extends StandaloneProps {
  /**
   * Space to the right in layout units, 0 when left out. It ends up in the style around the
   * picture and doesn't alter the drawing.
   */
  marginRight?: number;
}
/**
 * `name` and `path` go into the row, and what remains of the props goes to the picture. Those are
 * spread after `style`, so a `style` among them would replace the margin rather than merge with
 * it.
 */
const Messenger = ({
  name,
  path,
  marginRight = 0,
  ...props
}: MessengerProps & { name: string; path: string }) => (
  <StandalonePicture
    row={{ name, size: [15, 16], viewBox: '0 0 17 16', parts: [{ path, fill: tint('TEXT_COLORS.WHITE') }] }}
    style={{ marginRight }}
    {...props}
  />
);
/**
 * The margin and the other props pass through `Messenger` untouched; only the name and the outline
 * are settled here.
 */
export const MessengerIcon = (props: MessengerProps) => (
  <Messenger name="MessengerIcon" path={MESSENGER} {...props} />
);
export const WhatsAppIcon = (props: MessengerProps) => (
  <Messenger name="WhatsAppIcon" path={WHATSAPP} {...props} />
);

// Beside an exit row

const exitSign = (name: string, letters: string) =>
  standaloneIcon({
    name,
    size: [50, 65],
    viewBox: '0 0 85 82',
    parts: [
      {
        path: 'M45.2,2.2L80.6,24.8C82.1,25.8 83,27.4 83,29.2L83,75C83,77.8 80.8,80 78,80L7,80C4.2,80 2,77.8 2,75L2,29.2C2,27.4 2.9,25.8 4.4,24.8L39.8,2.2C41.4,1.2 43.6,1.2 45.2,2.2Z',
        fill: '#3E4871',
      },
      { path: letters, fill: '#FFFFFF' },
    ],
  });
/**
 * The lettering is already an outline in the sign's 85 by 82 units, so no font is involved. It
 * stands 18 high, from y 42 to 60, centred on 51. New lettering has to stay inside the house,
 * whose walls are at x 2 and 83.
 */
export const ExitRowEn = exitSign(
  'ExitRowEn',
  'M13.5,42l11.34,0l0,2.79l-8.55,0l0,4.734l7.65,0l0,2.79l-7.65,0l0,4.896l8.55,0l0,2.79l-11.34,0ZM33.349,60l-3.366,0l6.066,-9l-6.066,-9l3.366,0l4.374,6.498l4.374,-6.498l3.366,0l-6.066,9l6.066,9l-3.366,0l-4.374,-6.498ZM50.967,42l2.79,0l0,18l-2.79,0ZM58.72,42l14.04,0l0,2.79l-5.634,0l0,15.21l-2.79,0l0,-15.21l-5.616,0Z',
);
/**
 * Six letters have to fit between the same walls, so the capitals are 14 high instead of 18, from
 * y 44 to 58, which keeps them centred on 51. The openings of the two A's and the D run against
 * their outer contours. As `exitSign` sets no fill rule, that direction is what keeps them open
 * under SVG's default.
 */
export const ExitRowEs = exitSign(
  'ExitRowEs',
  'M14.47,46.002q2.744,0 3.22,1.918l2.114,-0.504q-0.882,-3.584 -5.334,-3.584q-5.04,0 -5.04,3.976q0,2.996 4.592,4.13q0.126,0.028 0.182,0.042q3.276,0.812 3.276,2.24q0,1.778 -3.01,1.778q-2.982,0 -3.304,-2.016l-2.156,0.336q0.63,3.85 5.46,3.85q5.18,0 5.18,-3.948q0,-3.122 -4.914,-4.34q-0.07,-0.014 -0.196,-0.056q-2.94,-0.714 -2.94,-2.016q0,-1.806 2.87,-1.806ZM20.978,58l5.264,-14l2.506,0l5.25,14l-2.324,0l-1.316,-3.5l-5.74,0l-1.316,3.5ZM25.388,52.442l4.2,0l-2.1,-5.6ZM35.536,44l2.17,0l0,11.83l6.09,0l0,2.17l-8.26,0ZM45.194,44l2.17,0l0,14l-2.17,0ZM52.052,44l-2.17,0l0,14l5.04,0c4.102,0 7.42,-3.136 7.42,-7c0,-3.864 -3.318,-7 -7.42,-7ZM52.052,46.17l2.94,0c2.828,0 5.11,2.17 5.11,4.83c0,2.66 -2.282,4.83 -5.11,4.83l-2.94,0ZM63.46,58l5.264,-14l2.506,0l5.25,14l-2.324,0l-1.316,-3.5l-5.74,0l-1.316,3.5ZM67.87,52.442l4.2,0l-2.1,-5.6Z',
);
