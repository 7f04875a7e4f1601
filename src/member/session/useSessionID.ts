import { onlineManager, queryOptions, useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { Services } from '@/core/config/urls';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { getSensorData } from './device';
import { getSessionID } from './loginServices';
import { retreiveErrorMessage } from './useErrorMessageViewModel';

const query = queryOptions({
  queryKey: ['sessionID'],
  meta: { of: 'member' },
  queryFn: async () => {
    if (!onlineManager.isOnline()) throw new Error('There is no connection');
    return getSessionID({ sensorData: await getSensorData() });
  },
  gcTime: LIFETIMES.untilTheAppCloses,
});

export const cachedSessionID = () => queryClient.getQueryData(query.queryKey)?.session_id;

/** Asks for a new session id. A failure is told to the member, and handed back instead of thrown. */
export async function retrieveSessionIDPromise(): Promise<{
  data?: { session_id: string };
  error?: unknown;
}> {
  try {
    return { data: await queryClient.fetchQuery(query) };
  } catch (error) {
    retreiveErrorMessage(error, SubFunnels.LOGIN, Services.LOGIN);
    return { error };
  }
}

/** The session id that is held, and the call that asks for a new one; it asks for none by itself. */
// Kept, though nothing uses it yet.
export function useSessionID() {
  const { data, isFetching, isSuccess } = useQuery({ ...query, enabled: false });
  return {
    dataSessionID: data,
    isLoadingSessionID: isFetching,
    isSuccessSessionID: isSuccess,
    retrieveSessionIDPromise,
  };
}
