/*
 * Describes the tabs of the bottom bar: a title, an icon and a root for each. Home comes with this
 * module, while the other roots are imported when their `load` is called.
 */
import type { ComponentType } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import type { TabParams } from '@/core/navigation/params';
import type { LoadComponent } from '@/core/navigation/registry';
import {
  BottomNavBooking,
  BottomNavHome,
  BottomNavMore,
  BottomNavMyTrips,
  BottomNavProfile,
} from '@/icons/standalone/IconComponents';
import { Home } from './Home';

/** The tab's root; either here from the start, or loaded when the tab is first opened. */
type Root = { component: ComponentType } | { load: LoadComponent };

/**
 * The union asks for a `component` or a `load`, so a tab without a root doesn't compile. Whoever
 * reads an entry has to check which of the two it has.
 */
type Tab = Root & {
  title: CopyId;
  icon: ComponentType<{ focused?: boolean; isDarkTheme?: boolean }>;
};

/** The tabs in their order. */
export const screenArray: Record<keyof TabParams, Tab> = {
  HomeTab: { title: 'GLOBAL_BOTTOM_NAV_HOME', icon: BottomNavHome, component: Home },
  MyTrips: {
    title: 'GLOBAL_BOTTOM_NAV_MYTRIPS',
    icon: BottomNavMyTrips,
    load: () => import('@/trips/list/App'),
  },
  Booking: {
    title: 'GLOBAL_BOTTOM_NAV_BOOKING',
    icon: BottomNavBooking,
    load: () => import('./booking/BookingView'),
  },
  Profile: {
    title: 'GLOBAL_BOTTOM_NAV_PROFILE',
    icon: BottomNavProfile,
    // The module itself is the result, so `ProfileView` has to stay a default export.
    load: () => import('./profile/ProfileView'),
  },
  More: {
    title: 'GLOBAL_BOTTOM_NAV_MORE',
    icon: BottomNavMore,
    load: () => import('@/more/MoreView'),
  },
};
