import type { Endpoint } from '../service';

export const pointsEndpoints: Endpoint[] = [];
