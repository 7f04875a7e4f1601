/** For the browser only: phones keep the focus in an open layer by themselves. */

import { returnFocusFrom } from './screenFocus';

const STOPS = 'a[href], button, input, select, textarea, [tabindex]';

interface Layer {
  element: HTMLElement;
  /** What has the focus while no control has it. */
  ground: HTMLElement;
}

const layers: Layer[] = [];

const stopsOf = (layer: HTMLElement): HTMLElement[] =>
  [...layer.querySelectorAll<HTMLElement>(STOPS)].filter(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && stop.getClientRects().length > 0,
  );

/**
 * The part of a layer that scrolls, which the arrow keys only move while it has the focus; else the layer itself, also
 * where a field searches what scrolls: Tab would begin below it, with hundreds of rows before it comes round.
 */
function groundOf(layer: HTMLElement): HTMLElement {
  const isScrolling = (part: HTMLElement) =>
    part.scrollHeight > part.clientHeight && ['auto', 'scroll'].includes(getComputedStyle(part).overflowY);
  const part = [...layer.querySelectorAll<HTMLElement>('*')].find(isScrolling);
  const field = layer.querySelector('input');
  return part && (!field || part.contains(field)) ? part : layer;
}

/** Tab goes round within the layer on top. */
function onKeyDown(event: KeyboardEvent): void {
  const layer = layers.at(-1);
  if (!layer || event.key !== 'Tab') return;
  const { element, ground } = layer;
  const stops = stopsOf(element);
  const [to, ahead] = event.shiftKey
    ? [stops.at(-1), Node.DOCUMENT_POSITION_PRECEDING]
    : [stops[0], Node.DOCUMENT_POSITION_FOLLOWING];
  // What has the focus need not be a stop itself: an option that the arrows led to is none.
  const from = document.activeElement;
  if (from && element.contains(from) && stops.some((stop) => from.compareDocumentPosition(stop) & ahead))
    return;
  event.preventDefault();
  (to ?? ground).focus();
}

/** Moves the keyboard into a layer and keeps it there; the returned function puts it back where it was. */
export function holdFocus(element: HTMLElement): () => void {
  const returnFocus = returnFocusFrom(element);
  const layer = { element, ground: groundOf(element) };
  // On its way down: a text field lets no key come up again.
  if (layers.length === 0) document.addEventListener('keydown', onKeyDown, true);
  layers.push(layer);
  // A text that scrolls and holds no control is a stop itself.
  const isStop = layer.ground !== element && stopsOf(layer.ground).length === 0;
  layer.ground.tabIndex = isStop ? 0 : -1;
  layer.ground.style.outline = isStop ? '' : 'none';
  // A field of the layer may have taken the focus already.
  if (!element.contains(document.activeElement)) layer.ground.focus({ preventScroll: true });

  return () => {
    layers.splice(layers.indexOf(layer), 1);
    if (layers.length === 0) document.removeEventListener('keydown', onKeyDown, true);
    const isStillHere = element.contains(document.activeElement) || document.activeElement === document.body;
    if (isStillHere) returnFocus();
  };
}
