/**
 * Error text and title for a page that is opened.
 */
export const tierBenefitsEn = {
  ZQR_WRAPPER_ERROR: 'We couldn’t open this page. Please try again later.',
  ZQR_WRAPPER_TITLE_ZENQORA_GRAL: 'Zenqora',
} as const;
