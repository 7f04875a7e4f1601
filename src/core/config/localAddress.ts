import { localBackend } from './localBackend';
import { LOCAL_PATHS, LOCAL_PROVIDER_PATHS } from './localPaths';

const PATHS = { ...LOCAL_PATHS, ...LOCAL_PROVIDER_PATHS };

const backend = (process.env.EXPO_PUBLIC_BACKEND || localBackend()).replace(/\/$/, '');

/** Links are opened only to hosts with a dot in their name; browsers find this one without any set-up. */
const website = backend.replace('//localhost', '//pages.localhost');

/** Where the local back end answers for a family or an outside host, ending in "/". */
export const localAddress = (host: keyof typeof PATHS): string =>
  `${host === 'WEB' ? website : backend}/${PATHS[host]}`;
