import type { View } from 'react-native';
import type { PassShare } from './passShare';
import type { ShareOutcome } from './share';
import { openShareSheet } from './share';

/** A browser makes no pictures: it shares the text, and with it the address of a wallet pass. */
export const sharePass = (request: PassShare, _view?: View | null): Promise<ShareOutcome> =>
  openShareSheet({ text: request.source === 'wallet' ? `${request.text}\n${request.uri}` : request.text });
