import { copyText } from './clipboard';
import type { Shared, ShareOutcome } from './share';

/** Opens the share sheet of the device where its browser has one. */
export async function openShareSheet({ text, uri }: Shared): Promise<ShareOutcome> {
  const content = { text, url: uri };
  if ('canShare' in navigator && navigator.canShare(content)) {
    try {
      await navigator.share(content);
      return 'opened';
    } catch (error) {
      // The traveller closed the sheet.
      if (error instanceof DOMException && error.name === 'AbortError') return 'opened';
    }
  }
  return (await copyText(text)) ? 'copied' : 'failed';
}
