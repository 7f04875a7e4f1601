import { translate } from '@/core/copy/translate';
import { showDialog } from '@/platform/dialog';
import type { Products } from './Products';

/** Other flights and another search empty the cart of its seats and extras, so whoever has some is asked first. */
export function askBeforeExtrasGo({ passengers }: Products, goOn: () => void, keep?: () => void): void {
  const hasExtras = passengers.some((passenger) => passenger.hasExtras());
  if (!hasExtras) goOn();
  else
    showDialog({
      title: translate('BKN_GENERAL_ALERT_CHANGE_RESERVATION_TITLE'),
      message: translate('BKN_GENERAL_ALERT_CHANGE_RESERVATION_DESC'),
      buttons: [
        { text: translate('BKN_GENERAL_ALERT_CHANGE_RESERVATION_ACCEPT'), onPress: goOn },
        { text: translate('BKN_GENERAL_ALERT_CHANGE_RESERVATION_KEEP'), style: 'cancel', onPress: keep },
      ],
      options: { cancelable: false },
    });
}
