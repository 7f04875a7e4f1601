/** In a browser the session replay reads data attributes; any other prop would land on the element as it is. */
export const replayAttributes = (component: string, file: string): object => ({
  dataSet: { fsElement: component, sourceFile: file },
});
