/** For the browser only: phones keep the focus in an open layer by themselves. */

const STOPS = 'a[href], button, input, select, textarea, [tabindex]';

const layers: HTMLElement[] = [];

const stopsOf = (layer: HTMLElement): HTMLElement[] =>
  [...layer.querySelectorAll<HTMLElement>(STOPS)].filter(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && stop.getClientRects().length > 0,
  );

/** Tab goes round within the layer on top. */
function onKeyDown(event: KeyboardEvent): void {
  const layer = layers.at(-1);
  if (!layer || event.key !== 'Tab') return;
  const stops = stopsOf(layer);
  const [from, to] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  const { activeElement } = document;
  const isWithin = activeElement !== layer && layer.contains(activeElement);
  if (isWithin && activeElement !== from) return;
  event.preventDefault();
  (to ?? layer).focus();
}

/** Moves the keyboard into a layer and keeps it there; the returned function puts it back where it was. */
export function holdFocus(layer: HTMLElement): () => void {
  const { activeElement } = document;
  if (layers.length === 0) document.addEventListener('keydown', onKeyDown);
  layers.push(layer);
  layer.tabIndex = -1;
  layer.style.outline = 'none';
  // A field of the layer may have taken the focus already.
  if (!layer.contains(activeElement)) layer.focus({ preventScroll: true });

  return () => {
    layers.splice(layers.indexOf(layer), 1);
    if (layers.length === 0) document.removeEventListener('keydown', onKeyDown);
    const isStillHere = layer.contains(document.activeElement) || document.activeElement === document.body;
    if (isStillHere && activeElement instanceof HTMLElement) activeElement.focus({ preventScroll: true });
  };
}
