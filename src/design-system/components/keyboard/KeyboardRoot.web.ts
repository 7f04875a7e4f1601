import type { PropsWithChildren } from 'react';

/** Browsers make room for the keyboard by themselves. */
export const KeyboardRoot = ({ children }: PropsWithChildren) => children;
