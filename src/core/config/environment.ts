/** The build environments; exactly one is current for the whole run. */
export const EnvironmentNames = {
  CERT: 'CERT',
  DEV: 'DEV',
  DEVELOPMENT: 'DEVELOPMENT',
  PREPROD: 'PREPROD',
  PROD: 'PROD',
  RELEASE: 'RELEASE',
} as const;

export type EnvironmentName = keyof typeof EnvironmentNames;

// A build with any other name is refused, see scripts/settings.js.
let current = (process.env.EXPO_PUBLIC_ENVIRONMENT || EnvironmentNames.DEV) as EnvironmentName;

export const getEnvironment = (): EnvironmentName => current;

/** For tests of behaviour that differs between environments. */
// Kept, though nothing uses it yet.
export const setEnvironment = (name: EnvironmentName): void => {
  current = name;
};

const isOneOf = (...names: EnvironmentName[]): boolean => names.includes(current);

/** Only RELEASE is production: PROD is the last step before it. */
export const isProduction = (): boolean => isOneOf('RELEASE');
export const isPreProduction = (): boolean => isOneOf('PROD', 'PREPROD');
/** A build for the developers. CERT is none of the three. */
// Kept, though nothing uses it yet.
export const isDevelopment = (): boolean => isOneOf('DEVELOPMENT', 'DEV');

export const getEnvironmentToMedallia = (): 'prod' | 'qa' | 'dev' => {
  if (isOneOf('RELEASE', 'PROD')) return 'prod';
  return isOneOf('PREPROD') ? 'qa' : 'dev';
};

/** The address when the environment is of the given kind, the fallback when it is of the other one. */
// Kept, though nothing uses it yet.
export function getVersionUrl(kind: string, url: string, fallback = ''): string | undefined {
  const isCert = isOneOf('CERT', 'DEV', 'DEVELOPMENT');
  if (kind === 'cert') return isCert ? url : fallback;
  if (kind === 'prod') return isCert ? fallback : url;
  return undefined;
}
