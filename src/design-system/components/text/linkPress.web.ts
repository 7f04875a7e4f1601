import type { KeyboardEvent } from 'react';

/** The browser's texts know only the click: this tells a link while it is held, and lets the keyboard press it. */
export function linkPress(press: () => void, setIsPressed: (isPressed: boolean) => void): object {
  const release = () => setIsPressed(false);
  return {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key === 'Enter') press();
    },
    onPointerDown: () => setIsPressed(true),
    onPointerUp: release,
    onPointerCancel: release,
    onPointerLeave: release,
  };
}
