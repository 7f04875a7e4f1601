import { hide as hideLaunchScreen } from 'expo-splash-screen';
import type { AnimationObject } from 'lottie-react-native';
import type { PropsWithChildren } from 'react';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { useIsAboutToFly } from '@/checkin/boarding-pass/bar/heldResults';
import { useSplashScreenContext } from '@/core/cms/splash/SplashScreenProvider';
import { useIsLanguageComing } from '@/core/copy/followLanguage';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { VectorAnimation } from '@/design-system/components/loaders/VectorAnimation';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { useAppFonts } from '@/design-system/theme/useAppFonts';
import { Mark } from '@/icons/standalone/IconComponents';
import { isWeb } from '@/platform/device';
import { markFirstScreen } from '@/platform/firstScreen';
import { restored } from './restored';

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
  // The mark that the page shows until then stays where it is, instead of going and coming back.
  return restored.useValue() ? (
    <Opening hasFonts={hasFonts}>{children}</Opening>
  ) : (
    <Cover aria-hidden testID="splash">
      <Mark />
    </Cover>
  );
}

function Opening({ children, hasFonts }: PropsWithChildren<{ hasFonts: boolean }>) {
  const hasTexts = useHasFirstTexts();
  const { isDarkTheme } = useContext(GlobalThemeContext);
  const { cycles, duration } = useSplashScreenContext();
  const animation = useFilm(isDarkTheme);
  const isAboutToFly = useIsAboutToFly();
  const playingTime = Math.min(cycles * duration, PATIENCE_MS);
  const { isFading, isShown, opacity } = useSplashTime(
    hasFonts && hasTexts,
    animation ? playingTime : undefined,
  );

  useEffect(() => hideLaunchScreen(), []);

  const startBackground = useEffectEvent(() =>
    setTimeout(markFirstScreen, isAboutToFly ? PASS_FIRST_MS : FADE_MS),
  );
  useEffect(() => {
    if (!isShown) startBackground();
  }, [isShown]);

  return (
    <>
      {/* A phone draws no text in a face that it has not loaded yet. */}
      {(isWeb || hasFonts) && hasTexts && children}
      {isShown && (
        <Cover aria-hidden testID="splash" style={{ opacity, pointerEvents: isFading ? 'none' : 'auto' }}>
          {animation ? (
            <Stage>
              <FailsAlone name="Splash">
                <VectorAnimation source={animation} duration={playingTime / cycles} standIn={<Mark />} />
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

const waitLeft = (): number => Math.max(0, LEAST_MS - performance.now());

/**
 * The splash goes once the app is ready and its animation, if it has one, has been seen. Without one the time counts
 * from the start of the app, when the page or the phone already showed the same mark.
 */
function useSplashTime(isReady: boolean, playingTime: number | undefined) {
  const [opacity] = useState(() => new Animated.Value(1));
  const [isFading, setIsFading] = useState(false);
  // Where the start took long enough for the mark to be seen, the first screen stands without being covered again.
  const [isShown, setIsShown] = useState(() => !isReady || playingTime !== undefined || waitLeft() > 0);

  useEffect(() => {
    if (!isReady || !isShown) return;
    const fade = (): void => {
      // The screen behind it can be seen and pressed from now on.
      setIsFading(true);
      Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver: !isWeb }).start(() =>
        setIsShown(false),
      );
    };
    const timer = setTimeout(fade, playingTime ?? waitLeft());
    return () => clearTimeout(timer);
  }, [isReady, isShown, playingTime, opacity]);

  return { isFading, isShown, opacity };
}

/** The first screen waits for the language that was stored; one that is chosen later takes no screen away. */
function useHasFirstTexts(): boolean {
  const isComing = useIsLanguageComing();
  const [hasTexts, setHasTexts] = useState(!isComing);
  if (!hasTexts && !isComing) setHasTexts(true);
  return hasTexts;
}

/** The animation that an earlier start has kept, for each theme; nothing where it is damaged. */
function readFilm(): { dark: AnimationObject; light: AnimationObject } | undefined {
  const kept = restored.read()?.film;
  try {
    return kept && { dark: JSON.parse(kept.lottieDark), light: JSON.parse(kept.lottieLight) };
  } catch {
    return undefined;
  }
}

/** The app's own mark stands in where there is none. */
function useFilm(isDarkTheme: boolean): AnimationObject | undefined {
  const [film] = useState(readFilm);
  const animation = film?.[isDarkTheme ? 'dark' : 'light'];
  // The player throws on a document without layers, where no boundary catches it.
  return Array.isArray(animation?.layers) ? animation : undefined;
}

const Cover = styled(Animated.View)`
  position: absolute;
  inset: 0;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.colors.MAIN_BACKGROUNDS.PRIMARY};
`;

const Stage = styled.View`
  align-items: center;
  justify-content: center;
  width: 100%;
  aspect-ratio: 1;
`;
