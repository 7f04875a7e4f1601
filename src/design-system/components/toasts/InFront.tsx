import type { PropsWithChildren } from 'react';

/** Lies above every screen, wherever the app draws it. */
export const InFront = ({ children }: PropsWithChildren) => children;
