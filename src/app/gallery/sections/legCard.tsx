/*
 * Shows the leg card for trips in many conditions, and the pieces that go with it. Each trip gets
 * a sample world of its own, whose cache and store are filled with a reservation built from a
 * fixture. The cards are not handed a trip; they read it through the flight detail hook, so they
 * have to be rendered inside such a world. The components themselves come from the trip flow hook.
 */
import type { FixtureCode } from '@backend/fixtures/trips';
import { buildReservation } from '@backend/fixtures/trips';
import type { PropsWithChildren } from 'react';
import { useMinute } from '@/core/dates/useMinute';
import { GapView } from '@/design-system/components/layout/GapView';
import CustomIcon from '@/icons/CustomIcon';
import { reservationKey } from '@/reservation/data/reservationCache';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { LegCardProps } from '@/reservation/leg-card/useReravoZozContainerController';
import { setReservationKey } from '@/reservation/store/reserveFlowSlice';
import { Sample } from '../Sample';
import type { World } from '../SampleWorld';
import { SampleWorld } from '../SampleWorld';
import { useTripFlow } from '../useTripFlow';

/**
 * The name is the React key and must be unique, while a code may return with other settings:
 * CKIN02 appears loading, as best match and as newly assigned. Without settings the card is shown
 * with its defaults.
 */
const TRIPS: [name: string, code: FixtureCode, settings?: Partial<LegCardProps>][] = [
  ['As booked, back with a connection and two fares', 'RTOK01'],
  ['Running late', 'DELX13'],
  ['Moved by a schedule change', 'DELY05'],
  ['Cancelled', 'CANC04'],
  ['With a stop on board', 'HIDD08'],
  ['On standby', 'STBY11'],
  ['On several tickets, back overnight', 'MULT09'],
  ['Without its flights', 'BROK14'],
  ['Loading', 'CKIN02', { isLoading: true }],
  ['Original flight of a disruption', 'DELY05', { isIropsFlow: true, underlineDetails: true }],
  ['Best match', 'CKIN02', { disableIropsCurrenFlight: true, isBestMatch: true, showBasicInfo: true }],
  ['Newly assigned', 'CKIN02', { disableIropsCurrenFlight: true, isAssigned: true }],
];

export function LegCardSection() {
  // These pieces come from a hook, so they are taken once at the top of the component and not
  // inside the loop below.
  const { LayoverCancellation, ReravoZozSliderButtonsComponents } = useTripFlow().pieces;
  return (
    <GapView verticalSpacing={3}>
      {TRIPS.map(([name, code, settings]) => (
        <Sample key={name} name={name}>
          <TripInProgress code={code}>
            <Legs {...settings} />
          </TripInProgress>
        </Sample>
      ))}
      <Sample name="Both legs behind tabs">
        <TripInProgress code="RTOK01">
          <BothLegs />
        </TripInProgress>
      </Sample>
      <Sample name="Notice about a stop">
        <LayoverCancellation
          description="TH_LEG_NEW_SCHEDULE"
          icon={<CustomIcon name="SystemStayPlane16" />}
          arrivalAirport="HMO"
          layoverDuration="45 min"
        />
      </Sample>
      <Sample name="Managing the trip, and one on several tickets">
        <TripInProgress code="CKIN02">
          <ReravoZozSliderButtonsComponents />
        </TripInProgress>
        <TripInProgress code="MULT09">
          <ReravoZozSliderButtonsComponents />
        </TripInProgress>
      </Sample>
    </GapView>
  );
}

/** The cards show the one trip that a flow works on. */
function TripInProgress({ children, code }: PropsWithChildren<{ code: FixtureCode }>) {
  // The cache entry and the store must name the same trip, so both use the one names object. The
  // record goes in first, so the store does not point to an entry that is not there yet. The time
  // of last update is set to now in place of any that the fixture brings.
  const prepare = ({ cache, store }: World): void => {
    const record = { ...buildReservation(code), lastUpdated: new Date().toISOString() };
    const names = { pnr: record.reservationCode, lastName: record.lastName };
    cache.setQueryData(reservationKey(names), record);
    store.dispatch(setReservationKey(names));
  };
  // Two samples with the same code do not share data, since each use mounts its own world.
  return <SampleWorld prepare={prepare}>{children}</SampleWorld>;
}

/**
 * Renders one card for each leg of the current trip, so a return trip gives two.
 */
function Legs(settings: Partial<LegCardProps>) {
  const { FareFamilyIconText, ReravoZozComponent } = useTripFlow().pieces;
  // The legs are worked out for the minute that the hook returns, because what a card says can
  // depend on the time.
  const { legCollectionInfo } = useFlightDetail().flightDetailLegs(useMinute());
  // The settings are spread last, so they win over the leg and the index if they hold those too.
  // The fare is passed as a child and taken from the same leg as the card.
  return legCollectionInfo.map((entry, index) => (
    <ReravoZozComponent key={entry.legCode} legInfo={entry} indexOfLeg={index} {...settings}>
      <FareFamilyIconText fareFamily={entry.leg.fareFamily} segments={entry.leg.segments} isNewBF />
    </ReravoZozComponent>
  ));
}

/**
 * Hands over the whole collection at once, where the list above makes a card for each leg. It
 * needs the surrounding world in the same way.
 */
function BothLegs() {
  const { SimpleReravoZozRT } = useTripFlow().pieces;
  return (
    <SimpleReravoZozRT
      legInfo={useFlightDetail().flightDetailLegs(useMinute()).legCollectionInfo}
      paddingHorizontalContainer={0}
    />
  );
}
