import type { Endpoint } from '../service';

export const activityEndpoints: Endpoint[] = [];
