/*
 * Checks that a catalogue fetched once survives in the store and is shown when the next start's
 * request fails.
 */
import { waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { backend } from '@/testing/backend';
import { renderAppHook } from '@/testing/render';
import { useAircraftTypes } from './useAircraftTypes';

const aircraft = { aircraftType: '789', commercialName: 'First' };

test('each start asks for the aircraft again, and shows those of the device until they come', async () => {
  backend.next('aircraftTypes', { body: [aircraft] });
  const first = renderAppHook(() => useAircraftTypes());
  await waitFor(() => expect(first.result.current.aircraftTypes).toEqual([aircraft]));
  first.unmount();

  // Empties the query cache but not the store, so the second mount can find the catalogue only in
  // the slice.
  queryClient.clear();
  backend.next('aircraftTypes', { status: 500 });
  const second = renderAppHook(() => useAircraftTypes());
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // The request did fail; the hook reports an error only while nothing is kept.
  expect(second.result.current).toMatchObject({ aircraftTypes: [aircraft], isError: false });
});
