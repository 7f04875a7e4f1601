/** Runs `work` once calls have stopped for `wait` milliseconds. */
// Kept, though nothing uses it yet.
export function debounce(work: () => void, wait: number): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return () => {
    clearTimeout(timer);
    timer = setTimeout(() => work(), wait);
  };
}
