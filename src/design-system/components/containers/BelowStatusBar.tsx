import type { PropsWithChildren } from 'react';

/** Stands around the app. On iOS the screens draw under the status bar and keep clear of it by themselves. */
export const BelowStatusBar = ({ children }: PropsWithChildren) => children;
