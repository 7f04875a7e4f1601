import { copyText } from './clipboard';

export interface Shared {
  text: string;
  /** A file that goes with the text. */
  uri?: string;
}

/** What became of it. A device that can't share copies the text instead, which the traveller has to be told. */
export type ShareOutcome = 'opened' | 'copied';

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
  await copyText(text);
  return 'copied';
}
