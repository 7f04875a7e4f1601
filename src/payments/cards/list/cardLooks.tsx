import type { Copy } from '@/core/copy/translate';
import { Badge } from '@/design-system/components/badges/Badge';
import CustomIcon from '@/icons/CustomIcon';

/** The icon of each type of saved card. */
export const cardProps: Readonly<Record<string, string>> = {
  AMEX: 'PaymentAMEX',
  APPLE: 'PaymentApplePay',
  MASTER: 'PaymentMastercard',
  PAYPAL: 'PaymentPaypal',
  UATP: 'UATPCard',
  VISA: 'PaymentVisa',
};

export const hasCardIcon = (cardType = ''): boolean => Object.hasOwn(cardProps, cardType);

/** The mark of a card's brand; nothing for a brand without one. */
export const CardIcon = ({ cardType = '' }: { cardType?: string }) =>
  hasCardIcon(cardType) ? <CustomIcon name={cardProps[cardType] ?? ''} /> : null;

const BRANDS: Readonly<Record<string, string>> = { MASTER: 'Mastercard', VISA: 'Visa' };

/** "Visa ••• 1111" */
export const getCardMasked = (cardType = '', number = ''): string =>
  cardType === 'APPLE' ? 'Apple Pay' : `${BRANDS[cardType] ?? cardType} ••• ${number.slice(-4)}`;

export const badgeProps = {
  // Red letters can't be read on the grey of the others.
  EXPIRED: { copyID: 'ZQR_WALLET_EXPIRED', fontColor: 'TextCanceled', withBorder: true },
  INSTALLMENTS: {
    backgroundColor: 'BackgroundToast',
    copyID: 'TH_REVIEW_AND_PAY_SELECT_PAYMENT_METHOD_INSTALLMENTS_BADGE',
    fontColor: 'TextPrimary',
  },
  INTEREST_FREE: {
    backgroundColor: 'BackgroundSuccess',
    copyID: 'TH_REVIEW_AND_PAY_SELECT_PAYMENT_METHOD_INTEREST_FREE_BADGE',
    fontColor: 'TextSuccess',
  },
} as const;

export const QuietBadge = ({ copyID }: { copyID: Copy }) => (
  <Badge {...badgeProps.INSTALLMENTS} copyID={copyID} />
);
