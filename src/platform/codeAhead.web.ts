/** Has the browser fetch the code of all screens while it is idle; the page names it, see scripts/build.mjs. */
export const fetchCodeAhead = (): void => {
  for (const link of document.querySelectorAll<HTMLLinkElement>('link[data-ahead]')) link.rel = 'prefetch';
};
