import type { Files } from './files';

/** The browser keeps downloads by itself. */
export const files: Files | null = null;
