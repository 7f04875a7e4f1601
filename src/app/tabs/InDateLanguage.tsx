import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Fragment, useState } from 'react';
import { useDateLanguage } from '@/core/dates/language';

/**
 * Draws a tab afresh, as soon as nobody looks at it, once dates are written in another language: the compiler remembers
 * the words for a date, and only sees the date.
 */
export function InDateLanguage({ children }: PropsWithChildren) {
  const language = useDateLanguage();
  const isFocused = useIsFocused();
  const [drawnIn, setDrawnIn] = useState(language);
  if (!isFocused && drawnIn !== language) setDrawnIn(language);
  return <Fragment key={drawnIn}>{children}</Fragment>;
}
