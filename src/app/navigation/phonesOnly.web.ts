import type * as Phones from './phonesOnly';

// A page in the browser has no first run, and it is always the newest one.
export const phoneRoutes = {} as typeof Phones.phoneRoutes;
export const phoneServices: typeof Phones.phoneServices = [];
export const startOnPhone: typeof Phones.startOnPhone = () => undefined;
