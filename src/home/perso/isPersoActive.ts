import type { Storefront } from '@/core/cms/storefront/useStorefront';
import { inLanguage } from '@/core/copy/languages';

/** Whether the airline makes offers to single members, which it switches for each language. */
export const isPersoActive = ({
  isPersoENactive,
  isPersoESactive,
  languageCode,
}: Pick<Storefront, 'isPersoENactive' | 'isPersoESactive' | 'languageCode'>): boolean =>
  inLanguage(languageCode, { en: isPersoENactive, es: isPersoESactive });
