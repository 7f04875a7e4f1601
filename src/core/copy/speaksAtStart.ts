const ready = new WeakSet<object>();

/** Marks the `load` of what speaks only with the texts of the start, and so waits for no others. */
export function speaksAtStart<Load extends object>(load: Load): Load {
  ready.add(load);
  return load;
}

export const waitsForTexts = (load: object): boolean => !ready.has(load);
