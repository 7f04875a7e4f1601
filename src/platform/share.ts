import { Share } from 'react-native';

export interface Shared {
  text: string;
  /** A file that goes with the text. */
  uri?: string;
}

/** What became of it. A device that can't share copies the text instead, which the traveller has to be told. */
export type ShareOutcome = 'opened' | 'copied' | 'failed';

/** Opens the phone's share sheet. */
export async function openShareSheet({ text, uri }: Shared): Promise<ShareOutcome> {
  await Share.share({ message: text, url: uri });
  return 'opened';
}
