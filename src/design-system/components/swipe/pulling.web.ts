/** The browser scrolls up and down and leaves the rest to us; a mouse that pulls marks no text. */
export const pullStyle: object = { touchAction: 'pan-y', userSelect: 'none' };

/** Always true: with a mouse or a keyboard nobody pulls a card aside. */
export const useNeedsButton = (): boolean => true;
