/*
 * Draws a bar that fills up to a given percentage, with a mark for each goal. The marks are spread
 * by their position in the list, not by their amount, so the percentage has to be worked out on
 * that same scale. The balance itself only decides which marks count as reached, and the fill
 * moves separately as an animation. The amounts also serve as keys and must differ.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { formatNumber } from '../redeem/vocabulary';

interface GoalsBarProps {
  /** The amounts on the bar, at equal distances, the last at its end. */
  goals: readonly number[];
  /**
   * A goal equal to the balance counts as reached.
   */
  balance: number;
  /** How much of the bar the balance fills. */
  percentage: number;
}

const FILL_MS = 500;

/** How far the balance has come among the amounts that buy something. */
export function RewardsGoalsBar({ balance, goals, percentage }: GoalsBarProps) {
  const { newColorTier } = useProfileTrackerViewModel();
  const width = useFill(percentage);
  return (
    <Room>
      <ProgressBarBackground>
        <ProgressBar style={{ width, backgroundColor: newColorTier }} />
        {goals.map((goal, index) => (
          <Goal key={goal} style={{ left: `${((index + 1) / goals.length) * 100}%` }}>
            <GoalMarker style={balance >= goal && { backgroundColor: newColorTier }} />
            <TextBase
              textType={balance >= goal ? 'caption2' : 'caption1'}
              fontColor={balance >= goal ? 'TextPrimary' : 'TextSeconday'}
              hasEqualFigures
              maxFontScaling={1.2}
              numberOfLines={1}
            >
              {formatNumber(goal)}
            </TextBase>
          </Goal>
        ))}
      </ProgressBarBackground>
    </Room>
  );
}

function useFill(percentage: number) {
  const isStill = useReducedMotion();
  // Kept in state so that one value lasts over all renders: a new percentage moves the fill on
  // from where it stands instead of from 0.
  const [fill] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // With reduced motion the fill goes to its end without a visible movement.
    const duration = isStill ? 0 : FILL_MS;
    // The native driver can't animate width, so this runs in JavaScript.
    const motion = Animated.timing(fill, { toValue: percentage, duration, useNativeDriver: false });
    motion.start();
    // Stops the old motion before one to a new percentage starts, and when the bar is removed.
    return () => motion.stop();
  }, [fill, isStill, percentage]);
  // Turns the number into a width, 40 into "40%". The range is not clamped, so the percentage is
  // expected to lie between 0 and 100.
  return fill.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
}

const MARKER = 16;

/**
 * The goals are positioned absolutely and add no height, so it is fixed here. The last goal
 * reaches 32 pixels past the end of the bar, and the right padding takes in 24 of them.
 */
const Room = styled.View`
  height: 48px;
  padding-top: 16px;
  padding-right: 24px;
`;

const ProgressBarBackground = styled.View`
  height: 4px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const ProgressBar = styled(Animated.View)`
  height: 100%;
  border-radius: 16px;
`;

/**
 * The top is (4 - 16) / 2 = -6, which centres the marker on the bar's line. The margin is half the
 * width, which centres the goal on its percentage.
 */
const Goal = styled.View`
  position: absolute;
  top: ${(4 - MARKER) / 2}px;
  align-items: center;
  gap: 2px;
  width: 64px;
  margin-left: -32px;
`;

const GoalMarker = styled.View`
  width: ${MARKER}px;
  height: ${MARKER}px;
  border: 3px solid ${({ theme }) => theme.colors.Background.Background1};
  border-radius: ${MARKER}px;
  background-color: ${({ theme }) => theme.colors.Elements.ControlsDefault};
`;
