import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { FONT_PATIENCE_MS, fontFaces } from './fontFaces';

/** Loads the typeface; true once text can be shown in it, or will not be soon. The splash stays until then. */
export function useAppFonts(): boolean {
  const [isLoaded, error] = useFonts(fontFaces);
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), FONT_PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return isLoaded || error !== null || isLate;
}
