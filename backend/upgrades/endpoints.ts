import type { Endpoint } from '../service';

export const upgradeEndpoints: Endpoint[] = [];
