import type { AnswerRows } from './row';

/** The services of disruptions. */
export const irops: AnswerRows = {};
