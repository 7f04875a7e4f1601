import type { DeviceLocation, PermissionStatus } from './geolocation';

const RECENT = { maximumAge: 600_000, timeout: 10_000 };

/** The page never asks on its own: a browser answers such a question with a prompt over the first screen. */
export const obtainLocationPermission = (): Promise<PermissionStatus> => checkLocationPermission();

/** A browser prompts only when it is asked for the position; the answer comes when the traveller gives one. */
export const askLocationPermission = (): Promise<PermissionStatus> =>
  new Promise((resolve) => {
    navigator.geolocation.getCurrentPosition(
      () => resolve('ACCEPTED'),
      ({ code, PERMISSION_DENIED }) =>
        resolve(code === PERMISSION_DENIED ? 'DENIED' : checkLocationPermission()),
      RECENT,
    );
  });

export async function checkLocationPermission(): Promise<PermissionStatus> {
  try {
    const { state } = await navigator.permissions.query({ name: 'geolocation' });
    if (state === 'granted') return 'ACCEPTED';
    return state === 'denied' ? 'DENIED' : 'NOT_DETERMINED';
  } catch {
    return 'NOT_DETERMINED';
  }
}

/** A browser knows no country of a position; the region of its language stands in. */
const regionOfLanguage = (): string => new Intl.Locale(navigator.language).region ?? '';

export const readLocation = (): Promise<DeviceLocation | undefined> =>
  new Promise((resolve) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) =>
        resolve({ countryCode: regionOfLanguage(), latitude: coords.latitude, longitude: coords.longitude }),
      () => resolve(undefined),
      RECENT,
    );
  });
