/*
 * Draws a header that opens and closes the content below it, with an optional chevron that turns
 * along. The controller hook holds the open state, which both a press and the `isExpanded` prop
 * can change; that state decides whether the items are rendered and where the chevron turns. Items
 * are unmounted while the row is closed, so state kept inside them is lost.
 */
import type { ReactNode } from 'react';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animated, View } from 'react-native';
import styled from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { MOTION_MS } from '@/design-system/theme/looks';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import CustomIcon from '@/icons/CustomIcon';
import { isWeb } from '@/platform/device';

interface AccordionProps {
  renderHeader?: () => ReactNode;
  renderItems?: () => ReactNode;
  /** Whether the row is open to begin with; a change of this sets it anew. */
  isExpanded?: boolean;
  /**
   * Stops presses only; a change of `isExpanded` still opens or closes the row.
   */
  isDisabled?: boolean;
  /** The chevron at the end of the header. */
  showIcon?: boolean;
  /**
   * Told of a press, not of a change that comes through `isExpanded`.
   */
  onTouchExpand?: () => void;
  onTouchCollapse?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** Of what shows while the row is open. */
  itemsTestID?: string;
}

/** A row that opens at a press on its header. */
export function AccordionAnimated(props: AccordionProps) {
  const { containerStyle, headerStyle, isDisabled = false, renderHeader, renderItems, testID } = props;
  const { chevronStyle, handleOnPressHeader, isExpanded } = useAccordionAnimatedController(props);
  return (
    <Container style={containerStyle} testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <HeaderWrapper
        style={headerStyle}
        disabled={isDisabled}
        aria-expanded={isExpanded}
        onPress={handleOnPressHeader}
      >
        <HeaderContentWrapper>{renderHeader?.()}</HeaderContentWrapper>
        {props.showIcon && (
          <Animated.View style={chevronStyle}>
            <CustomIcon name="SystemControlsChevrondown32" />
          </Animated.View>
        )}
      </HeaderWrapper>
      {isExpanded && <View testID={props.itemsTestID}>{renderItems?.()}</View>}
    </Container>
  );
}

function useAccordionAnimatedController({
  isExpanded: wanted = false,
  onTouchCollapse,
  onTouchExpand,
}: AccordionProps) {
  const [state, setState] = useState({ wanted, isExpanded: wanted });
  // Setting state during render is allowed here because the comparison ends it after one pass. A
  // row opened by a press stays open while the parent keeps passing false; only when the passed
  // value changes does it override the press.
  if (state.wanted !== wanted) setState({ wanted, isExpanded: wanted });
  const { isExpanded } = state;

  const isStill = useReducedMotion();
  // Starts at the end position, so a row that is open from the beginning shows no turn.
  const [turn] = useState(() => new Animated.Value(isExpanded ? 1 : 0));
  useEffect(() => {
    const motion = Animated.timing(turn, {
      toValue: isExpanded ? 1 : 0,
      duration: isStill ? 0 : MOTION_MS,
      useNativeDriver: !isWeb,
    });
    motion.start();
    // Stops a turn that is still running when the row is pressed again; the next one goes on from
    // the angle reached.
    return () => motion.stop();
  }, [isExpanded, isStill, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  return {
    chevronStyle: { flexShrink: 0, alignSelf: 'center', transform: [{ rotate }] } as const,
    handleOnPressHeader: (): void => {
      // `isExpanded` is still the state before the press here, so an open row reports a collapse.
      (isExpanded ? onTouchCollapse : onTouchExpand)?.();
      // Keeps `wanted` as it is, otherwise the comparison during render would undo the press.
      setState({ wanted, isExpanded: !isExpanded });
    },
    isExpanded,
  };
}

const Container = styled.View`
  overflow: hidden;
`;

const HeaderWrapper = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

const HeaderContentWrapper = styled.View`
  flex: 1 1 auto;
`;
