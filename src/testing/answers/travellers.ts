import type { AnswerRows } from './row';

/** The services of the reservation, check-in, the flight tracker and the CMS. */
export const travellers: AnswerRows = {};
