import styled from 'styled-components/native';
import { isMisplaced, noteMiss, notePress } from '@/platform/arrival';

// Before any button, link or row hears of it. The keys and screen readers count no clicks. Those of a mouse are counted
// by the browser, but only for half a second.
document.addEventListener(
  'click',
  (event) => {
    const { detail, pointerType, target } = event as PointerEvent;
    const control = (target as Element).closest('[tabindex]') ?? (target as Element);
    if (detail && isMisplaced(control, event, pointerType === 'mouse' && detail < 2)) {
      event.preventDefault();
      event.stopPropagation();
    } else if (detail) notePress(control, event);
  },
  true,
);
// Whatever can be pressed keeps its clicks to itself, except for the browser's own fields and buttons.
document.addEventListener('click', ({ target }) => 'value' in (target as Element) || noteMiss());

/** The browser needs no root for gestures. */
export const GestureView = styled.View`
  flex: 1;
`;
