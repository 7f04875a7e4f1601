import { isWebAddress } from './links';
import type { WebPageProps } from './webPage';

/** Pages open in a tab (`newTab.web.ts`); only who opens the screen by its own name gets here. */
export const WebPage = ({ url, onLoadEnd }: WebPageProps) =>
  isWebAddress(url) && <iframe title={url} src={url} onLoad={onLoadEnd} style={{ flex: 1, border: 0 }} />;
