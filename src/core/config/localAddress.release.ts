import type * as Local from './localAddress';

/** Empty: a release knows no local back end, and is not built without an address of its own for each host. */
export const localAddress: typeof Local.localAddress = () => '';
