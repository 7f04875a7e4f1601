import type { Endpoint } from './service';

/** Every endpoint; each family of services adds its own list. */
export const endpoints: Endpoint[] = [];
