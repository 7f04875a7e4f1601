/*
 * Holds the last known position and location permission in the Redux store. useGetLocation reads
 * both and dispatches the changes; position and permission usually travel together as one
 * Geolocation.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { storeSlice } from '@/core/store/stored';
import type { PermissionStatus } from '@/platform/geolocation';

export const LocationPermissionStatus = {
  NOT_DETERMINED: 'NOT_DETERMINED',
  ACCEPTED: 'ACCEPTED',
  DENIED: 'DENIED',
} as const satisfies Record<PermissionStatus, PermissionStatus>;

/** The device's position, coarse on purpose: two decimals are about a kilometre. */
export interface LastGeolocation {
  countryCode: string;
  /**
   * Text with a fixed number of decimals, as useGetLocation writes it: 19.4326 is kept as "19.43".
   */
  latitude: string;
  longitude: string;
}

export interface Geolocation {
  lastGeolocation: LastGeolocation | null;
  lastPermissions: PermissionStatus;
}

interface AppSettingsState {
  geolocation: Geolocation;
}

const initialState: AppSettingsState = {
  geolocation: { lastGeolocation: null, lastPermissions: LocationPermissionStatus.NOT_DETERMINED },
};

const slice = createSlice({
  name: 'appSettingsSlice',
  initialState,
  reducers: {
    // Replaces position and permission together. A payload with a null position still counts if it
    // has a permission, which is how a refusal clears the position.
    updateLocation: (state, { payload }: PayloadAction<Geolocation>) => {
      const { countryCode, latitude, longitude } = payload.lastGeolocation ?? {};
      if (countryCode || latitude || longitude || payload.lastPermissions) state.geolocation = payload;
    },
    // Leaves the position as it is, whatever the new status.
    updateLocationPermissions: (state, { payload }: PayloadAction<PermissionStatus>) => {
      state.geolocation.lastPermissions = payload;
    },
    // Puts the permission back to NOT_DETERMINED as well.
    deleteLocation: (state) => {
      state.geolocation = initialState.geolocation;
    },
    reset: () => initialState,
  },
});

export const {
  updateLocation,
  updateLocationPermissions,
  deleteLocation,
  // Kept, though nothing uses it yet.
  reset,
} = slice.actions;
export const appSettingsSlice = slice.reducer;
export const appSettingsStored = storeSlice<AppSettingsState>('appSettingsSlice');
