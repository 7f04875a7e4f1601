import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';

/** Shows a web page over the app, which stays where it is. */
export const inAppBrowser = {
  isAvailable: async (): Promise<boolean> => true,

  /** Rejects when the page could not be shown. */
  async open(url: string, { barColor }: { barColor: string }): Promise<void> {
    await openBrowserAsync(url, {
      dismissButtonStyle: 'cancel',
      enableBarCollapsing: false,
      enableDefaultShareMenuItem: true,
      presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
      readerMode: false,
      showTitle: true,
      toolbarColor: barColor,
      secondaryToolbarColor: barColor,
    });
  },
};
