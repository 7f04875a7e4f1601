import type * as Local from './localAddress';

/** A release knows no local back end: it is not built without an address of its own for each host. */
export const localAddress: typeof Local.localAddress = () => '';
