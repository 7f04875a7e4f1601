import type * as Phone from './screenCapture';

const nothing = (): void => undefined;

/** Does nothing: a page has no say in screenshots. */
export const screenCapture: typeof Phone.screenCapture = {
  setBlocked: nothing,
  setSecureView: nothing,
  onScreenshot: () => ({ remove: nothing }),
};
