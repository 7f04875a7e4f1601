/** In the place of a gate, terminal or seat that nobody knows yet. */
export const UNKNOWN = '–';

/** From where to where: "MEX – CUN". */
export const routeLabel = (from: string, to: string): string => `${from} – ${to}`;
