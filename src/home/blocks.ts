import type { LoadComponent } from '@/core/navigation/registry';

export interface HomeBlock {
  /** Under this name monitoring hears of a crash of the block. */
  name: string;
  load: LoadComponent;
}

/**
 * What stands under the header of Home, from top to bottom. A feature adds its line here. A block takes no props, draws
 * nothing while it has nothing to say, and brings no space around itself.
 */
export const homeBlocks: HomeBlock[] = [
  { name: 'HomeTraffic', load: () => import('./traffic/TrackLocation') },
  { name: 'HomeOffer', load: () => import('./offers/HomeOffer') },
  { name: 'HomeAddTrip', load: () => import('./trips/AddTripComponent') },
  { name: 'HomeBoardingLinks', load: () => import('./trip/BoardingLinks') },
  { name: 'HomeExtras', load: () => import('./extras/ExtrasCard') },
  { name: 'HomeUpgrade', load: () => import('./upgrade/Upgrade') },
  { name: 'HomeMeal', load: () => import('./meal/MealPreSelectBanner') },
  { name: 'HomeNextLeg', load: () => import('./trips/NextLegComponent') },
  { name: 'HomeUpcomingTrips', load: () => import('./trips/UpcomingTrips') },
  { name: 'HomeOffers', load: () => import('./offers/HomeOffers') },
  { name: 'HomeTracker', load: () => import('./cards/TrackerCard') },
  { name: 'HomeMembership', load: () => import('./Membership') },
  { name: 'HomeJoin', load: () => import('@/account/join/EnrollmentPromoBlock') },
  { name: 'HomeCobrand', load: () => import('./offers/AcquisitionBanner') },
  { name: 'HomeNotifications', load: () => import('./cards/NotificationComponent') },
  { name: 'HomeContact', load: () => import('./cards/ContactComponent') },
];
