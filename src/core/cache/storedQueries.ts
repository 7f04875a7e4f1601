/**
 * First elements of the query keys whose answers the device may keep. Keys are written too, so a key with a
 * session pair, a token or a card number never belongs here.
 */
const STORED_QUERIES: ReadonlySet<unknown> = new Set([
  'flightDetail',
  'flightStatus',
  'airports',
  'languageBundles',
  'storefront',
  'brandedfaresConfig',
  'aircraftTypes',
]);

/** Whether an entry of the query cache is written to the device. One whose refresh failed still has its last answer. */
export const shouldDehydrateQuery = (query: {
  queryKey: readonly unknown[];
  state: { data?: unknown };
}): boolean => query.state.data !== undefined && STORED_QUERIES.has(query.queryKey[0]);
