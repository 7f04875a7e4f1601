import type { IconRow, IconRows } from './iconRow';

/** The icons of one theme by name. */
type Registry = ReadonlyMap<string, IconRow | (() => IconRow)>;

/** Puts families together; of two rows with one name the later counts. */
export function registryOf(theme: 'dark' | 'light', families: readonly IconRows[]): Registry {
  const rows = families.flatMap((family) => Object.entries(family));
  return new Map(rows.filter(([, row]) => typeof row === 'function' || (row.only ?? theme) === theme));
}
