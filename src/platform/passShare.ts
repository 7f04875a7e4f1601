import { requireOptionalNativeModule } from 'expo';
import { shareAsync } from 'expo-sharing';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { ShareOutcome } from './share';
import { openShareSheet } from './share';

export type PassShare =
  /** `base64` is a web page, of which the module makes a picture. */
  | {
      source: 'htmlImage';
      text: string;
      base64: string;
      htmlToImageConfig: { width: number; height: number; scale: number };
    }
  | { source: 'wallet'; text: string; uri: string };

/** The app's own native module for sharing. */
interface ZqShare {
  boardingPass(request: PassShare, onDone: () => void): void;
}

/** Hands a boarding pass to the share sheet. A build without the module shares a picture of `view` instead of the page. */
export async function sharePass(request: PassShare, view?: View | null): Promise<ShareOutcome> {
  const native = requireOptionalNativeModule<ZqShare>('ZqShare');
  if (native) native.boardingPass(request, () => undefined);
  else if (request.source === 'wallet') {
    // Android's sheet takes nothing but the text.
    return openShareSheet({ text: `${request.text}\n${request.uri}` });
  } else if (view) {
    const picture = await captureRef(view, { format: 'png' });
    await shareAsync(picture, { mimeType: 'image/png', UTI: 'public.png', dialogTitle: request.text });
  } else return 'failed';
  return 'opened';
}
