import type { PressableProps, ViewStyle } from 'react-native';
import { Pressable, StyleSheet } from 'react-native';
import { PRESSED_OPACITY, TOUCH_SIZE } from '@/design-system/theme/looks';

interface TouchableProps extends PressableProps {
  /** How a press shows; a fade unless told otherwise. */
  pressedStyle?: ViewStyle;
}

/** The base of everything that can be pressed: large enough for a thumb, and it shows the press. */
export function Touchable({ style, pressedStyle = styles.pressed, ...props }: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...props}
      style={(state) => [
        styles.touchable,
        typeof style === 'function' ? style(state) : style,
        state.pressed && pressedStyle,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  touchable: { minHeight: TOUCH_SIZE, minWidth: TOUCH_SIZE },
  pressed: { opacity: PRESSED_OPACITY },
});
