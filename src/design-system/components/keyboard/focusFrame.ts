/** For the browser only: the frame around what the keyboard has reached. */

import { CORNER_RADIUS } from '@/design-system/theme/looks';
import type { ThemeTree } from '@/design-system/theme/themes';

const WIDTH = 2;
const DISTANCE = 2;
const ROOM = WIDTH + DISTANCE;

/** A row of tabs may stay at the top of what scrolls; the focus must not come to rest beneath it. */
const BELOW_TABS = 64;

/** Marks a control that has no room for a frame around it. */
const INSIDE = 'data-frame-inside';

/**
 * The frame of the control that has the keyboard's focus; inputs show theirs by their own border. A second line in
 * the screen's colour sets the frame off from any fill or picture. The frame inside a control lies over its content,
 * which would hide an outline.
 */
export const focusFrameStyle = ({ colors }: ThemeTree): string => `
  :focus-visible:not(input, textarea) { outline: ${WIDTH}px solid ${colors.Elements.BoarderFormSelected}; }
  :where(:focus-visible) { outline-offset: ${DISTANCE}px; border-radius: ${CORNER_RADIUS}px; }
  [tabindex='0']:focus-visible:not(input, textarea, [${INSIDE}]) { box-shadow: 0 0 0 ${DISTANCE}px ${colors.Background.Background0}; }
  :where([tabindex]) { scroll-margin: ${2 * ROOM}px; }
  :where(:focus-visible:not([role=tab])) { scroll-margin-top: ${BELOW_TABS}px; }
  [${INSIDE}]:focus-visible { outline-offset: -${WIDTH}px; }
  [${INSIDE}]:focus-visible::after {
    content: '';
    position: absolute;
    inset: 0;
    z-index: 999;
    border: ${WIDTH}px solid ${colors.Elements.BoarderFormSelected};
    border-radius: inherit;
    box-shadow: inset 0 0 0 1px ${colors.Background.Background0};
    pointer-events: none;
  }
`;

/** Whether the nearest box that cuts off its content would cut the frame, wherever that box is scrolled to. */
function lacksRoom(control: HTMLElement): boolean {
  let box = control.parentElement;
  while (box && getComputedStyle(box).overflow === 'visible') box = box.parentElement;
  if (!box) return false;
  const own = control.getBoundingClientRect();
  const around = box.getBoundingClientRect();
  const left = own.left - around.left + box.scrollLeft;
  const top = own.top - around.top + box.scrollTop;
  return Math.min(left, top, box.scrollWidth - left - own.width, box.scrollHeight - top - own.height) < ROOM;
}

/** Puts the frame inside a control that stands at the edge of a card, a list or the window. */
export function fitFocusFrame({ target }: Event): void {
  // Only a view can hold a frame of its own; titles and sheets take the focus without showing it.
  if (!(target instanceof HTMLElement) || !target.matches(':focus-visible')) return;
  const { display, outlineStyle } = getComputedStyle(target);
  target.toggleAttribute(INSIDE, display === 'flex' && outlineStyle !== 'none' && lacksRoom(target));
}
