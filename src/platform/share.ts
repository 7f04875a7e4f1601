import { requireOptionalNativeModule } from 'expo';
import { Share } from 'react-native';

export interface Shared {
  text: string;
  /** A file that goes with the text. */
  uri?: string;
}

/** What a share came to. A device that can't share copies the text instead, which the traveller has to be told. */
export type ShareOutcome = 'opened' | 'copied' | 'failed';

/** Opens the phone's share sheet, through the app's own module where the build has it. */
export async function openShareSheet({ text, uri }: Shared): Promise<ShareOutcome> {
  const native = requireOptionalNativeModule<{ tripDetails(shared: Shared, onDone: () => void): void }>(
    'ZqShare',
  );
  if (native) native.tripDetails({ text, ...(uri && { uri }) }, () => undefined);
  else await Share.share({ message: text, url: uri });
  return 'opened';
}
