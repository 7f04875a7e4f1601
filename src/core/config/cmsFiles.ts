import { joinUrl } from '../requests/http';
import { isPreProduction, isProduction } from './environment';
import { BASEURL, ConfigManager } from './urls';

/** Base address of the CMS's files; before pre-production they lie beside "/cms/" and not below it. */
export function getCMSUrl(): string {
  const base = ConfigManager.getURL(BASEURL.CMS_URL);
  return isProduction() || isPreProduction() ? base : base.replace('/cms/', '/');
}

/** Address of a file by the path that the CMS gives for it; empty for an empty path. */
export const toCMSFileUrl = (path: string | undefined): string =>
  path ? joinUrl(getCMSUrl(), path.replace('/cms/', '')) : '';
