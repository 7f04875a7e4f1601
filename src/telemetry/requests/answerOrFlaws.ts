import { ValidationError } from '@/core/validation/recordSchema';

/** For monitoring: the answer, or what is wrong with one that can't be used. */
export const answerOrFlaws = (answer: unknown, thrown: unknown): unknown =>
  thrown instanceof ValidationError ? thrown.errors : answer;
