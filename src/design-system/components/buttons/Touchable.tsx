import type { Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { Pressable, StyleSheet } from 'react-native';
import { PRESSED_OPACITY, TOUCH_SIZE } from '@/design-system/theme/looks';
import { notePress } from '@/platform/reader';

interface TouchableProps extends PressableProps {
  ref?: Ref<View>;
  /** How a press shows; a fade unless told otherwise. */
  pressedStyle?: ViewStyle;
}

/** The base of everything that can be pressed: large enough for a thumb, and it shows the press. */
export function Touchable({ style, pressedStyle = styles.pressed, ...props }: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...props}
      onPress={notePress(props.onPress)}
      style={(state) => {
        const own = typeof style === 'function' ? style(state) : style;
        return [styles.touchable, takesShare(own) && styles.share, own, state.pressed && pressedStyle];
      }}
    />
  );
}

/** Phones would add a least width to the share of a row, and take it from its neighbours. */
const takesShare = (style: StyleProp<ViewStyle>): boolean => StyleSheet.flatten(style)?.flexBasis === 0;

const styles = StyleSheet.create({
  touchable: { minHeight: TOUCH_SIZE, minWidth: TOUCH_SIZE },
  share: { minWidth: 0 },
  pressed: { opacity: PRESSED_OPACITY },
});
