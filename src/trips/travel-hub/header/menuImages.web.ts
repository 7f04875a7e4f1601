/** The browser's menu is the app's own, and its words say enough. */
export const menuImages: Partial<Record<'share' | 'refresh' | 'silence' | 'hear' | 'remove', string>> = {};
