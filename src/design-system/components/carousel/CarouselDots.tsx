/*
 * Draws page dots and animates them whenever the current page changes. A new index first yields a
 * new strip state during render; that object is handed to each dot, which takes it as the start of
 * a move from its previous look to its next. Meanwhile an effect scrolls the window to the strip's
 * offset. Where all dots fit, the scroll view is left out and only the dots animate.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, ScrollView, View } from 'react-native';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import type { CarouselState, DotConfig, DotLooks, Strip } from './dots';
import { calculateDecreasingDotSize, calculateIndicatorDotSize, getDotStyle, moveWindow } from './dots';

interface CarouselDotsProps extends DotLooks {
  length: number;
  currentIndex: number;
  verticalOrientation?: boolean;
  interpolateOpacityAndColor?: boolean;
}

/** A strip of dots, one for each page, whose window slides along with the current one. */
export function CarouselDots(props: CarouselDotsProps) {
  // `currentIndex` is taken out under a dummy name so that `looks` holds just what the dots need
  // for their style.
  const {
    length,
    currentIndex: _,
    verticalOrientation = false,
    interpolateOpacityAndColor = true,
    ...looks
  } = props;
  const { carouselState, containerSize, invisibleFillerSize, list, refScrollView } =
    useCarouselDotsController(props);
  const dots = list.map((index) => (
    <Dot
      key={index}
      {...looks}
      {...{ index, carouselState, verticalOrientation, interpolateOpacityAndColor }}
    />
  ));
  // Without a scroll view the ref stays null, and the scrolling effect in the controller then does
  // nothing.
  if (length <= looks.maxIndicators) return <View style={ROW}>{dots}</View>;

  // Placed at both ends, each half as long as all the decreasing dots together, so that the first
  // and last pages have room beside them.
  const filler = <InvisibleFiller size={invisibleFillerSize} verticalOrientation={verticalOrientation} />;
  // The extra room is added across only: a container size of 100 gives a box 150 wide, or one 100
  // high when vertical.
  const box = verticalOrientation ? { flex: 1, height: containerSize } : { width: containerSize + PILL_ROOM };
  return (
    <View style={[box, BOX]}>
      <ScrollView
        ref={refScrollView}
        horizontal={!verticalOrientation}
        scrollEnabled={false}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={ROW}
      >
        {filler}
        {dots}
        {filler}
      </ScrollView>
    </View>
  );
}

function useCarouselDotsController(props: CarouselDotsProps) {
  const { currentIndex, decreasingDots, length, maxIndicators } = props;
  const refScrollView = useRef<ScrollView>(null);
  const isStill = useReducedMotion();
  const [strip, setStrip] = useState<Strip>({ currentIndex, state: 1, offset: 0 });
  // Setting state during render makes React render again before anything is painted, so no frame
  // pairs the new index with the old window. The strip returned must carry the new index, or this
  // condition would hold for ever.
  if (strip.currentIndex !== currentIndex) setStrip(moveWindow(strip, currentIndex, props));

  // Users cannot drag the strip, so this is what moves it. With reduced motion it jumps to the
  // offset.
  useEffect(() => {
    refScrollView.current?.scrollTo({ x: strip.offset, animated: !isStill });
  }, [strip.offset, isStill]);

  const rings = decreasingDots.reduce((sum, ring) => sum + calculateDecreasingDotSize(ring), 0);
  return {
    carouselState: strip,
    containerSize:
      rings +
      calculateIndicatorDotSize(maxIndicators, props.activeIndicatorConfig, props.inactiveIndicatorConfig),
    invisibleFillerSize: rings / 2,
    list: Array.from({ length }, (_, index) => index),
    refScrollView,
  };
}

interface DotProps extends DotLooks {
  index: number;
  carouselState: CarouselState;
  verticalOrientation: boolean;
  interpolateOpacityAndColor: boolean;
}

function Dot({ index, carouselState, verticalOrientation, interpolateOpacityAndColor, ...looks }: DotProps) {
  const { animatedValue, prevType, type } = useDotController(looks, index, carouselState);
  const range = [0, 1];
  // Maps the move's progress onto one number of the two styles. Between a plain dot of size 6 and
  // a pill whose `with` is 40, progress 0.5 gives a width of 23.
  const between = (read: (config: DotConfig) => number) =>
    animatedValue.interpolate({ inputRange: range, outputRange: [read(prevType), read(type)] });
  // With interpolation off, colour and opacity switch at once while the size still animates.
  const tint = interpolateOpacityAndColor
    ? {
        backgroundColor: animatedValue.interpolate({
          inputRange: range,
          outputRange: [prevType.color, type.color],
        }),
        opacity: between(({ opacity }) => opacity),
      }
    : { backgroundColor: type.color, opacity: type.opacity };
  return (
    <Animated.View
      style={{
        ...tint,
        ...(verticalOrientation ? { marginVertical: type.margin } : { marginHorizontal: type.margin }),
        height: between(({ size }) => size),
        width: between((config) => config.with ?? config.size),
        borderRadius: type.size,
        borderColor: type.borderColor,
        borderWidth: type.borderWidth,
      }}
    />
  );
}

function useDotController(looks: DotLooks, index: number, carouselState: CarouselState) {
  const isStill = useReducedMotion();
  // Each move has a value of its own, so that its first frame is never drawn with the end of the last.
  const [move, setMove] = useState(() => ({
    from: carouselState,
    to: carouselState,
    animatedValue: new Animated.Value(1),
  }));
  // Compared by identity: the strip has to remain the same object between moves. A fresh object on
  // each render would start a move every time, and the rendering would never settle.
  if (move.to !== carouselState) {
    // The new move starts from the last target, even if that had not been reached yet. With
    // reduced motion its value is already 1, so the dot is drawn in its final look.
    setMove({ from: move.to, to: carouselState, animatedValue: new Animated.Value(isStill ? 1 : 0) });
  }

  useEffect(() => {
    // True on mount, when there is nothing to move from.
    if (move.from === move.to) return;
    // Width, height and colour are animated, which the native driver does not support.
    const timing = Animated.timing(move.animatedValue, {
      toValue: 1,
      duration: MOVE_MS,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    timing.start();
    return () => timing.stop();
  }, [move]);

  return {
    animatedValue: move.animatedValue,
    prevType: getDotStyle(looks, index, move.from),
    type: getDotStyle(looks, index, move.to),
  };
}

const InvisibleFiller = ({ size, verticalOrientation }: { size: number; verticalOrientation: boolean }) => (
  <View style={verticalOrientation ? { width: 1, height: size } : { width: size, height: 1 }} />
);

const MOVE_MS = 300;

/** The current dot is a pill, and wider than its place is counted. */
const PILL_ROOM = 50;

const BOX = { flexDirection: 'row', marginHorizontal: 10 } as const;

const ROW = { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } as const;
