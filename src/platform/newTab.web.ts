import { openAddress } from './links';

/** Most pages refuse to be framed, so a browser shows them beside the app. */
export function openInNewTab(url: string): boolean {
  openAddress(url);
  return true;
}
