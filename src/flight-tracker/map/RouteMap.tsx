/*
 * Draws a flight's route on a piece of the world map, with the plane at the share already flown.
 * The drawing code arrives through a query and the width through the frame's first layout, so the
 * frame stays empty until both are there. `RouteMap` then computes the geometry once per render
 * and passes it to `Drawing`, which takes every path, position and heading from it. If an airport
 * has no location or the drawing code fails to load, a notice replaces the map.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import styled, { useTheme } from 'styled-components/native';
import { LIFETIMES } from '@/core/cache/lifetimes';
import type { AirportLocation } from '@/core/cms/airports/record';
import { useTranslate } from '@/core/copy/translate';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ColorPalette } from '@/design-system/theme/ColorPalette';
import CustomIcon from '@/icons/CustomIcon';
import type { drawRoute } from './drawRoute';

interface End {
  code: string;
  city: string;
  /**
   * Without it at either end no route can be computed, and the notice is shown.
   */
  location?: AirportLocation;
}

interface RouteMapProps {
  origin: End;
  destination: End;
  /** How much of the way lies behind the plane, from 0 to 1. */
  flown: number;
  /**
   * Leaves out the plane and draws the way ahead in the secondary text colour.
   */
  isCancelled: boolean;
  isDark: boolean;
}

const HEIGHT = 250;
const PLANE = 32;
/**
 * Offsets in points from the airport's dot to the label's top edge. With the dot at y = 100 the
 * label starts at 62 when above and at 118 when below.
 */
const LABEL = { width: 56, above: 38, below: 18 };

/**
 * The light sea appends `29` to a palette colour as its alpha, 41 of 255 or about 16 %, which
 * needs that colour to be a six-digit hex string.
 */
const LOOKS = {
  dark: { sea: ColorPalette.Blue___240, land: ColorPalette.Blue___40_CTA_Zq_, landOpacity: 0.3 },
  light: { sea: `${ColorPalette.Blue___40_CTA_Zq_}29`, land: ColorPalette.White___0, landOpacity: 1 },
};

/** The outlines of the world are a download of their own. */
const loadDrawing = () => import('./drawRoute');

/** A flight's way over the earth, with the plane where it is by the clock. */
export function RouteMap(props: RouteMapProps) {
  const { origin, destination } = props;
  const translateNow = useTranslate();
  const [width, setWidth] = useState(0);
  // The key is constant because the loaded module is the same for every flight. After a failed
  // load there is no data, so the query counts as stale and is tried again when the connection
  // returns.
  const { data, isError } = useQuery({
    queryKey: ['routeMap'],
    queryFn: loadDrawing,
    staleTime: LIFETIMES.untilTheAppCloses,
    refetchOnReconnect: true,
  });
  const [from, to] = [origin.location, destination.location];
  // The width is 0 until `onLayout` has run. Drawing then would turn the extent inside out, since
  // `drawRoute` takes a margin off both sides.
  const route =
    data && from && to && width > 0 ? data.drawRoute(from, to, { width, height: HEIGHT }) : undefined;

  // This branch comes after the hooks, which have to run on every render. It also covers a missing
  // location while the drawing code is still loading.
  if (isError || !from || !to) {
    return (
      <Missing>
        <TextBase copyID="CKI_FLIGHTSTATUS_MAP_NOT_AVAILABLE" fontColor="TextSeconday" align="center" />
      </Missing>
    );
  }
  return (
    <Frame
      accessible
      role="img"
      aria-label={translateNow('CKI_FLIGHTSTATUS_MAP', { from: origin.city, to: destination.city })}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {route && <Drawing {...props} route={route} width={width} />}
    </Frame>
  );
}

/** A route that leaves an airport so steeply would run through the code above it. */
const isUpwards = (heading: number): boolean => Math.sin((heading * Math.PI) / 180) < -0.5;

function Drawing(props: RouteMapProps & { route: ReturnType<typeof drawRoute>; width: number }) {
  const { destination, flown, isCancelled, isDark, origin, route, width } = props;
  const { Background, CTAs, Elements, System, Text } = useTheme().colors;
  const { sea, land, landOpacity } = LOOKS[isDark ? 'dark' : 'light'];
  // The heading at each end is the direction in which the line leaves that airport, hence the half
  // turn at the destination. A plane arriving straight down the screen has heading 90, which
  // becomes 270; its sine is -1, so the line comes from above and the code goes below the dot.
  const ends = [
    { code: origin.code, point: route.at(0), heading: route.headingAt(0) },
    { code: destination.code, point: route.at(1), heading: route.headingAt(1) + 180 },
  ];
  const [x, y] = route.at(flown);
  // `fill: 'none'` is needed because an SVG path is otherwise filled with black. The round caps
  // turn the `1 6` dashes into dots: at width 2 each grows to 3 long, with gaps of 4.
  const line = { fill: 'none', strokeLinecap: 'round' } as const;

  // Order is depth here. The fade at the foot covers land and borders but not the route, and the
  // circles hide the line ends. The flown part is skipped at 0, where a round cap could leave a
  // dot. Labels and plane are views laid over the SVG; they can use its coordinates because it
  // starts at the frame's corner and is drawn at the size given to `drawRoute`.
  return (
    <>
      <Svg width={width} height={HEIGHT}>
        <Defs>
          <LinearGradient id="route-map-foot" x1="0" y1="0.75" x2="0" y2="1">
            <Stop offset="0" stopColor={Background.Background0} stopOpacity={0} />
            <Stop offset="1" stopColor={Background.Background0} />
          </LinearGradient>
        </Defs>
        <Rect width={width} height={HEIGHT} fill={sea} />
        <Path d={route.land} fill={land} opacity={landOpacity} />
        <Path
          {...line}
          d={route.borders}
          stroke={Elements.ControlsDefault}
          strokeWidth={0.75}
          opacity={0.5}
        />
        <Rect width={width} height={HEIGHT} fill="url(#route-map-foot)" />
        <Path
          {...line}
          d={route.between(flown, 1)}
          stroke={isCancelled ? Text.TextSeconday : Text.TextPrimary}
          strokeWidth={2}
          strokeDasharray="1 6"
        />
        {flown > 0 && (
          <Path {...line} d={route.between(0, flown)} stroke={Text.TextPrimary} strokeWidth={2.5} />
        )}
        {ends.map(({ point: [cx, cy] }, index) => (
          <Circle
            key={index}
            cx={cx}
            cy={cy}
            r={4.5}
            fill={Background.Background0}
            stroke={Text.TextPrimary}
            strokeWidth={2.5}
          />
        ))}
      </Svg>
      {ends.map(({ code, heading, point }, index) => (
        <Label
          key={index}
          textType="footnote"
          align="center"
          maxFontScaling={1.2}
          style={{
            left: point[0] - LABEL.width / 2,
            top: point[1] + (isUpwards(heading) ? LABEL.below : -LABEL.above),
          }}
        >
          {code}
        </Label>
      ))}
      {!isCancelled && (
        <Plane
          style={{
            left: x - PLANE / 2,
            top: y - PLANE / 2,
            backgroundColor: CTAs.CTAFilled,
            transform: [{ rotate: `${route.headingAt(flown)}deg` }],
          }}
        >
          <CustomIcon name="AirplaneLineProgress" color={System.SystemWhite} />
        </Plane>
      )}
    </>
  );
}

/**
 * The height must equal the one given to `drawRoute`. Labels and plane are positioned against this
 * view and cut off at its edges.
 */
const Frame = styled.View`
  height: ${HEIGHT}px;
  overflow: hidden;
`;

const Missing = styled.View`
  padding: 24px 24px 56px;
`;

/**
 * The fixed width lets `Drawing` centre a code on its dot by moving it left by half of that width.
 */
const Label = styled(TextBase)`
  position: absolute;
  width: ${LABEL.width}px;
`;

/**
 * A disc turned about its centre, so rotation does not move it off the route. The heading counts
 * from east, so the unturned icon has to point right.
 */
const Plane = styled.View`
  position: absolute;
  align-items: center;
  justify-content: center;
  width: ${PLANE}px;
  height: ${PLANE}px;
  border-radius: ${PLANE / 2}px;
`;
