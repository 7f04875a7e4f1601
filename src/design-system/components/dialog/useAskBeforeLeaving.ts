import { usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { translate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { showDialog } from '@/platform/dialog';

/**
 * Back in the header, on the phone and in the browser, or another form in place of this one. A booking that ends takes
 * its screens along unasked.
 */
const WAYS_BACK = ['GO_BACK', 'POP', 'REPLACE', 'RESET'];

/**
 * Going back asks about what is unsaved, and waits during a save. An iPhone then holds the screen at a pull, which would
 * else have taken it away before anybody could ask. The returned function leaves after a save, unasked.
 */
export function useAskBeforeLeaving(
  hasUnsavedChanges: boolean,
  isSaving: boolean,
): (goBack?: () => void) => void {
  const navigation = useNavigation();
  const isSaved = useRef(false);

  usePreventRemove(hasUnsavedChanges || isSaving, ({ data: { action } }) => {
    const leave = (): void => navigation.dispatch(action);
    if (isSaved.current || !WAYS_BACK.includes(action.type)) return leave();
    if (isSaving) return;
    showDialog({
      title: translate('BKN_MANAGE_BAGGAGE_UNSAVED_TITLE'),
      message: translate('BKN_MANAGE_BAGGAGE_UNSAVED_DESC'),
      buttons: [
        { text: translate('GENERAL_ALERT_LEAVE_WITHOUT_SAVING'), style: 'destructive', onPress: leave },
        { text: translate('GENERAL_CANCEL_BUTTON_CANCEL'), style: 'cancel' },
      ],
    });
  });

  return (goBack) => {
    if (isSaved.current || !navigation.isFocused()) return;
    isSaved.current = true;
    if (goBack) goBack();
    else navigation.goBack();
  };
}
