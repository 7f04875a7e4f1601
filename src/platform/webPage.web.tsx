import { isWebAddress, openAddress } from './links';
import type { WebPageProps } from './webPage';

/** Most pages refuse to be framed: a browser has tabs for them. */
export function openBeside(url: string): boolean {
  openAddress(url);
  return true;
}

/** Only who opens the screen by its own name gets here. */
export const WebPage = ({ url, onLoadEnd }: WebPageProps) =>
  isWebAddress(url) && <iframe title={url} src={url} onLoad={onLoadEnd} style={{ flex: 1, border: 0 }} />;
