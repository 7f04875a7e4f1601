import { localBackend } from './localBackend';
import { LOCAL_IDENTITY_PATH, LOCAL_PATHS } from './localPaths';

const PATHS = { ...LOCAL_PATHS, IDENTITY: LOCAL_IDENTITY_PATH };

const backend = (process.env.EXPO_PUBLIC_BACKEND || localBackend()).replace(/\/$/, '');

/** Where the local back end answers for a family or an outside host, ending in "/". */
export const localAddress = (host: keyof typeof PATHS): string => `${backend}/${PATHS[host]}`;
