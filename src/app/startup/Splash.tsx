import { useIsRestoring } from '@tanstack/react-query';
import { hide as hideLaunchScreen } from 'expo-splash-screen';
import type { AnimationObject } from 'lottie-react-native';
import type { PropsWithChildren } from 'react';
import { useContext, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { useIsAboutToFly } from '@/checkin/boarding-pass/bar/heldResults';
import { followQueries } from '@/core/cache/followQueries';
import { useSplashScreenContext } from '@/core/cms/splash/SplashScreenProvider';
import { useIsLanguageComing } from '@/core/copy/followLanguage';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { VectorAnimation } from '@/design-system/components/loaders/VectorAnimation';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { useAppFonts } from '@/design-system/theme/useAppFonts';
import { Mark } from '@/icons/standalone/IconComponents';
import { isWeb } from '@/platform/device';
import { markFirstScreen } from '@/platform/firstScreen';
import { ZqSplashScreen } from '@/platform/splash';
import { FLIGHT_DETAIL, readReservations } from '@/reservation/data/reservationCache';

/** Shorter, the splash would be a flicker. */
const LEAST_MS = 900;
/** Nobody waits longer than this for a picture; an animation that takes more time is played faster. */
const PATIENCE_MS = 1500;
const FADE_MS = 200;
/** For so long the work in the background leaves the processor to a boarding pass. */
const PASS_FIRST_MS = 800;

/** Lies over the first screen while the app gets ready, and not a moment longer than that. */
export function Splash({ children }: PropsWithChildren) {
  const hasFonts = useAppFonts();
  const hasTexts = useHasFirstTexts();
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const { cycles, duration } = useSplashScreenContext();
  const kept = useKeptAnimation(isDarkTheme);
  const isAboutToFly = useIsAboutToFly();
  // Who has a trip comes for that, and is shown no film.
  const animation = useHasFilm() ? kept : undefined;
  const playingTime = Math.min(cycles * duration, PATIENCE_MS);
  const { isFading, isShown, opacity } = useSplashTime(
    hasFonts && hasTexts,
    animation ? playingTime : undefined,
  );

  useEffect(() => hideLaunchScreen(), []);

  const startBackground = useEffectEvent(() =>
    isAboutToFly ? setTimeout(markFirstScreen, PASS_FIRST_MS) : markFirstScreen(),
  );
  useEffect(() => {
    if (!isShown) startBackground();
  }, [isShown]);

  return (
    <>
      {/* A phone draws no text in a face that it has not loaded yet. */}
      {(isWeb || hasFonts) && hasTexts && children}
      {isShown && (
        <Cover
          aria-hidden
          testID="splash"
          style={{
            opacity,
            pointerEvents: isFading ? 'none' : 'auto',
            backgroundColor: currentTheme.colors.MAIN_BACKGROUNDS.PRIMARY,
          }}
        >
          {animation ? (
            <Stage>
              <FailsAlone name="Splash">
                <VectorAnimation source={animation} duration={playingTime / cycles} />
              </FailsAlone>
            </Stage>
          ) : (
            <Mark />
          )}
        </Cover>
      )}
    </>
  );
}

/**
 * The splash goes once the app is ready and its animation, if it has one, has been seen. Without one the time counts
 * from the start of the app, when the page or the phone already showed the same mark.
 */
function useSplashTime(isReady: boolean, playingTime: number | undefined) {
  const [opacity] = useState(() => new Animated.Value(1));
  const [isFading, setIsFading] = useState(false);
  const [isShown, setIsShown] = useState(true);

  useEffect(() => {
    if (!isReady) return;
    const fade = (): void => {
      // The screen behind it can be seen and pressed from now on.
      setIsFading(true);
      Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver: !isWeb }).start(() =>
        setIsShown(false),
      );
    };
    const timer = setTimeout(fade, playingTime ?? Math.max(0, LEAST_MS - performance.now()));
    return () => clearTimeout(timer);
  }, [isReady, playingTime, opacity]);

  return { isFading, isShown, opacity };
}

/** The first screen waits for the language that was stored; one that is chosen later takes no screen away. */
function useHasFirstTexts(): boolean {
  const isComing = useIsLanguageComing();
  const [hasTexts, setHasTexts] = useState(!isComing);
  if (!hasTexts && !isComing) setHasTexts(true);
  return hasTexts;
}

const followTrips = followQueries(FLIGHT_DETAIL);

const hasTrip = (): boolean => readReservations().length > 0;

function useHasFilm(): boolean {
  const isRestoring = useIsRestoring();
  return !useSyncExternalStore(followTrips, hasTrip) && !isRestoring;
}

/** The animation that an earlier start has kept; the app's own mark stands in until there is one. */
function useKeptAnimation(isDarkTheme: boolean): AnimationObject | undefined {
  const [documents, setDocuments] = useState<{ dark: AnimationObject; light: AnimationObject }>();

  useEffect(() => {
    ZqSplashScreen.readAnimation()
      .then(
        (kept) =>
          kept && setDocuments({ dark: JSON.parse(kept.lottieDark), light: JSON.parse(kept.lottieLight) }),
      )
      .catch(() => undefined);
  }, []);

  const kept = documents?.[isDarkTheme ? 'dark' : 'light'];
  // The player throws on a document without layers, where no boundary catches it.
  return Array.isArray(kept?.layers) ? kept : undefined;
}

const Cover = styled(Animated.View)`
  position: absolute;
  inset: 0;
  align-items: center;
  justify-content: center;
`;

const Stage = styled.View`
  width: 100%;
  aspect-ratio: 1;
`;
