/*
 * Sets up a page on which the trip list can be timed from outside, through `window.bench`. Fifty
 * reservations go into the query cache while the module loads, before anything is drawn. `Stage`
 * then stands empty inside the providers until `open` mounts either the whole trips app or its
 * bare rows, and reports when the first card appears. The other two measurements draw nothing:
 * they return ratios to the time of parsing.
 */
import { buildReservation, fixtureCodes } from '@backend/fixtures/trips';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { FlatList } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Providers } from '@/app/startup/providers';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { fetchFlowTexts } from '@/core/copy/followLanguage';
import { SheetModalHost } from '@/design-system/components/sheets/SheetModalHost';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { arrangeTrips } from '@/reservation/data/arrangeTrips';
import { reservationKey } from '@/reservation/data/reservationCache';
import type { ReservationRecord } from '@/reservation/model/record';
import App from '@/trips/list/App';
import { MyTripCardInitial } from '@/trips/list/card/MyTripCardInitial';
import { flightsToText } from './flights';

/**
 * Index 7 gives BN0007. The first hundred codes begin with BN00, the text that `open` waits for.
 */
const codeOf = (index: number): string => `BN${String(index).padStart(4, '0')}`;

/**
 * The fixtures repeat in turn, and the code comes after the spread so that it replaces the
 * fixture's own: copies of one fixture still count as separate reservations.
 */
const reservations = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    ...buildReservation(fixtureCodes[index % fixtureCodes.length] ?? 'RTOK01'),
    reservationCode: codeOf(index),
  }));

/**
 * Only synchronous work is measured; a promise that `work` returned would not be awaited.
 */
const timeOf = (work: () => unknown): number => {
  const startedAt = performance.now();
  work();
  return performance.now() - startedAt;
};

/**
 * The shift halves and rounds down: of 15 sorted values it takes index 7, with seven on either
 * side.
 */
const median = (values: number[]): number => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

const ROUNDS = 15;
const switches = { showAffectationOnlySC: false, showMiddleDisruptions: true, showMinorDisruptions: true };

/** How many times as long as parsing them it takes to build and order the models of 200 reservations. */
function modelsToText(): number {
  const text = JSON.stringify(reservations(200));
  const rounds = Array.from({ length: ROUNDS }, () => {
    // Declared outside the timed callback so that the parsed records outlive it. Each round builds
    // from objects that no earlier round has touched.
    let records: ReservationRecord[] = [];
    const parsing = timeOf(() => {
      records = JSON.parse(text);
    });
    return { parsing, building: timeOf(() => arrangeTrips(Date.now(), records, switches)) };
  });
  return median(rounds.map(({ building }) => building)) / median(rounds.map(({ parsing }) => parsing));
}

for (const record of reservations(50)) {
  const { lastName, reservationCode } = record;
  queryClient.setQueryData(reservationKey({ lastName, pnr: reservationCode }), record);
}

type Content = 'nothing' | 'rows' | 'trips';

/**
 * Created once, outside any component: a navigator made during a render would be a new component
 * type each time, and React would mount its screens again.
 */
const Stack = createNativeStackNavigator();

/** The very rows of the trip list, and nothing else. */
const Rows = () => (
  <FlatList
    data={useAllFlightsViewModel().allFlights}
    keyExtractor={({ reservationCode }) => reservationCode}
    renderItem={({ item }) => <MyTripCardInitial reservation={item} />}
    initialNumToRender={4}
    maxToRenderPerBatch={1}
    windowSize={5}
  />
);

/** A screen as every tab has one. */
const PlainTab = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Rows" component={Rows} />
  </Stack.Navigator>
);

function Stage() {
  // `open` needs a content other than the one shown. Setting the same value changes nothing on the
  // page, so the observer would have nothing to report.
  const [content, setContent] = useState<Content>('nothing');
  /** Milliseconds until the first card stands on the page. */
  const open = (next: Content): Promise<number> =>
    new Promise((resolve) => {
      // The clock starts before the state is set, so rendering counts as well as the change to the
      // page.
      const startedAt = performance.now();
      const observer = new MutationObserver(() => {
        // Changes that come before the first card, such as an empty frame, are passed over and the
        // observer keeps waiting.
        if (!document.body.textContent?.includes('BN00')) return;
        observer.disconnect();
        // This runs once the card is in the document and does not wait for it to be painted.
        resolve(performance.now() - startedAt);
      });
      // Observing begins before the content is set, so that no change is missed. The whole body is
      // watched, including whatever is put outside the app's own root.
      observer.observe(document.body, { childList: true, subtree: true });
      setContent(next);
    });
  Object.assign(window, { bench: { flightsToText, modelsToText, open } });
  if (content === 'nothing') return null;
  return content === 'trips' ? <App /> : <PlainTab />;
}

// As in the app, a screen of a flow has its texts.
fetchFlowTexts().then(() =>
  registerRootComponent(() => (
    <SafeAreaProvider>
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>
          <ThemeScope name="dark">
            <Providers>
              <NavigationContainer>
                <SheetModalHost>
                  <Stage />
                </SheetModalHost>
              </NavigationContainer>
            </Providers>
          </ThemeScope>
        </QueryClientProvider>
      </Provider>
    </SafeAreaProvider>
  )),
);
