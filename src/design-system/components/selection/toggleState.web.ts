/** Browsers know a button as pressed, not as selected. */
export const toggleState = (isActive: boolean): object => ({ 'aria-pressed': isActive });
