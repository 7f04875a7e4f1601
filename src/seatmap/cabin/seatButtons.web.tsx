import type { FocusEvent, KeyboardEvent, PropsWithChildren } from 'react';
import { useEffect, useRef } from 'react';
import { useTranslate } from '@/core/copy/translate';
import type { SeatButtonProps, SeatFloorProps } from './seatButtons';

/** The style of all seats, written once and not on each of 300. Its margin keeps a focused seat clear of the heading. */
const RULES = `
  .cabin-seat {
    position: absolute; padding: 0; border: 0; background: none; pointer-events: auto; cursor: pointer;
    outline-offset: 0; scroll-margin: 104px 0 8px;
  }
  .cabin-seat[aria-disabled='true'] { cursor: default; }
`;

/** A seat is the browser's own button: three hundred pressables take longer to make than the whole drawing. */
export const SeatButton = ({ code, frame, isDisabled, label, onPress }: SeatButtonProps) => (
  <button
    type="button"
    tabIndex={-1}
    data-testid={`seat_${code}`}
    aria-label={label}
    aria-disabled={isDisabled}
    onClick={isDisabled ? undefined : () => onPress(code)}
    className="cabin-seat"
    style={frame}
  />
);

const seatsIn = (element: Element | null | undefined): HTMLElement[] => [
  ...(element?.querySelectorAll('button') ?? []),
];

/** How many rows a key goes back or forth. */
const ROW_STEPS: Partial<Record<string, number>> = { ArrowUp: -1, ArrowDown: 1, PageUp: -8, PageDown: 8 };

/** Where a key leads from a seat: along its row, or to the nearest seat of another. */
function seatAfter(key: string, seat: HTMLElement, all: HTMLElement[]): HTMLElement | undefined {
  const step = ROW_STEPS[key];
  if (step) {
    const rows = [...new Set(all.map(({ parentElement }) => parentElement))];
    const row = rows[Math.min(rows.length - 1, Math.max(0, rows.indexOf(seat.parentElement) + step))];
    const distance = (other: HTMLElement) => Math.abs(other.offsetLeft - seat.offsetLeft);
    return seatsIn(row).sort((a, b) => distance(a) - distance(b))[0];
  }
  const from = all.indexOf(seat);
  const to = { ArrowLeft: from - 1, ArrowRight: from + 1, Home: 0, End: all.length - 1 }[key];
  return to === undefined ? undefined : (all[to] ?? seat);
}

/** Moves the focus from seat to seat by the keyboard. No role has keys for a floor plan, so the cabin brings its own. */
function walk(event: KeyboardEvent<HTMLElement>): void {
  const { altKey, ctrlKey, currentTarget, key, metaKey, target } = event;
  if (!(target instanceof HTMLButtonElement) || altKey || ctrlKey || metaKey) return;
  const next = seatAfter(key, target, seatsIn(currentTarget));
  if (!next) return;
  event.preventDefault();
  next.focus({ preventScroll: true });
  next.scrollIntoView({ block: 'nearest' });
}

/** Makes a seat the only one at which Tab enters the cabin. It is set on the elements, so that no row is drawn again. */
function moveStop(floor: HTMLElement, seat: Element | null | undefined): void {
  floor.querySelector('button[tabindex="0"]')?.setAttribute('tabindex', '-1');
  seat?.setAttribute('tabindex', '0');
}

/** Tab enters the cabin at the seat that was focused last. A section's heading can have the focus too, but is no seat. */
const followFocus = ({ currentTarget, target }: FocusEvent<HTMLElement>): void => {
  if (target instanceof HTMLButtonElement) moveStop(currentTarget, target);
};

export function SeatFloor({ children, entry, height, width }: PropsWithChildren<SeatFloorProps>) {
  const translate = useTranslate();
  const floor = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const { current } = floor;
    if (!current || current.querySelector('button[tabindex="0"]')) return;
    const seats = seatsIn(current);
    moveStop(current, seats.find(({ dataset }) => dataset.testid === `seat_${entry}`) ?? seats[0]);
  });
  return (
    // biome-ignore lint/a11y/useSemanticElements: seats are no fields of a form
    <div
      ref={floor}
      role="group"
      aria-label={translate('TH_SEATMAP_SPOKEN_KEYS')}
      onKeyDown={walk}
      onFocus={followFocus}
      style={{ position: 'relative', flexShrink: 0, width, height }}
    >
      <style>{RULES}</style>
      {children}
    </div>
  );
}
