/** The phone's key store. It outlives a restart; the test kit empties it for each test. */
export const items = new Map<string, string>();

export const getItemAsync = async (key: string): Promise<string | null> => items.get(key) ?? null;
export const setItemAsync = async (key: string, value: string): Promise<void> => void items.set(key, value);
export const deleteItemAsync = async (key: string): Promise<void> => void items.delete(key);
