/** Says of a button whether it is the one that is chosen, which browsers call pressed and not selected. */
export const toggleState = (isActive: boolean): object => ({ 'aria-pressed': isActive });
