import type { Biometrics } from './biometricsPort';

/** None: a browser keeps no password for a fingerprint to replay. */
export const biometrics: Biometrics | null = null;
