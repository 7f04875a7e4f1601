import { isProduction } from '@/core/config/environment';

/** The credentials with which this build reads its feature flags. */
export const abTastyGetSdkKey = (): { apiKey: string; env: 'prod' | 'dev'; id: string } =>
  isProduction()
    ? {
        apiKey: process.env.EXPO_PUBLIC_FLAGS_API_KEY_PROD ?? '',
        env: 'prod',
        id: process.env.EXPO_PUBLIC_FLAGS_ENVIRONMENT_ID_PROD ?? '',
      }
    : {
        apiKey: process.env.EXPO_PUBLIC_FLAGS_API_KEY_DEV ?? '',
        env: 'dev',
        id: process.env.EXPO_PUBLIC_FLAGS_ENVIRONMENT_ID_DEV ?? '',
      };
