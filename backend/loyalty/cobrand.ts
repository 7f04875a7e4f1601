import type { Endpoint } from '../service';

export const cobrandEndpoints: Endpoint[] = [];
