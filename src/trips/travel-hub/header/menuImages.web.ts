/** The browser's menu is the app's own, and its words say enough. */
export const menuImages: Record<'share' | 'refresh' | 'remove', string | undefined> = {
  share: undefined,
  refresh: undefined,
  remove: undefined,
};
