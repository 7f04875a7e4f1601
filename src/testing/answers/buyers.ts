import type { AnswerRows } from './row';

/** The services of the booking, extras, seats and payments. */
export const buyers: AnswerRows = {};
