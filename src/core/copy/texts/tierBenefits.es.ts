/*
 * Spanish counterpart; the title is a name and stays the same.
 */
import type { tierBenefitsEn } from './tierBenefits.en';

export const tierBenefitsEs: Record<keyof typeof tierBenefitsEn, string> = {
  ZQR_WRAPPER_ERROR: 'No pudimos abrir esta página. Inténtalo más tarde.',
  ZQR_WRAPPER_TITLE_ZENQORA_GRAL: 'Zenqora',
};
