import { openAddress } from './links';

/** Opens a web page beside the app, since most pages refuse to be framed. */
export function openInNewTab(url: string): boolean {
  openAddress(url);
  return true;
}
