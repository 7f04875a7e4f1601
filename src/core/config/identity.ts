import { localBackend } from './localBackend';
import { LOCAL_IDENTITY_PATH } from './localPaths';

/** The identity provider that gives the app itself a token, and who the app is to it. */
export const identity = {
  tokenUrl: process.env.EXPO_PUBLIC_IDENTITY_URL || `${localBackend()}${LOCAL_IDENTITY_PATH}as/token`,
  clientId: process.env.EXPO_PUBLIC_IDENTITY_CLIENT_ID ?? '',
  clientSecret: process.env.EXPO_PUBLIC_IDENTITY_CLIENT_SECRET ?? '',
};
