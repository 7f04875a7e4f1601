import type { english } from './english';
import type { englishAtStart } from './englishAtStart';

/** Every visible text has one of these ids. */
export type CopyId = keyof typeof englishAtStart | keyof typeof english;

/** The texts of a language, or a part of them. English stands in for what it still lacks. */
export type Texts = Readonly<Partial<Record<CopyId, string>>>;
