import type { FunctionComponent } from 'react';

/** Makes the `load` of one of a download's routes or modals. */
export const fromDownload =
  <Flow extends Record<string, FunctionComponent<never>>>(download: () => Promise<Flow>) =>
  <Name extends keyof Flow>(name: Name) =>
  async () => ({ default: (await download())[name] });
