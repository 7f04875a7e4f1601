/** Whether the browser is that of a device that keeps its passes in Google's wallet, not in Apple's. */
export const usesGoogleWallet = /\bAndroid\b/.test(navigator.userAgent);

type AddPass = (pass: Uint8Array<ArrayBuffer>) => Promise<unknown>;

/** A browser hands the pass over as a file; a phone's browser then offers to add it. */
export const addPassToWallet: AddPass = async (pass) => {
  const address = URL.createObjectURL(new Blob([pass], { type: 'application/vnd.apple.pkpass' }));
  const link = document.createElement('a');
  link.href = address;
  link.download = 'zenqora.pkpass';
  link.click();
  URL.revokeObjectURL(address);
  return true;
};

/** Does nothing: the browser needs no other way. */
export const installWallet = (_next: AddPass): void => undefined;
