import type { PressableProps } from 'react-native';

/** Says of a button whether it is the one that is chosen. */
export const toggleState = (isActive: boolean): PressableProps => ({ 'aria-selected': isActive });
