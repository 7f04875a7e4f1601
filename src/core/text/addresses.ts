/** The host of an address as a traveller would say it, without "www.". */
export const getDomainFromURL = (url?: string | null): string =>
  ((url ?? '').replace(/^(\w+:)?\/\//, '').split('/')[0] ?? '').replace('www.', '');

/** The parameters of the query part of an address. */
export const queryStringToObject = (query?: string | null): Record<string, string> =>
  Object.fromEntries(new URLSearchParams(query ?? ''));
