import { openAddress } from './links';

/** In a browser, a page opens beside the app. */
export const inAppBrowser = {
  isAvailable: async (): Promise<boolean> => true,

  async open(url: string, _look: { barColor: string }): Promise<void> {
    if (!(await openAddress(url))) throw new Error('The page was not opened');
  },
};
