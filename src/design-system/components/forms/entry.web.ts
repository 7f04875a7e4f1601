import type { FieldAccess } from './entry';

const styles = {
  // The border of the field shows the focus.
  entry: { outlineStyle: 'none', textOverflow: 'ellipsis' },
  picker: { cursor: 'pointer' },
} as const;

/** Keeps the keyboard off the frame of a field: it reaches the text entry in it. */
export const containerAccess = (_access: FieldAccess): object => ({
  tabIndex: -1,
  // A press on a button in the field must not take the focus from the entry: that would count as leaving it.
  onMouseDown: (event: MouseEvent) => {
    if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
  },
});

export const entryAccess = ({ label, error, errorId, openPicker }: FieldAccess): object => ({
  'aria-label': label,
  'aria-invalid': error !== '',
  'aria-describedby': error ? errorId : undefined,
  'aria-haspopup': openPicker ? 'dialog' : undefined,
  // Enter leaves the keyboard in the field, where a refusal finds it again.
  blurOnSubmit: false,
  onKeyPress: (event: { nativeEvent: { key: string }; preventDefault: () => void }) => {
    if (!openPicker || ![' ', 'Enter'].includes(event.nativeEvent.key)) return;
    event.preventDefault();
    openPicker();
  },
  style: openPicker ? [styles.entry, styles.picker] : styles.entry,
});

interface TypingEvent {
  target: HTMLInputElement;
  nativeEvent: { isComposing?: boolean };
}

/** Hands on what is typed, cleaned, except while the keyboard is still putting a word together. */
export const useTyping = (
  clean: (text: string) => string,
  write: (text: string) => void,
  value: string,
): object => ({
  value,
  onChange: ({ target, nativeEvent }: TypingEvent) => {
    const typed = target.value;
    const cleaned = nativeEvent.isComposing ? typed : clean(typed);
    if (cleaned !== typed) {
      const before = target.selectionStart;
      target.value = cleaned;
      // Without this the cursor would jump to the end.
      if (before !== null) {
        const cursor = clean(typed.slice(0, before)).length;
        target.setSelectionRange(cursor, cursor);
      }
    }
    write(cleaned);
  },
});

/** In shares of the text's size; what is wider all the same ends in dots. */
export const widthOf = (text: string): number => text.length * 0.62;

/** Browsers end a long placeholder in dots by themselves, as the entry's style asks. */
export const trimTextWithEllipsis = (text: string): string => text;
