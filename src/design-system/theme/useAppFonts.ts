import { PlusJakartaSans_400Regular } from '@expo-google-fonts/plus-jakarta-sans/400Regular';
import { PlusJakartaSans_500Medium } from '@expo-google-fonts/plus-jakarta-sans/500Medium';
import { PlusJakartaSans_600SemiBold } from '@expo-google-fonts/plus-jakarta-sans/600SemiBold';
import { PlusJakartaSans_700Bold } from '@expo-google-fonts/plus-jakarta-sans/700Bold';
import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { standInFonts } from './standInFonts';

const faces = {
  PlusJakartaSans_400Regular,
  PlusJakartaSans_500Medium,
  PlusJakartaSans_600SemiBold,
  PlusJakartaSans_700Bold,
};

standInFonts(Object.keys(faces));

/** A traveller in a hurry reads another typeface rather than none. */
const PATIENCE_MS = 3000;

/** Loads the typeface; true once text can be shown in it, or will not be soon. The splash stays until then. */
export function useAppFonts(): boolean {
  const [isLoaded, error] = useFonts(faces);
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return isLoaded || error !== null || isLate;
}
