/*
 * Fetches the splash screen from the CMS through a cached query and hands a new version to the
 * platform's splash module. The saving hook waits until the query has settled; its effect then
 * compares the version with the one in device storage and, only if they differ, stores the splash
 * and passes on its dark and light animations.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { ZqSplashScreen } from '@/platform/splash';
import type { SplashScreen } from './fetchSplashScreenCMS';
import { fetchSplashScreenCMS } from './fetchSplashScreenCMS';
import { getSplashDataFromStorage, saveSplashDataToStorage } from './splashStorage';

/**
 * One shared object, so that the effect below does not see a new dependency on each render while
 * there is no data.
 */
const NO_SPLASH: SplashScreen | Record<string, undefined> = {};

export function useSplashScreen({ automaticFetch = false }: { automaticFetch?: boolean } = {}) {
  const { data, isError, isFetching, isSuccess } = useQuery({
    queryKey: ['splashscreenCMS'],
    queryFn: () => fetchSplashScreenCMS(),
    enabled: automaticFetch,
    gcTime: LIFETIMES.untilTheAppCloses,
    staleTime: LIFETIMES.untilTheAppCloses,
    refetchOnMount: 'always',
  });
  return {
    isErrorSplashScreen: isError,
    isLoadingSplashScreen: isFetching,
    isSuccessSplashScreen: isSuccess,
    splashScreenData: data ?? NO_SPLASH,
  };
}

/** Hands a splash over for the next start, once per version. */
async function keepSplash(splash: SplashScreen): Promise<void> {
  const { version } = await getSplashDataFromStorage();
  if (splash.version === version) return;
  await saveSplashDataToStorage(splash);
  await ZqSplashScreen.saveAnimation({
    lottieDark: splash.lottieDarkJSON,
    lottieLight: splash.lottieLightJSON,
  });
}

/** Takes over the splash that the CMS shows now; it is seen from the next start on. */
export function useSaveSplashScreen(): void {
  const { isErrorSplashScreen, isLoadingSplashScreen, splashScreenData } = useSplashScreen({
    automaticFetch: true,
  });
  // A refetch counts as loading too, so a splash already in the cache waits for the fresh answer.
  const isReady = !isLoadingSplashScreen && !isErrorSplashScreen;

  useEffect(() => {
    if (!isReady || !splashScreenData.version) return;
    keepSplash(splashScreenData as SplashScreen).catch((error) =>
      console.warn('The device kept no splash', error),
    );
  }, [isReady, splashScreenData]);
}
