import type { PropsWithChildren } from 'react';

/** Browsers make room for the keyboard by themselves. */
export const AboveKeyboard = ({ children }: PropsWithChildren) => children;
