import type { Endpoint } from '../service';
import { answer } from '../service';
import type { Area } from '../world';

/** Push payloads that wait for an app to fetch them. */
export const queuedPushes: Area<unknown[]> = () => [];

export const pushEndpoints: Endpoint[] = [
  {
    service: 'testPushes',
    family: 'MYTRIPS',
    method: 'POST',
    path: 'tc/push/take',
    isUnlogged: true,
    handle: ({ world }) => answer(world.of(queuedPushes).splice(0)),
  },
];
