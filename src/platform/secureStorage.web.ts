/** A browser has no key store: a login is not kept beyond the page. */
export const secureStorage = {
  isAvailable: false,
  getItem: async (_key: string): Promise<string | null> => null,
  setItem: async (_key: string, _value: string): Promise<void> => undefined,
  removeItem: async (_key: string): Promise<void> => undefined,
};
