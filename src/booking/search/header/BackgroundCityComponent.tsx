/*
 * Draws a city picture pinned to the top of a screen and renders the children after it, as
 * siblings and not inside it. The airport data decide between photograph and landscape, and both
 * get the same height, so the layout does not depend on which one is found.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import type { ViewStyle } from 'react-native';
import { Animated, Image, StyleSheet } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { useFrame } from '@/platform/frame';

/**
 * Used when no height is given: a frame 800 points high gives a picture of 136.
 */
const SHARE_OF_SCREEN = 0.17;

interface BackgroundCityProps {
  IATA: string;
  height?: number;
  animations?: Animated.WithAnimatedValue<ViewStyle>;
  /** The picture melts into the screen at its foot. */
  showGradient?: boolean;
}

/** The destination behind the top of a screen: its photograph, else its drawn landscape. The children lie over it. */
export function BackgroundCityComponent(props: PropsWithChildren<BackgroundCityProps>) {
  const { animations, children, IATA, showGradient = true } = props;
  const { data, image } = useAirports();
  // Has to be a six-digit hex colour, because the gradient appends `00` to it as alpha to start
  // from the same colour fully transparent.
  const { Background0 } = useTheme().colors.Background;
  const frame = useFrame();
  const height = props.height ?? Math.round(frame.height * SHARE_OF_SCREEN);
  return (
    <>
      <Animated.View aria-hidden style={[styles.picture, { height }, animations]}>
        {data[IATA]?.image ? (
          <Image source={image(IATA)} resizeMode="cover" style={{ height }} />
        ) : (
          <Landscape airport={IATA} width={frame.width} height={height} />
        )}
        {showGradient && (
          <LinearGradient colors={[`${Background0}00`, Background0]} style={StyleSheet.absoluteFill} />
        )}
      </Animated.View>
      {children}
    </>
  );
}

/**
 * Absolute, so the picture takes no room in the layout, and without pointer events, so touches
 * reach what lies beneath.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, right: 0, left: 0, overflow: 'hidden', pointerEvents: 'none' },
});
