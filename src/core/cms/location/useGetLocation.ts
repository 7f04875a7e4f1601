/*
 * Connects the device's geolocation to the store. On mount useGetLocation starts the permission
 * calls, takes in each status, and reads the position if access was accepted; the screen gets its
 * values from the store, so it renders again when they change.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { PermissionStatus } from '@/platform/geolocation';
import { checkLocationPermission, obtainLocationPermission, readLocation } from '@/platform/geolocation';
import type { Geolocation, LastGeolocation } from './appSettingsSlice';
import {
  deleteLocation,
  LocationPermissionStatus,
  updateLocation,
  updateLocationPermissions,
} from './appSettingsSlice';

export const useGeolocation = (): Geolocation =>
  useAppSelector((state) => state.appSettingsSlice.geolocation);

export const useLastGeolocation = (): LastGeolocation | null => useGeolocation().lastGeolocation;

export const useLastGeolocationPermission = (): PermissionStatus => useGeolocation().lastPermissions;

export function useGeolocationActions() {
  const dispatch = useAppDispatch();
  return {
    updateGeolocation: (payload: Geolocation): void => {
      dispatch(updateLocation(payload));
    },
    updateGeolocationPermission: (status: PermissionStatus): void => {
      dispatch(updateLocationPermissions(status));
    },
    deleteGeolocation: (): void => {
      dispatch(deleteLocation());
    },
  };
}

/**
 * Nothing known counts as different, so a first position is stored.
 */
const isSame = (one: LastGeolocation | null, other: LastGeolocation): boolean =>
  one !== null &&
  one.countryCode === other.countryCode &&
  one.latitude === other.latitude &&
  one.longitude === other.longitude;

/** Asks for the device's position once, when the calling screen first shows, and gives the last one known. */
export function useGetLocation() {
  const lastGeolocation = useLastGeolocation();
  const lastGeolocationPermission = useLastGeolocationPermission();
  const { updateGeolocation } = useGeolocationActions();

  const takeIn = async (status: PermissionStatus, known: LastGeolocation | null): Promise<void> => {
    // Any status other than ACCEPTED also wipes the position that was kept.
    if (status !== LocationPermissionStatus.ACCEPTED) {
      updateGeolocation({ lastGeolocation: null, lastPermissions: status });
      return;
    }
    const location = await readLocation();
    // Without a reading the store stays untouched, permission included.
    if (!location) return;
    const found = {
      countryCode: location.countryCode,
      latitude: location.latitude.toFixed(2),
      longitude: location.longitude.toFixed(2),
    };
    // Compares after rounding: 19.4326 and 19.4341 both give "19.43", so a small move causes no
    // dispatch.
    if (!isSame(known, found)) updateGeolocation({ lastGeolocation: found, lastPermissions: status });
  };

  // As an effect event it sees the current values without being a dependency of the effect below.
  const ask = useEffectEvent(() => {
    const known = lastGeolocation;
    // Both calls start at once and neither waits for the other. Each outcome goes through takeIn
    // with the same `known`, and a failure of one leaves the other running.
    for (const permission of [obtainLocationPermission, checkLocationPermission]) {
      permission()
        .then((status) => takeIn(status, known))
        .catch((error) => console.warn('The device gave no position', error));
    }
  });
  useEffect(() => ask(), []);

  return {
    isAcceptedPermission: lastGeolocationPermission === LocationPermissionStatus.ACCEPTED,
    lastGeolocation,
    lastGeolocationPermission,
  };
}
