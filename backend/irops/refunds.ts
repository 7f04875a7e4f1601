import type { Endpoint } from '../service';

export const refundEndpoints: Endpoint[] = [];
