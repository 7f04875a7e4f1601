import type { Endpoint } from '../service';

export const disruptionEndpoints: Endpoint[] = [];
