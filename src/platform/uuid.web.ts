/** A random version-4 UUID. */
export const createUuid = (): string => crypto.randomUUID();
