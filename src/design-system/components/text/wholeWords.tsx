import type { ReactNode } from 'react';

/** The text as it is: phones break a line where they like. */
export const wholeWords = (text: string): ReactNode => text;
