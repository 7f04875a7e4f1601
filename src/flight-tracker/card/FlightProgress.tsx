/*
 * Draws the way between two airports as one SVG line in two parts that meet at the flight's
 * progress. The caller measures the room and passes it as `containerWidth`; the plane is a
 * separate view laid over the line at the same point. With `showScales` the second part is solid
 * too, and a number sits in the middle.
 */
import Svg, { Circle, Line } from 'react-native-svg';
import styled, { useTheme } from 'styled-components/native';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

interface FlightProgressProps {
  colorPrimary?: string;
  colorSecondary?: string;
  hideAirplane?: boolean;
  totalScales?: number;
  /** One quiet line with the number of stops on it. */
  showScales?: boolean;
  /** From 0 to 1. */
  progress?: number;
  /**
   * In the same units as the drawing. While it is 0, before the first layout, the line has no
   * length.
   */
  containerWidth?: number;
}

/**
 * Radius of the end dots and also the line's height within the drawing, which is twice as high, so
 * dots and line share one centre.
 */
const DOT = 2;
const PLANE = 24;

/** The way from one airport to the other: a line behind the plane, dashes before it. */
export function FlightProgress(props: FlightProgressProps) {
  const {
    containerWidth = 0,
    hideAirplane = false,
    progress = 0,
    showScales = false,
    totalScales = 0,
  } = props;
  const { colors } = useTheme();
  const ahead = props.colorSecondary ?? colors.Elements.BoarderForm;
  // With stops shown or the plane hidden, both parts take the same colour, since no progress is to
  // be read from them.
  const behind = showScales || hideAirplane ? ahead : (props.colorPrimary ?? colors.Text.TextPrimary);
  // At a width of 200 and a progress of 0.25 this is 50: the first part runs from 0 to 50, the
  // second from 50 to 200. The plane's box starts 12 to the left of the frame, so its centre lands
  // on 50 as well.
  const x = containerWidth * progress;
  const line = { y1: DOT, y2: DOT, strokeWidth: 2 };
  // The plane tilts just after the start: at 0.05 it is turned by -10 degrees, at 0 or 0.2 it lies
  // level.
  const isClimbing = progress >= 0.01 && progress <= 0.1;

  return (
    <Frame aria-hidden>
      <Svg width={containerWidth} height={2 * DOT}>
        <Line {...line} x1={0} x2={x} stroke={behind} />
        <Line
          {...line}
          x1={x}
          x2={containerWidth}
          stroke={ahead}
          strokeDasharray={showScales ? undefined : '8 4'}
          opacity={showScales ? 1 : 0.5}
        />
        <Circle cx={DOT} cy={DOT} r={DOT} fill={behind} />
        <Circle cx={containerWidth - DOT} cy={DOT} r={DOT} fill={ahead} />
      </Svg>
      {!hideAirplane && (
        <Plane
          testID="flightProgressPlane"
          style={{ transform: [{ translateX: x }, { rotate: isClimbing ? '-10deg' : '0deg' }] }}
        >
          <CustomIcon name="AirplaneLineProgress" />
        </Plane>
      )}
      {showScales && (
        <Stops>
          <TextBase textType="footnote">{totalScales}</TextBase>
        </Stops>
      )}
    </Frame>
  );
}

const Frame = styled.View`
  justify-content: center;
  height: ${PLANE}px;
`;

/** Has the card's ground, which hides the line beneath it. */
const Plane = styled.View`
  position: absolute;
  left: -${PLANE / 2}px;
  align-items: center;
  justify-content: center;
  width: ${PLANE}px;
  height: ${PLANE}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Stops = styled.View`
  position: absolute;
  align-self: center;
  padding: 2px 5px;
  border-radius: 2px;
  background-color: ${({ theme }) => theme.colors.Background.Background3};
`;
