import { useState } from 'react';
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
    : { accessible: false, focusable: false, importantForAccessibility: 'no' };

export const entryAccess = ({ label, error, openPicker }: FieldAccess): TextInputProps => ({
  accessibilityLabel: label,
  accessibilityHint: error || undefined,
  // An entry that cannot be typed in would swallow the press on the field.
  pointerEvents: openPicker ? 'none' : 'auto',
  // Android would read it after its frame. There React Native's entry heeds no `importantForAccessibility`.
  'aria-hidden': Platform.OS === 'android' && openPicker !== undefined,
});

/**
 * Shows what is stored and hands on what is typed, cleaned. Android's keyboards put words together as they go and double
 * the letters when the text changes under them, so there the field shows it as it was typed until it is left.
 */
export function useTyping(
  clean: (text: string) => string,
  write: (text: string) => void,
  value: string,
): TextInputProps {
  const [typed, setTyped] = useState('');
  const isAsTyped = Platform.OS === 'android' && typed !== '' && clean(typed) === value;
  return {
    value: isAsTyped ? typed : value,
    onChangeText: (text) => {
      setTyped(text);
      write(clean(text));
    },
    onEndEditing: () => setTyped(''),
  };
}

/** How wide the letters of our typeface are at most, in shares of the text's size; one that is not here is a figure. */
const LETTER_WIDTHS: [letters: string, width: number][] = [
  [' ', 0.18],
  ['Iijlí', 0.26],
  [".,:'’!|()", 0.3],
  ['1Jfrt', 0.39],
  ['-/?¿LTsvxz', 0.53],
  ['FZahknuyáñú', 0.58],
  ['EXYceé', 0.62],
  ['AKPRSVbdgopqó', 0.68],
  ['0BCDHNU', 0.78],
  ['GMw', 0.84],
  ['@OQWm', 0.98],
];

const letterWidth = (letter: string): number =>
  LETTER_WIDTHS.find(([letters]) => letters.includes(letter))?.[1] ?? 0.63;

/** In shares of the text's size. */
export const widthOf = (text: string): number =>
  [...text].reduce((width, letter) => width + letterWidth(letter), 0);

/** A placeholder that fits: phones cut a longer one in the middle of a letter. */
export const trimTextWithEllipsis = (text: string, width: number, fontSize: number): string => {
  const room = width / fontSize;
  if (width <= 0 || widthOf(text) <= room) return text;
  let end = text.length - 1;
  while (end > 1 && widthOf(`${text.slice(0, end)}…`) > room) end -= 1;
  return `${text.slice(0, end).trimEnd()}…`;
};
