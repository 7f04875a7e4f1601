import { notifyManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { CONFIRM_PASSENGERS } from '../../store/checkinKeys';

// This file is in the first load: it imports no model.

const cache = queryClient.getQueryCache();

/** The answers to check-ins that the device holds. */
export const heldResults = () =>
  cache.findAll({ queryKey: [CONFIRM_PASSENGERS], predicate: ({ state }) => !!state.data });

const follow = (listener: () => void) => cache.subscribe(notifyManager.batchCalls(listener));

export const useHasCheckedIn = (): boolean => useSyncExternalStore(follow, () => heldResults().length > 0);
