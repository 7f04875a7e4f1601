import type { Middleware } from '@reduxjs/toolkit';

/** Every action of the request caches comes by here. It hands all of them on: a failure is its endpoint's business. */
export const requestErrorHandler: Middleware = () => (next) => (action) => next(action);
