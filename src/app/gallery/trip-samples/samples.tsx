import type { Flight } from '@backend/fixtures/parts';
import { buildLeg } from '@backend/fixtures/parts';
import type { FixtureCode } from '@backend/fixtures/trips';
import { buildReservation } from '@backend/fixtures/trips';
import type { ComponentType } from 'react';
import FareRules from '@/booking/fare-rules/FareRules';
import { CustomMdodalFlightDetails } from '@/booking/flight-details/CustomMdodalFlightDetails';
import { routeFaresKey } from '@/booking/search/routeFares';
import { useSearchFlight } from '@/booking/search/searchSession';
import { setItineraryList } from '@/booking/store/bookingFormSlice';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { PnrData } from '@/irops/exchange/usePnrDataViewModel';
import { pnrDataKey } from '@/irops/exchange/usePnrDataViewModel';
import type { AlternativeFlights } from '@/irops/exchange/useSearchFlightIrops';
import { searchFlightIropsKey } from '@/irops/exchange/useSearchFlightIrops';
import type { FareOffer } from '@/irops/voluntary-changes/fareOffers';
import type { ReservationRecord } from '@/reservation/model/record';
import type { IropsPnr } from '@/reservation/store/reserveFlowSlice';
import { setReservationKey, setSelectedIropsPnr } from '@/reservation/store/reserveFlowSlice';
import type { World } from '../SampleWorld';
import { useTripFlow } from '../useTripFlow';

interface TripSample {
  /** Leaves behind what the flow would have learnt by the time it opens the screen. */
  prepare: (world: World) => void;
  Content: ComponentType;
}

const loadFareOptions = () => import('@/irops/voluntary-changes/SelectFareVoluntaryModal');

const lastName = 'GARCIA';

const legOf = (flights: Flight[]) => buildLeg(flights, 1, Date.now());

const inPlaceOf = (code: FixtureCode, flights: Flight[]): ReservationRecord => ({
  ...buildReservation(code),
  bookedLegCollection: [legOf(flights)],
  passengers: [],
});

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

/** As a search answers it: without a class, and the second flight is another airline's. */
function flightOnOffer(): string {
  const [own, other] = legOf([
    { from: 'GDL', to: 'MEX', number: '0235', day: 14, time: '10:30', minutes: 85, aircraft: '7M9' },
    { from: 'MEX', to: 'ORD', number: '0686', day: 14, time: '14:20', minutes: 245 },
  ]).segments;
  const segments = [
    { ...own, bookingClass: '' },
    { ...other, bookingClass: '', operatingCarrier: 'XQ', subjectToGovernmentApproval: true },
  ];
  return JSON.stringify({ legCollection: [{ segments }] });
}

const offerTitle = <TextBase copyID="TH_RERAVOZOZ_FLIGHT_DETAILS" textType="body2" role="heading" />;

const fare = (brandId: string, fareFamily: string, changeFee: number, newFlightTotal: number): FareOffer => ({
  brandId,
  fareFamily,
  fareId: `sample-${brandId}`,
  currencyCode: 'MXN',
  charges: { changeFee, newFlightTotal, flightChangesTotal: changeFee + newFlightTotal },
});

/** Screens of a trip that only a search or an exchange opens. */
export const tripSamples = {
  'Flight of a search': {
    prepare: ({ cache, store }) => {
      const brandedFares = [{ fareFamily: 'MAIN_CLASSIC', isRevenueFare: true }];
      cache.setQueryData(routeFaresKey(store.getState().bookingForm), {
        isNewBF: true,
        cabins: [{ cabinName: 'MAIN', brandedFares }],
      });
    },
    Content: () => (
      <>
        <CustomHeader isModal customHeaderTitle={{ component: offerTitle }} />
        <CustomMdodalFlightDetails
          flight={flightOnOffer()}
          stopsData={{ stopsTimeLabel: '1 • 7h 55m' }}
          cabinType="MAIN"
          fareFamily="MAIN_CLASSIC"
          route="GDL – ORD"
        />
      </>
    ),
  },
  'Fare rules of a search': {
    prepare: ({ store }) => {
      const departureDate = new Date(Date.now() + 30 * 86_400_000).toISOString().slice(0, 10);
      const route = { departure: 'MEX', arrival: 'CUN', departureDate, returnDate: departureDate };
      store.dispatch(setItineraryList([route]));
    },
    Content: function RulesOfASearch() {
      return useSearchFlight({ automaticFetch: true }).isSuccess ? <FareRules /> : null;
    },
  },
  'Fares of a changed flight': {
    prepare: (world) => {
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
  'Alternative to a cancelled flight': {
    prepare: (world) => {
      const reservationCode = 'CANC04';
      const selectedAlternativeLeg = inPlaceOf(reservationCode, [
        { from: 'GDL', to: 'MEX', number: '0235', day: 30, time: '10:30', minutes: 85 },
        { from: 'MEX', to: 'TIJ', number: '0172', day: 30, time: '13:25', minutes: 225, aircraft: '7M8' },
      ]);
      const segments = selectedAlternativeLeg.bookedLegCollection.flatMap((leg) => leg.segments);
      const segmentCodes = Object.fromEntries(segments.map(({ segmentCode }) => [segmentCode, {}]));
      startExchange(world, reservationCode, { selectedAlternativeLeg });
      world.cache.setQueryData<PnrData>(pnrDataKey(reservationCode), {
        cookie: 'sample',
        execution: 'sample',
        reservationCode,
      });
      world.cache.setQueryData<AlternativeFlights>(searchFlightIropsKey(reservationCode), {
        itineraryOptions: [{ fares: { family: [{ fareId: 'sample-fare', segmentCodes }] } }],
      });
    },
    Content: function Alternative() {
      const { FlightDetail } = useTripFlow();
      return <FlightDetail legCode="" legNumber={1} isAlternativeFlightView disableIropsCurrenFlight />;
    },
  },
} satisfies Record<string, TripSample>;

export type TripSampleName = keyof typeof tripSamples;
