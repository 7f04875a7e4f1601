/** Phones have no keys to press a link with. */
export const linkKeys = (_press: () => void): object => ({});
