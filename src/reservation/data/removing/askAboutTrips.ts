import type { CopyId } from '@/core/copy/dictionary';
import { translate } from '@/core/copy/translate';
import { isAndroid } from '@/platform/device';
import type { DialogButton } from '@/platform/dialog';
import { showDialog } from '@/platform/dialog';
import { readReservations } from '../reservationCache';
import { removeAllTrips } from './removeTrips';

interface Question {
  title: CopyId;
  message: CopyId;
  /** Goes on once the trips are kept or on their way out. */
  onAnswer: () => unknown;
  isOptional?: boolean;
}

/** Asks whether the trips on the device stay when it changes hands. */
export function askAboutTrips({ isOptional = false, message, onAnswer, title }: Question): void {
  const buttons: DialogButton[] = [
    {
      text: translate('TH_LOGOUT_WARNING_DELETE'),
      style: 'destructive',
      onPress: () => {
        removeAllTrips();
        onAnswer();
      },
    },
    { text: translate('TH_LOGOUT_WARNING_KEEP'), onPress: () => void onAnswer() },
  ];
  if (isOptional) buttons.push({ text: translate('GENERAL_CANCEL'), style: 'cancel' });
  showDialog({
    title: translate(title),
    message: translate(message),
    buttons: isAndroid ? buttons.reverse() : buttons,
    options: { cancelable: isOptional },
  });
}

/** Asks it of a member who finds the trips of another one, who never logged out. */
export const askNextMember = (): Promise<void> =>
  new Promise((resolve) => {
    if (readReservations().length === 0) resolve();
    else
      askAboutTrips({
        title: 'TH_LOGIN_TRIPS_TITLE',
        message: 'TH_LOGIN_TRIPS_DESCRIPTION',
        onAnswer: resolve,
      });
  });
