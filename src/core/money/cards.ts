/** What the payment service's card codes are called. */
export const TypeCard: Readonly<Record<string, string>> = {
  AX: 'Amex Card',
  IK: 'Master Card',
  BE: 'Visa Card',
};

/** "Visa Card ***1111" */
// Kept, though nothing uses it yet.
export const formatPaymentData = (cardCode: string, cardNumber: string): string =>
  `${TypeCard[cardCode] ?? ''} ***${cardNumber.slice(-4)}`;

const WITHOUT_INSTALLMENTS = ['AFR', 'OCE'];

/** The regions in which installments are offered: all but two. */
export const validRegionsForInstallments = (option?: { subRegionFinal?: string | null } | null): boolean =>
  !WITHOUT_INSTALLMENTS.includes(option?.subRegionFinal ?? '');
