import * as Crypto from 'expo-crypto';

/** A random version-4 UUID. */
export const createUuid = (): string => Crypto.randomUUID();
