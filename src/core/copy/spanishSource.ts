import { spanish } from './spanish';

type Texts = typeof spanish;

/** A phone has both languages from the start. */
export const spanishAtStart: Texts | undefined = spanish;

export const fetchSpanish = async (): Promise<Texts> => spanish;
