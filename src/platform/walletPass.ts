type AddPass = (pass: Uint8Array<ArrayBuffer>) => Promise<unknown>;

let addPass: AddPass = () => Promise.reject(new Error('This build cannot reach the wallet'));

/** Opens the phone's sheet for adding a pass; resolves to what the traveller did there. */
export const addPassToWallet: AddPass = (pass) => addPass(pass);

/** Puts the phone's wallet in place; a build for a store brings its own. */
export const installWallet = (next: AddPass): void => {
  addPass = next;
};
