import * as Location from 'expo-location';

export type PermissionStatus = 'NOT_DETERMINED' | 'ACCEPTED' | 'DENIED';

export interface DeviceLocation {
  countryCode: string;
  latitude: number;
  longitude: number;
}

const toStatus = (status: Location.PermissionStatus): PermissionStatus => {
  if (status === Location.PermissionStatus.GRANTED) return 'ACCEPTED';
  return status === Location.PermissionStatus.DENIED ? 'DENIED' : 'NOT_DETERMINED';
};

export const obtainLocationPermission = async (): Promise<PermissionStatus> =>
  toStatus((await Location.requestForegroundPermissionsAsync()).status);

/** For a screen that the traveller has opened to find something nearby: it asks in a browser too. */
export const askLocationPermission = obtainLocationPermission;

export const checkLocationPermission = async (): Promise<PermissionStatus> =>
  toStatus((await Location.getForegroundPermissionsAsync()).status);

/** The coarse position with its country; undefined when the device gives none. */
export async function readLocation(): Promise<DeviceLocation | undefined> {
  const position = await Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.Low });
  const { latitude, longitude } = position.coords;
  const [place] = await Location.reverseGeocodeAsync({ latitude, longitude });
  return { countryCode: place?.isoCountryCode ?? '', latitude, longitude };
}
