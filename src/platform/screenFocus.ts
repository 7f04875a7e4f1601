/** Does nothing, like those below: phones keep the place of their screen readers by themselves. */
export const focusScreen = (_screen: string | undefined): void => undefined;

export const focusTitle = (_title: object | null): void => undefined;

export const returnFocusFrom = (_layer: HTMLElement) => (): void => undefined;
