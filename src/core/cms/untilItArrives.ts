const isMissing = ({ state }: { state: { data: unknown } }): boolean => state.data === undefined;

/** Query options that ask again for what is still missing once the connection, or the traveller, is back. */
export const untilItArrives = { refetchOnReconnect: isMissing, refetchOnWindowFocus: isMissing };
