let settle = (): void => undefined;

/** Settles when the traveller has the first screen in hand; whatever that does not need starts then. */
export const firstScreen = new Promise<void>((resolve) => {
  settle = resolve;
});

/** For the splash, once it is gone. */
export const markFirstScreen = (): void => settle();
