import { useRef } from 'react';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import type { AvoidKeyboardProps } from './avoidKeyboardProps';
import { ShowField } from './fieldInSight';

/** The scroll view of a form: the focused field stays above the keyboard, and a tap on a button reaches it. */
export function AvoidKeyboard({
  children,
  contentContainerStyle,
  extraScrollHeight = 30,
  enableResetScrollToCoords = true,
  onScroll,
}: AvoidKeyboardProps) {
  const form = useRef<KeyboardAwareScrollViewRef>(null);
  return (
    <KeyboardAwareScrollView
      ref={form}
      bottomOffset={extraScrollHeight}
      disableScrollOnKeyboardHide={!enableResetScrollToCoords}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentContainerStyle}
      onScroll={onScroll}
    >
      <ShowField value={() => form.current?.assureFocusedInputVisible()}>{children}</ShowField>
    </KeyboardAwareScrollView>
  );
}
