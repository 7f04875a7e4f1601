import { getCmsError } from '@/core/cms/errors/getCmsError';
import type { Copy } from '@/core/copy/translate';
import { translate } from '@/core/copy/translate';
import { readMemberSession } from '@/member/session/memberSession';
import { askForLogin } from '@/member/session/tellLapse';
import { showDialog } from '@/platform/dialog';
import { PayReasons } from './pay';

/** The reasons with which the payment services refuse a purchase for a trip. */
export const ErrorReason = {
  ROLLBACK_FAILED: PayReasons.ROLLBACK_FAILED,
  NO_PRODUCTS_ASSOCIATED: 'NO_PRODUCTS_ASSOCIATED',
  PAYMENT_FAILED: 'PAYMENT_FAILED',
} as const;

/** The payment service's own failures for which the editors have texts. */
// Kept, though nothing uses it yet.
export const CmsErrorsID = {
  PAYMENT_SERVICE_BAD_REQUEST: 'ERR.PC.PAYMENT.SERVICE.BAD_REQUEST',
  PAYMENT_SERVICE_SERVER_ERROR: 'ERR.PC.PAYMENT.SERVICE.SERVER_ERROR',
} as const;

interface AlertOptions {
  customTitle?: Copy;
  customSubtitle?: Copy;
  buttonTitle?: Copy;
  onPress?: () => void;
  /** Opens the choice of cards, which a refusal of the card then offers. */
  onChooseCard?: () => void;
}

/** The bank's own no: another card may do. */
const OF_THE_CARD = [
  'INSUFFICIENT_FUNDS',
  'MAXIMUM_AMOUNT_EXCEEDED',
  'PAYMENT_AUTHORIZATION_FAILURE',
  ErrorReason.PAYMENT_FAILED,
];

/** The reasons of the driver, for which the editors have no texts. */
const OWN_TEXTS: Record<string, AlertOptions> = {
  [PayReasons.OFFLINE]: { customTitle: 'PAY_OFFLINE_TITLE', customSubtitle: 'PAY_OFFLINE_TEXT' },
  [PayReasons.NOT_PAID]: { customTitle: 'PAY_NOT_PAID_TITLE', customSubtitle: 'PAY_NOT_PAID_TEXT' },
  [PayReasons.TOTAL_CHANGED]: {
    customTitle: 'PAY_TOTAL_CHANGED_TITLE',
    customSubtitle: 'PAY_TOTAL_CHANGED_TEXT',
  },
  [PayReasons.EARLIER_CHARGE]: { customTitle: 'PAY_EARLIER_TITLE', customSubtitle: 'PAY_EARLIER_STOPPED' },
  [PayReasons.CHECK_FAILED]: { customSubtitle: 'PAY_NOT_STARTED_TEXT' },
};

/** Tells why a payment failed, in the editors' words for the reason where they have some. */
export async function displayPaymentError(errorId: string, options: AlertOptions = {}): Promise<void> {
  const own = OWN_TEXTS[errorId];
  const { buttonTitle, customSubtitle, customTitle, onChooseCard, onPress } = { ...own, ...options };
  const texts = (own ? undefined : await getCmsError(errorId)) ?? {
    title: translate('GENERAL_ALERT_ERROROCCURRED'),
    subtitle: translate('TH_RP_ERROR_DESC'),
  };
  const button = {
    text: (buttonTitle ? translate(buttonTitle) : texts.buttonTitle) || translate('GENERAL_ALERTS_ACCEPT'),
    onPress,
  };
  const isOfTheCard = OF_THE_CARD.some((reason) => errorId.includes(reason));
  showDialog({
    title: customTitle ? translate(customTitle) : (texts.title ?? ''),
    message: customSubtitle ? translate(customSubtitle) : (texts.subtitle ?? ''),
    buttons:
      isOfTheCard && onChooseCard
        ? [
            { text: translate('GENERAL_CLOSE'), style: 'cancel' },
            { text: translate('PAY_OTHER_CARD'), onPress: onChooseCard },
          ]
        : [button],
  });
}

/** The member's points could not be had: where the login lapsed at the press, nobody has said so yet. */
export const displayNoSession = (): void => {
  if (readMemberSession()) displayPaymentError('');
  else askForLogin('PAY_LOG_IN_TITLE', 'PAY_LOG_IN_TEXT');
};

/** Tells that the card may have been charged; the button leads to the trip. */
export const displayUnknownPayment = (toTrip: () => void): Promise<void> =>
  displayPaymentError('', {
    customTitle: 'PAY_UNKNOWN_TITLE',
    customSubtitle: 'PAY_UNKNOWN_TEXT',
    buttonTitle: 'PAY_SEE_TRIP',
    onPress: toTrip,
  });
