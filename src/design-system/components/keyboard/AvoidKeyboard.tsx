import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import type { AvoidKeyboardProps } from './avoidKeyboardProps';

/** The scroll view of a form: the focused field stays above the keyboard, and a tap on a button reaches it. */
export function AvoidKeyboard({
  children,
  contentContainerStyle,
  extraScrollHeight = 30,
  enableResetScrollToCoords = true,
  onScroll,
}: AvoidKeyboardProps) {
  return (
    <KeyboardAwareScrollView
      bottomOffset={extraScrollHeight}
      disableScrollOnKeyboardHide={!enableResetScrollToCoords}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentContainerStyle}
      onScroll={onScroll}
    >
      {children}
    </KeyboardAwareScrollView>
  );
}
