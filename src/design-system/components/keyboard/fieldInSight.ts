import { createContext, useContext, useEffect } from 'react';

/** Scrolls the form until the field that is typed into lies above the keyboard. */
export const ShowField = createContext((): void => undefined);

/** A phone moves what has grown first, and only then knows where the field lies. */
const MOVED_AFTER_MS = 100;

/** A text that comes into a form pushes the field below it down, maybe behind the keyboard. */
export function useFieldInSight(news: string): void {
  const showField = useContext(ShowField);
  useEffect(() => {
    if (!news) return;
    const timer = setTimeout(showField, MOVED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [news, showField]);
}
