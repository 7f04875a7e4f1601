/** The value begins with a number: "12abc" does. */
// Kept, though nothing uses it yet.
export const isNumeric = (value: unknown): boolean => Number.isFinite(Number.parseFloat(String(value)));

/** A whole number from 0 up to the bound, without the bound itself. */
// Kept, though nothing uses it yet.
export const getRandomNumber = (bound = 0): number => Math.floor(Math.random() * bound);

/** Whether there is something to pay or to show; false for a missing value. */
// Kept, though nothing uses it yet.
export const isGreaterThanZero = (value?: number | null): boolean => Number(value) > 0;

export const minRoundHundred = (value: number): number => Math.floor(value / 100) * 100;

export const maxRoundHundred = (value: number): number => Math.ceil(value / 100) * 100;
