const isMissing = ({ state }: { state: { data: unknown } }): boolean => state.data === undefined;

/** What could not be had is asked for again once the connection, or the traveller, is back. */
export const untilItArrives = { refetchOnReconnect: isMissing, refetchOnWindowFocus: isMissing };
