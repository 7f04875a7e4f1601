import type { Phone } from './phone';

/** A traveller's way through the app, from its start to an end that can be seen. */
export type Road = (phone: Phone) => Promise<void>;
