import { bookingAnalyticsEvents } from '@/booking/store/bookingAnalyticsSlice';
import { bookingForm, bookingFormStored } from '@/booking/store/bookingFormSlice';
import { knownPassengers } from '@/booking/store/knownPassengersSlice';
import { standbyUpgradeSlice } from '@/checkin/store/standbyUpgradeSlice';
import { storageReservationDocsSlice } from '@/checkin/store/storageReservationDocsSlice';
import {
  aircraftTypesCacheSlice,
  aircraftTypesCacheStored,
} from '@/core/cms/aircraft/aircraftTypesCacheSlice';
import { appSettingsSlice, appSettingsStored } from '@/core/cms/location/appSettingsSlice';
import { storefrontSlice } from '@/core/cms/storefront/storefrontSlice';
import { languageBundles, languageStored } from '@/core/copy/languageSlice';
import type { StoredSlice } from '@/core/store/stored';
import { themeSchemaSlice } from '@/design-system/theme/themeSlice';
import { bagsCacheSlice } from '@/extras/store/bagsCacheSlice';
import { cartSlice } from '@/extras/store/cartSlice';
import { cartUpgradesSlice } from '@/extras/store/cartUpgradesSlice';
import { totalBaggagePassengersSlice } from '@/extras/store/totalBaggagePassengersSlice';
import { flightStatusArrived } from '@/flight-tracker/store/flightStatusArrivedSlice';
import { flightStatusSlice, flightStatusStored } from '@/flight-tracker/store/flightStatusSlice';
import { gateCacheSlice, gateCacheStored } from '@/flight-tracker/store/gateCacheSlice';
import { mealPreselectModalSlice } from '@/home/store/mealPreselectModalSlice';
import { filterIropsSlice } from '@/irops/store/filterIropsSlice';
import { topTierStatusSlice } from '@/loyalty/store/topTierStatusSlice';
import { profileSlice, profileStored } from '@/member/store/profileSlice';
import { appFunctionsSlice, appFunctionsStored } from '@/notifications/store/appFunctionsSlice';
import {
  notificationChannelsSlice,
  notificationChannelsStored,
} from '@/notifications/store/notificationChannelsSlice';
import { notificationsSlice, notificationsStored } from '@/notifications/store/notificationsSlice';
import {
  scheduleNotificationSlice,
  scheduleNotificationStored,
} from '@/notifications/store/scheduleNotificationSlice';
import { paymentMethodsSlice } from '@/payments/store/paymentMethodsSlice';
import { typedCards } from '@/payments/store/typedCardsSlice';
import { amenitiesCacheSlice, amenitiesCacheStored } from '@/reservation/store/amenitiesCacheSlice';
import { brandedFareModalSlice } from '@/reservation/store/brandedFareModalSlice';
import { deletePNRCacheSlice, deletePNRCacheStored } from '@/reservation/store/deletePNRCacheSlice';
import { deleteReservationsSlice } from '@/reservation/store/deleteReservationsSlice';
import { directSaleList } from '@/reservation/store/directSaleListSlice';
import { myTripsSlice } from '@/reservation/store/myTripsSlice';
import { removedTrips, removedTripsStored } from '@/reservation/store/removedTripsSlice';
import { reserveFlow } from '@/reservation/store/reserveFlowSlice';
import { wheelchairAddSlice, wheelchairAddStored } from '@/reservation/store/wheelchairAddSlice';
import { modalUpdateSlice } from './modalUpdateSlice';

/**
 * Every slice under its root key. A feature adds its reducer here and, if the device may keep it, a line below.
 * What holds anything of the member or of a flow in progress wraps its reducer in `resetAtLogout`.
 */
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
  knownPassengers,
  languageBundles,
  mealPreselectModalSlice,
  modalUpdateSlice,
  myTripsSlice,
  notificationChannelsSlice,
  notificationsSlice,
  paymentMethodsSlice,
  profileSlice,
  removedTrips,
  reserveFlow,
  scheduleNotificationSlice,
  standbyUpgradeSlice,
  storageReservationDocsSlice,
  storefrontSlice,
  themeSchemaSlice: themeSchemaSlice.reducer,
  topTierStatusSlice,
  totalBaggagePassengersSlice,
  typedCards,
  wheelchairAddSlice,
};

// biome-ignore lint/suspicious/noExplicitAny: each entry knows the state of its own slice
export const storedSlices: StoredSlice<any>[] = [
  aircraftTypesCacheStored,
  amenitiesCacheStored,
  appFunctionsStored,
  appSettingsStored,
  bookingFormStored,
  deletePNRCacheStored,
  flightStatusStored,
  gateCacheStored,
  languageStored,
  notificationChannelsStored,
  notificationsStored,
  profileStored,
  removedTripsStored,
  scheduleNotificationStored,
  wheelchairAddStored,
];
