import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { isAndroid } from './device';

/** Whether the device keeps its passes in Google's wallet, not in Apple's. */
export const usesGoogleWallet = isAndroid;

type AddPass = (pass: Uint8Array<ArrayBuffer>) => Promise<unknown>;

/** The system's sheet offers the wallet for a file of this kind, and does not tell what was chosen. */
let addPass: AddPass = async (pass) => {
  const file = new File(Paths.cache, 'zenqora.pkpass');
  file.create({ overwrite: true });
  file.write(pass);
  await shareAsync(file.uri, { mimeType: 'application/vnd.apple.pkpass', UTI: 'com.apple.pkpass' });
  return true;
};

/** Opens the phone's sheet for adding a pass. */
export const addPassToWallet: AddPass = (pass) => addPass(pass);

/** For a build that brings the wallet's own sheet. */
// Kept, though nothing uses it yet.
export const installWallet = (next: AddPass): void => {
  addPass = next;
};
