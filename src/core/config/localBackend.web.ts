/** In the browser the page and the local back end come from one port. */
export const localBackend = (): string => globalThis.location?.origin ?? 'http://localhost:8080';
