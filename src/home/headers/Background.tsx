import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled, { useTheme } from 'styled-components/native';
import { images } from '@/core/cms/images/images';
import { speaksAtStart } from '@/core/copy/speaksAtStart';
import { shared } from '@/core/store/shared';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { LazyPart } from '@/design-system/components/screens/LazyScreen';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { DarkTheme } from '@/design-system/theme/themes';
import { useFrame } from '@/platform/frame';

interface BackgroundProps {
  /** Code of the destination; the picture for visitors without one. */
  airport?: string;
  /** For a member without trips, whose picture goes with what is on offer. */
  isOnOffer?: boolean;
}

/** Heights of the picture, as shares of the window's. */
const OF_A_TRIP = 0.35;
export const OF_A_VISITOR = 0.45;

/** Heights of the words on it, in letters of the usual size, with a title of two lines. */
const LINES_OF_A_TRIP = 116;
const LINES_OF_A_VISITOR = 76;

/** The share of the picture that words may take; below it fades into the page. */
const LOWEST = 0.9;

const loadLandscape = speaksAtStart(async () => ({
  default: (await import('@/design-system/components/landscape/Landscape')).Landscape,
}));
const loadHeroPicture = speaksAtStart(async () => ({
  default: (await import('../offers/HomeHero')).HeroPicture,
}));

/** The dusk that stands in for a picture, and that lies over it where the words are. */
const { Background0: NIGHT, Background2A: DUSK } = DarkTheme.colors.Background;

/** The size of the device's letters from which the greeting takes most of the picture. */
export const LARGE_LETTERS = 1.2;

/** Whether alerts lie over the top of the page. */
export const alertsOnShow = shared(false);

/** How high the words have turned out. */
export const heightOfWords = shared(0);

/** The picture behind the head of Home, which fades into the page. */
export function Background({ airport, isOnOffer }: BackgroundProps) {
  const { fontScale, height: windowHeight, width } = useFrame();
  const { top } = useSafeAreaInsets();
  const { Background0 } = useTheme().colors.Background;
  const usual = fontScale * (airport ? LINES_OF_A_TRIP : LINES_OF_A_VISITOR);
  const words = HORIZONTAL_PADDING + Math.max(usual, heightOfWords.useValue());
  const end = top + Math.max(words, alertsOnShow.useValue() ? HEIGHT : 0);
  const share = airport ? OF_A_TRIP : OF_A_VISITOR;
  const height = Math.round(Math.max(windowHeight * share + top, end / LOWEST));
  return (
    <Layer style={{ height }} aria-hidden pointerEvents="none">
      <LinearGradient colors={[NIGHT, DUSK]} style={StyleSheet.absoluteFill} />
      <View style={StyleSheet.absoluteFill}>
        {airport ? (
          <LazyPart name="Landscape" load={loadLandscape} props={{ airport, width, height }} />
        ) : isOnOffer ? (
          <LazyPart key="hero" name="HeroPicture" load={loadHeroPicture} props={{ width, height }} />
        ) : (
          <Image source={images.HEADER_LOGIN_HERO} resizeMode="cover" style={{ width, height }} />
        )}
      </View>
      <LinearGradient
        colors={[`${NIGHT}B3`, `${NIGHT}66`, `${NIGHT}00`]}
        locations={[0, end / height, Math.min(end / height + 0.3, 1)]}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient
        colors={[`${Background0}00`, Background0]}
        locations={[Math.max(0.6, end / height), 1]}
        style={StyleSheet.absoluteFill}
      />
    </Layer>
  );
}

/** The words on the picture, which are light in either theme. They make room for alerts without moving what follows. */
export function OnPicture({ children }: PropsWithChildren) {
  const { top } = useSafeAreaInsets();
  const hasAlerts = alertsOnShow.useValue();
  return (
    <ThemeScope name="dark">
      <Words $isLow={hasAlerts} style={{ paddingTop: top + HORIZONTAL_PADDING, minHeight: top + HEIGHT }}>
        {children}
      </Words>
    </ThemeScope>
  );
}

const Layer = styled.View`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
  overflow: hidden;
`;

/** So much of the picture stays in sight above the content. */
const HEIGHT = 208;

const Words = styled.View<{ $isLow: boolean }>`
  justify-content: ${({ $isLow }) => ($isLow ? 'flex-end' : 'flex-start')};
  padding-bottom: ${({ $isLow }) => ($isLow ? 12 : 24)}px;
`;
