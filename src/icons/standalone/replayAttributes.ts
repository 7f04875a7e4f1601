/** On phones the session replay reads props of its own. */
export const replayAttributes = (component: string, file: string): object => ({
  fsAttribute: { 'data-fs-element': component, 'data-source-file': file },
});
