import type { ReactNode } from 'react';

/** Phones break a line where they like. */
export const wholeWords = (text: string): ReactNode => text;
