import { useSyncExternalStore } from 'react';
import { followQueries } from '@/core/cache/followQueries';
import { queryClient } from '@/core/cache/queryClient';
import { CONFIRM_PASSENGERS } from '../../store/checkinKeys';

// This file is in the first load: it imports no model.

const cache = queryClient.getQueryCache();

/** The answers to check-ins that the device holds. */
export const heldResults = () =>
  cache.findAll({ queryKey: [CONFIRM_PASSENGERS], predicate: ({ state }) => !!state.data });

const follow = followQueries(CONFIRM_PASSENGERS);

export const useHasCheckedIn = (): boolean => useSyncExternalStore(follow, () => heldResults().length > 0);

/** Check-in opens two days before the flight, and no leg takes longer than two more. */
const FOUR_DAYS = 4 * 24 * 60 * 60_000;

export const hasRecentResult = (): boolean =>
  heldResults().some(({ state }) => Date.now() - state.dataUpdatedAt < FOUR_DAYS);

/** A check-in on the device is recent enough for its flight to be still to come. */
export const useIsAboutToFly = (): boolean => useSyncExternalStore(follow, hasRecentResult);
