import { bookingAnalyticsEvents } from '@/booking/store/bookingAnalyticsSlice';
import { bookingForm } from '@/booking/store/bookingFormSlice';
import { storageReservationDocsSlice } from '@/checkin/store/storageReservationDocsSlice';
import { appSettingsSlice, appSettingsStored } from '@/core/cms/location/appSettingsSlice';
import { storefrontSlice } from '@/core/cms/storefront/storefrontSlice';
import { languageBundles, languageStored } from '@/core/copy/languageSlice';
import type { StoredSlice } from '@/core/store/stored';
import { themeSchemaSlice } from '@/design-system/theme/themeSlice';
import { bagsCacheSlice } from '@/extras/store/bagsCacheSlice';
import { cartSlice } from '@/extras/store/cartSlice';
import { cartUpgradesSlice } from '@/extras/store/cartUpgradesSlice';
import { standbyUpgradeSlice } from '@/extras/store/standbyUpgradeSlice';
import { totalBaggagePassengersSlice } from '@/extras/store/totalBaggagePassengersSlice';
import { wheelchairAddSlice, wheelchairAddStored } from '@/extras/store/wheelchairAddSlice';
import { flightStatusArrived } from '@/flight-tracker/store/flightStatusArrivedSlice';
import { flightStatusSlice, flightStatusStored } from '@/flight-tracker/store/flightStatusSlice';
import { gateCacheSlice, gateCacheStored } from '@/flight-tracker/store/gateCacheSlice';
import { mealPreselectModalSlice } from '@/home/store/mealPreselectModalSlice';
import { filterIropsSlice } from '@/irops/store/filterIropsSlice';
import { paxOffLoadSlice } from '@/irops/store/paxOffLoadSlice';
import { topTierStatusSlice } from '@/loyalty/store/topTierStatusSlice';
import { appFunctionsSlice, appFunctionsStored } from '@/notifications/store/appFunctionsSlice';
import { notificationsSlice, notificationsStored } from '@/notifications/store/notificationsSlice';
import { scheduleNotificationSlice } from '@/notifications/store/scheduleNotificationSlice';
import { paymentMethodsSlice } from '@/payments/store/paymentMethodsSlice';
import { profileSlice, profileStored } from '@/profile/store/profileSlice';
import { aircraftTypesCacheSlice, aircraftTypesCacheStored } from '@/seatmap/store/aircraftTypesCacheSlice';
import { seatMapSlice } from '@/seatmap/store/seatMapSlice';
import { amenitiesCacheSlice, amenitiesCacheStored } from '@/trips/store/amenitiesCacheSlice';
import { brandedFareModalSlice } from '@/trips/store/brandedFareModalSlice';
import { deletePNRCacheSlice, deletePNRCacheStored } from '@/trips/store/deletePNRCacheSlice';
import { deleteReservationsSlice } from '@/trips/store/deleteReservationsSlice';
import { directSaleList } from '@/trips/store/directSaleListSlice';
import { myTripsSlice } from '@/trips/store/myTripsSlice';
import { removedTrips, removedTripsStored } from '@/trips/store/removedTripsSlice';
import { reserveFlow } from '@/trips/store/reserveFlowSlice';
import { modalUpdateSlice } from './modalUpdateSlice';

/** Every slice under its root key. A feature adds its reducer here and, if the device may keep it, a line below. */
export const slices = {
  aircraftTypesCacheSlice,
  amenitiesCacheSlice,
  appFunctionsSlice,
  appSettingsSlice,
  bagsCacheSlice,
  bookingAnalyticsEvents,
  bookingForm,
  brandedFareModalSlice,
  cartSlice,
  cartUpgradesSlice,
  deletePNRCacheSlice,
  deleteReservationsSlice,
  directSaleList,
  filterIropsSlice,
  flightStatusArrived,
  flightStatusSlice,
  gateCacheSlice,
  languageBundles,
  mealPreselectModalSlice,
  modalUpdateSlice,
  myTripsSlice,
  notificationsSlice,
  paxOffLoadSlice,
  paymentMethodsSlice,
  profileSlice,
  removedTrips,
  reserveFlow,
  scheduleNotificationSlice,
  seatMapSlice,
  standbyUpgradeSlice,
  storageReservationDocsSlice,
  storefrontSlice,
  themeSchemaSlice: themeSchemaSlice.reducer,
  topTierStatusSlice,
  totalBaggagePassengersSlice,
  wheelchairAddSlice,
};

// biome-ignore lint/suspicious/noExplicitAny: each entry knows the state of its own slice
export const storedSlices: StoredSlice<any>[] = [
  aircraftTypesCacheStored,
  amenitiesCacheStored,
  appFunctionsStored,
  appSettingsStored,
  deletePNRCacheStored,
  flightStatusStored,
  gateCacheStored,
  languageStored,
  notificationsStored,
  profileStored,
  removedTripsStored,
  wheelchairAddStored,
];
