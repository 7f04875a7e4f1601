import { webPage } from '@/core/config/webPages';
import { useLanguageCode } from '@/core/copy/useLanguageCode';

/** Address of the page that tells what the programme offers. */
export const useProgrammePage = (): string => webPage('programme', useLanguageCode());
