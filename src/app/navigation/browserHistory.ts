import { linking } from './linking';

/** How the container hears of links. */
export const containerLinks = () => ({ linking });

/** Does nothing: a phone has no history besides the open screens. */
export const useBrowserHistory = (_navigation: unknown): void => undefined;
