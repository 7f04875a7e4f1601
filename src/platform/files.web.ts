import type { Files } from './files';

/** None: the browser keeps downloads by itself. */
export const files: Files | null = null;
