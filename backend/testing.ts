import { backend } from '@/testing/backend';

/** @deprecated Every test has a back end of its own: `backend` of `@/testing/backend`. */
export const startBackend = () => backend;
