import Constants from 'expo-constants';

const PORT = 8080;

/** Where the local back end of this working copy answers a phone: on the machine that serves the bundle. */
export function localBackend(): string {
  const host = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';
  return `http://${host}:${PORT}`;
}
