import { usePreventRemove } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { useWatch } from 'react-hook-form';
import { translate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { showDialog } from '@/platform/dialog';

/**
 * Back in the header, on the phone and in the browser, a press on the tab that is open, or another form in place of this
 * one. A booking that ends takes its screens along unasked.
 */
const WAYS_BACK = ['GO_BACK', 'POP', 'POP_TO_TOP', 'REPLACE', 'RESET'];

/** Runs what it returns to, or else leaves the screen as it is. */
type Question = (leave: () => void) => void;

const askAboutChanges: Question = (leave) =>
  showDialog({
    title: translate('BKN_MANAGE_BAGGAGE_UNSAVED_TITLE'),
    message: translate('BKN_MANAGE_BAGGAGE_UNSAVED_DESC'),
    buttons: [
      { text: translate('GENERAL_ALERT_LEAVE_WITHOUT_SAVING'), style: 'destructive', onPress: leave },
      { text: translate('GENERAL_CANCEL_BUTTON_CANCEL'), style: 'cancel' },
    ],
  });

/**
 * Going back asks about what is unsaved, and waits during a save. An iPhone then holds the screen at a pull, which would
 * else have taken it away before anybody could ask. The returned function leaves after a save, unasked.
 */
export function useAskBeforeLeaving(
  hasUnsavedChanges: boolean,
  isSaving = false,
  ask = askAboutChanges,
): (goBack?: () => unknown) => unknown {
  const navigation = useNavigation();
  const isSaved = useRef(false);

  usePreventRemove(hasUnsavedChanges || isSaving, ({ data: { action } }) => {
    const leave = (): void => navigation.dispatch(action);
    // A screen above this one that closes both has ended the flow. A press on the tab comes from no screen.
    const isEnd = action.source !== undefined && !navigation.isFocused();
    // A link, or a notification that was tapped, comes from no screen either.
    const isLink = action.source === undefined && action.type === 'NAVIGATE';
    if (isSaved.current || isEnd || !(isLink || WAYS_BACK.includes(action.type))) return leave();
    if (!isSaving) ask(leave);
  });

  return (goBack) => {
    if (isSaved.current || !navigation.isFocused()) return undefined;
    isSaved.current = true;
    return goBack ? goBack() : navigation.goBack();
  };
}

/** Whether some field holds something else than at the start; an empty one may be missing. */
export const hasOtherValues = (values: object, start: object): boolean =>
  Object.entries(start).some(([field, held]) => ((values as FieldValues)[field] ?? '') !== (held ?? ''));

/** Whether something was typed into the form, for `useAskBeforeLeaving`. Call it right after `useForm`. */
export function useIsTyped<Values extends FieldValues>({
  control,
  getValues,
}: Pick<UseFormReturn<Values>, 'control' | 'getValues'>): boolean {
  const [start] = useState(() => getValues());
  return useWatch({ control, compute: (values: Values) => hasOtherValues(values, start) });
}
