/** A phone without a sensor, until a test says otherwise. */
export const AuthenticationType = { FINGERPRINT: 1, FACIAL_RECOGNITION: 2 };

export const hasHardwareAsync = jest.fn(async () => false);
export const isEnrolledAsync = jest.fn(async () => false);
export const supportedAuthenticationTypesAsync = jest.fn(async () => []);
export const authenticateAsync = jest.fn(async () => ({ success: false, error: 'not_available' }));
