/** The whole set: a phone has the bundle already, so it is there as soon as the first icon asks for it. */
export function useAllIcons(isAsked: boolean): typeof import('./allIcons') | undefined {
  return isAsked ? require('./allIcons') : undefined;
}
