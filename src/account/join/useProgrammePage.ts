import { BASEURL, ConfigManager } from '@/core/config/urls';
import { useLanguageCode } from '@/core/copy/useLanguageCode';

/** Address of the page that tells what the programme offers. */
export function useProgrammePage(): string {
  const locale = useLanguageCode() === 'en' ? 'en-us' : 'es-mx';
  return `${ConfigManager.getURL(BASEURL.WEB)}${locale}/zenqora-rewards/`;
}
