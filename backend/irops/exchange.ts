import type { Endpoint } from '../service';

export const exchangeEndpoints: Endpoint[] = [];
