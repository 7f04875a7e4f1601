/** The browser's texts know only the click: this tells a link while it is held, and lets the keyboard reach it. */
export function linkPress(setIsPressed: (isPressed: boolean) => void): object {
  const release = () => setIsPressed(false);
  return {
    tabIndex: 0,
    onPointerDown: () => setIsPressed(true),
    onPointerUp: release,
    onPointerCancel: release,
    onPointerLeave: release,
  };
}
