import { notifyManager } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { queryClient } from '@/core/cache/queryClient';
import { Surroundings } from '@/core/testing';
import { AllFlightsProvider } from './AllFlightsProvider';

/** What trip screens and hooks stand in, for tests. The test itself imports the app's store, so that there is one. */
export const TripSurroundings = ({ children }: PropsWithChildren) => (
  <Surroundings>
    <AllFlightsProvider>{children}</AllFlightsProvider>
  </Surroundings>
);

// Answers arrive when they like, not only while a test waits for them.
notifyManager.setNotifyFunction((notify) => {
  act(notify);
});

// What is left in the cache would keep the test run waiting until it is old enough to be dropped.
afterAll(() => queryClient.clear());
