import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

/** Fills its screen down to the phone's keyboard, for a list that is searched. A form has `AvoidKeyboard`. */
export const AboveKeyboard = ({ children }: PropsWithChildren) => (
  <KeyboardAvoidingView behavior="padding" automaticOffset style={styles.fill}>
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
