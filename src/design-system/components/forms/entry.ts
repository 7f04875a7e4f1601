import type { PressableProps, TextInputProps } from 'react-native';
import { Platform } from 'react-native';

/** What a field tells screen readers and keyboards about itself; the platforms differ in how. */
export interface FieldAccess {
  label: string;
  value: string;
  /** The error in words; empty when there is none. */
  error: string;
  errorId: string;
  /** Opens the picker of a field that cannot be typed in. */
  openPicker?: () => void;
}

/** What the frame of a field tells screen readers: a picker is one button, any other entry speaks for itself. */
export const containerAccess = ({ label, value, error, openPicker }: FieldAccess): PressableProps =>
  openPicker
    ? {
        role: 'button',
        accessibilityLabel: label,
        accessibilityValue: { text: value },
        accessibilityHint: error || undefined,
      }
    : { accessible: false };

export const entryAccess = ({ label, error, openPicker }: FieldAccess): TextInputProps => ({
  accessibilityLabel: label,
  accessibilityHint: error || undefined,
  // An entry that cannot be typed in would swallow the press on the field.
  pointerEvents: openPicker ? 'none' : 'auto',
});

/**
 * Hands on what is typed, cleaned. Android's keyboards put words together as they go and double the letters when
 * the text changes under them, so there the field is cleaned when it is left.
 */
export const typing = (clean: (text: string) => string, write: (text: string) => void): TextInputProps => ({
  onChangeText: (text) => write(Platform.OS === 'android' ? text : clean(text)),
});

const LETTER_WIDTH = 0.56;

/** A placeholder that fits: phones cut a longer one in the middle of a letter. */
export const trimTextWithEllipsis = (text: string, width: number, fontSize: number): string => {
  const room = Math.floor(width / (fontSize * LETTER_WIDTH));
  return width > 0 && text.length > room ? `${text.slice(0, Math.max(room - 1, 1)).trimEnd()}…` : text;
};
