import { localAddress } from './localAddress';

/** The identity provider that gives the app itself a token, and who the app is to it. */
export const identity = {
  tokenUrl: process.env.EXPO_PUBLIC_IDENTITY_URL || `${localAddress('IDENTITY')}as/token`,
  clientId: process.env.EXPO_PUBLIC_IDENTITY_CLIENT_ID ?? '',
  clientSecret: process.env.EXPO_PUBLIC_IDENTITY_CLIENT_SECRET ?? '',
};
