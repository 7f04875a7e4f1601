/** In the browser the page and the local back end come from one port. */
export function localBackend(): string {
  const setting = process.env.EXPO_PUBLIC_BACKEND;
  if (setting) return setting.endsWith('/') ? setting : `${setting}/`;
  return `${globalThis.location?.origin ?? 'http://localhost:8080'}/`;
}
