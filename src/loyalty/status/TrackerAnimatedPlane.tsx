import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import {
  scaleTrackerAnimationBase,
  scaleTrackerAnimationMultiplier,
} from '@/design-system/theme/animationScale';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { AirplaneTakeoffIcon, CircleLineIcon } from '@/icons/standalone/IconComponents';

interface TrackerAnimatedPlaneProps {
  color?: string;
  percentage?: number;
  testID?: string;
}

const STEP_MS = 40;

/** A half circle that fills up to the percentage while an aeroplane flies along it. It never goes back. */
export function TrackerAnimatedPlane({ color = '#fff', percentage = 0, testID }: TrackerAnimatedPlaneProps) {
  const isStill = useReducedMotion();
  const [reached, setFilled] = useState(0);
  const isMoving = !isStill && reached < percentage;

  useEffect(() => {
    if (!isMoving) return;
    const step = setTimeout(() => setFilled(reached + 1), STEP_MS);
    return () => clearTimeout(step);
  }, [isMoving, reached]);

  const filled = isStill ? percentage : reached;
  return (
    <Arc testID={testID} aria-hidden>
      <CircleLineIcon color={color} filled={filled} />
      <Flight>
        <ZQRegardsAnimatedProgress color={color} filled={filled} />
      </Flight>
    </Arc>
  );
}

/** Half the size of the aeroplane, which does not grow with the screen. */
const HALF_PLANE = 18;

/** Radians in a hundredth of a half turn. */
const ANGLE = 0.03141;

/** Where the aeroplane is, as distances from the middle of the arc's base. */
export function getPlanePosition(filled: number) {
  const angle = ANGLE * filled;
  const own = scaleTrackerAnimationBase(HALF_PLANE);
  return {
    right: scaleTrackerAnimationMultiplier(109 * Math.cos(angle) - own),
    bottom: scaleTrackerAnimationMultiplier(103 * Math.sin(angle) - own),
  };
}

function ZQRegardsAnimatedProgress({ color, filled }: { color: string; filled: number }) {
  return (
    <Middle>
      <Plane style={getPlanePosition(filled)}>
        <AirplaneTakeoffIcon isAnimated color={color} percentage={filled} />
      </Plane>
    </Middle>
  );
}

const Arc = styled.View`
  align-items: center;
  height: ${scaleTrackerAnimationMultiplier(120)}px;
  margin-top: 15px;
`;

const Flight = styled.View`
  position: absolute;
  top: -12px;
`;

const Middle = styled.View`
  width: 0;
  height: ${scaleTrackerAnimationMultiplier(114)}px;
`;

const Plane = styled.View`
  position: absolute;
`;
