/*
 * Describes trip screens that can be opened without going through their flow. For each sample,
 * `prepare` fills the store with a reservation key and an exchange in progress, and `Content`
 * draws the screen, which takes no props. The helpers build that state from the back end's
 * fixtures, so the screen finds its data where the flow would have put it.
 */
import type { Flight } from '@backend/fixtures/parts';
import { buildLeg } from '@backend/fixtures/parts';
import type { FixtureCode } from '@backend/fixtures/trips';
import { buildReservation } from '@backend/fixtures/trips';
import type { ComponentType } from 'react';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import type { FareOffer } from '@/irops/voluntary-changes/fareOffers';
import type { ReservationRecord } from '@/reservation/model/record';
import type { IropsPnr } from '@/reservation/store/reserveFlowSlice';
import { setReservationKey, setSelectedIropsPnr } from '@/reservation/store/reserveFlowSlice';
import type { World } from '../SampleWorld';

interface TripSample {
  /** Leaves behind what the flow would have learnt by the time it opens the screen. */
  prepare: (world: World) => void;
  Content: ComponentType;
}

/**
 * Being outside the component, this keeps one identity across renders. The dynamic import runs
 * when it is called, not when the samples are loaded.
 */
const loadFareOptions = () => import('@/irops/voluntary-changes/SelectFareVoluntaryModal');

const lastName = 'GARCIA';

/**
 * The clock is read at each call, so the flight's times are counted from when the sample is
 * prepared.
 */
const legOf = (flights: Flight[]) => buildLeg(flights, 1, Date.now());

/**
 * The overrides come after the spread, so they replace the fixture's own legs and passengers.
 */
const inPlaceOf = (code: FixtureCode, flights: Flight[]): ReservationRecord => ({
  ...buildReservation(code),
  bookedLegCollection: [legOf(flights)],
  passengers: [],
});

/**
 * Builds on what the store already holds. `chosen` is spread last, so it wins over the current
 * values and over the fixed ones here.
 */
function startExchange({ store }: World, reservationCode: FixtureCode, chosen: Partial<IropsPnr>): void {
  const { currentIropsPnr } = store.getState().reserveFlow;
  store.dispatch(
    setSelectedIropsPnr({
      ...currentIropsPnr,
      lastName,
      reservationCode,
      transactionId: 'sample',
      ...chosen,
    }),
  );
}

/**
 * The total is derived so that it can't disagree with its parts: 500 and 450 give 950, and a fee
 * of 0 leaves 2310 as it is.
 */
const fare = (brandId: string, fareFamily: string, changeFee: number, newFlightTotal: number): FareOffer => ({
  brandId,
  fareFamily,
  fareId: `sample-${brandId}`,
  currencyCode: 'MXN',
  charges: { changeFee, newFlightTotal, flightChangesTotal: changeFee + newFlightTotal },
});

/** Screens of a trip that only a search or an exchange opens. */
export const tripSamples = {
  'Fares of a changed flight': {
    prepare: (world) => {
      // Dispatched first, because `startExchange` copies the state it finds and so includes
      // whatever this action changed there.
      world.store.dispatch(setReservationKey({ lastName, pnr: 'CKIN02' }));
      startExchange(world, 'CKIN02', {
        selectedAlternativeFlightDeparture: inPlaceOf('CKIN02', [
          { from: 'MEX', to: 'CUN', number: '0511', day: 4, time: '07:40', minutes: 150 },
        ]),
        fareOptions: {
          family: [
            fare('SL', 'CLASSIC', 500, 450),
            fare('AF', 'ZQPLUS_FLEX', 0, 2310),
            fare('PN', 'SUMMIT', 500, 8400.5),
          ],
        },
      });
    },
    Content: () => <LazyScreen load={loadFareOptions} />,
  },
} satisfies Record<string, TripSample>;

/**
 * `satisfies` checks the entries without widening the keys, so this is a union of the sample names
 * and not `string`.
 */
export type TripSampleName = keyof typeof tripSamples;
