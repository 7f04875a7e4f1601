import styled from 'styled-components/native';
import { isPressedTooSoon } from '@/platform/arrival';

// Before any button, link or row hears of it. The Enter key counts no clicks; those of a mouse are counted by the
// browser, which knows a double click better than we do.
document.addEventListener(
  'click',
  (event) => {
    const { detail, pointerType } = event as PointerEvent;
    if (!isPressedTooSoon() || detail <= (pointerType === 'mouse' ? 1 : 0)) return;
    event.preventDefault();
    event.stopPropagation();
  },
  true,
);

/** The browser needs no root for gestures. */
export const GestureView = styled.View`
  flex: 1;
`;

/** For the content of a `GestureView`: fills it, with everything in the middle. */
export const ContentContainer = styled.View`
  flex: 1;
  align-items: center;
`;
