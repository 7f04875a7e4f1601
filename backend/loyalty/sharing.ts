import type { Endpoint } from '../service';

export const sharingEndpoints: Endpoint[] = [];
