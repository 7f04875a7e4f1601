/*
 * Shows a spinner that fades in at once and a line of text that follows later. A loader object,
 * made once for each mounted component, holds the animated values and builds the animations over
 * them. Loading starts the whole sequence on mount, binds the values to its styles and stops the
 * sequence on unmount.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, Easing } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { TextBase } from '@/design-system/components/text/TextBase';
import { isWeb } from '@/platform/device';

/**
 * The native driver is left out on the web. It can drive opacity and transforms but not layout
 * properties such as width, so values animated here should stay with those two.
 */
const move = (value: Animated.Value, toValue: number, duration: number, easing?: (time: number) => number) =>
  Animated.timing(value, { toValue, duration, easing, useNativeDriver: !isWeb });

function createLoader() {
  const values = {
    animatedLoaderFade: new Animated.Value(0),
    animatedContainerValueY: new Animated.Value(0),
    animatedLoaderValueX: new Animated.Value(0),
    animatedTextValueX: new Animated.Value(0),
    animatedTextFade: new Animated.Value(0),
  };
  // Starts 1500 ms into the sequence: the slide to the left ends at 3000 ms and the text is fully
  // visible at 3500 ms.
  const translateXLoader = () =>
    Animated.parallel([
      move(values.animatedLoaderValueX, -35, 1500, Easing.exp),
      move(values.animatedTextValueX, -5, 1500, Easing.exp),
      move(values.animatedTextFade, 1, 2000),
    ]);
  const fadeLoaderIn = () =>
    Animated.parallel([
      move(values.animatedLoaderFade, 1, 2000),
      move(values.animatedContainerValueY, 25, 900, Easing.sin),
      Animated.sequence([Animated.delay(1500), translateXLoader()]),
    ]);
  return { ...values, fadeLoaderIn, translateXLoader };
}

/**
 * Passing the function itself lets useState call it for the first render only; new values on each
 * render would reset the animation.
 */
export const useLoadingController = () => useState(createLoader)[0];

/** Stands in for the loyalty home while that is on its way; its words come only when the wait grows long. */
export function Loading({ testID }: { testID?: string }) {
  const loader = useLoadingController();
  const { TextPrimary } = useTheme().colors.Text;
  useEffect(() => {
    const animation = loader.fadeLoaderIn();
    animation.start();
    return () => animation.stop();
  }, [loader]);

  const transform = [
    { translateY: loader.animatedContainerValueY },
    { translateX: loader.animatedLoaderValueX },
  ];
  return (
    <Row testID={testID} style={{ opacity: loader.animatedLoaderFade, transform }}>
      <ActivityIndicator size="small" color={TextPrimary} aria-hidden />
      <Animated.View
        style={{ opacity: loader.animatedTextFade, transform: [{ translateX: loader.animatedTextValueX }] }}
      >
        <TextBase copyID="TH_LOADER_REFRESHING" textType="caption1" bold />
      </Animated.View>
    </Row>
  );
}

const Row = styled(Animated.View)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 20px;
  margin-left: 20%;
`;
