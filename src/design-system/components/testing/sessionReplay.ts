/** How the session replay records a view: not at all, masked, or as shown. */
export const fsClassValues = {
  fsExclude: 'fs-exclude',
  fsMask: 'fs-mask',
  fsUnmask: 'fs-unmask',
} as const;

export type FSClass = (typeof fsClassValues)[keyof typeof fsClassValues];

export const getFSClass = (isMasked = false): FSClass =>
  isMasked ? fsClassValues.fsMask : fsClassValues.fsUnmask;

interface ReplayHooks {
  fsClass: FSClass;
  /** Name of the element in the recording. */
  element?: string;
}

/** The properties by which the session replay knows a view: its own on phones, data attributes in the browser. */
export const replayProps = ({ fsClass, element }: ReplayHooks) => ({
  fsClass,
  fsAttribute: element ? { 'data-fs-element': element } : undefined,
  dataSet: { fsClass, fsElement: element },
});
