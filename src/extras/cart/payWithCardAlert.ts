import { showGenericAlert } from '@/core/alerts/alerts';
import { translate } from '@/core/copy/translate';

/** Says that the points don't cover a choice. Its one button leads on to paying by card. */
export const payWithCardAlert = ({ onPress }: { onPress?: () => void } = {}): void =>
  showGenericAlert({
    title: 'TH_PAY_NOT_ENOUGH_POINTS_TITLE',
    description: 'TH_PAY_NOT_ENOUGH_POINTS_DESCRIPTION',
    confirmText: translate('TH_PAY_NOT_ENOUGH_POINTS_BUTTON'),
    confirmAction: onPress,
    hasSessionId: false,
  });
