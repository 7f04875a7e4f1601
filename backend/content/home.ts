import type { Endpoint } from '../service';

export const homeEndpoints: Endpoint[] = [];
