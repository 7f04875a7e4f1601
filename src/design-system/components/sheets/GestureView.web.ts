import styled from 'styled-components/native';
import { isMisplaced, notePress } from '@/platform/arrival';

// Before any button, link or row hears of it. The keys and screen readers count no clicks; those of a mouse are counted
// by the browser, which knows a double click better than we do.
document.addEventListener(
  'click',
  (event) => {
    const { detail, pointerType, target } = event as PointerEvent;
    const control = (target as Element).closest('[tabindex]') ?? (target as Element);
    if (detail > (pointerType === 'mouse' ? 1 : 0) && isMisplaced(control, event)) {
      event.preventDefault();
      event.stopPropagation();
    } else if (detail) notePress(control, event);
  },
  true,
);

/** The browser needs no root for gestures. */
export const GestureView = styled.View`
  flex: 1;
`;
