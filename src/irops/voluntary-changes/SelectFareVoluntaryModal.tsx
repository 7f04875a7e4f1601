/*
 * Lays out the modal in which a fare is taken: a header, the flights picked, then the fares for
 * them, in one scrolling column. Both parts read the exchange in progress for themselves, so
 * nothing is passed down to them. The current trip is read at the top only to describe a crash,
 * should one of the parts fail.
 */
import styled from 'styled-components/native';
import { useScrollEnd } from '@/design-system/components/containers/AboveBar';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { CrashGuard } from '@/reservation/flight-details/CrashGuard';
import { ReravoZozComponent } from '@/reservation/leg-card/ReravoZozComponent';
import { IROPS } from '@/telemetry/screens/boundaries';
import { FaresVoluntaryChanges } from './FaresVoluntaryChanges';
import { useSelectFareVoluntaryModalController } from './useSelectFareVoluntaryModalController';

/**
 * Depends on no props or state, so one element serves each render.
 */
const title = <HeaderTitle title="IROPS_FARE_OPTIONS_TITLE" />;

/**
 * Where a traveller who changes a trip takes a fare for the new flight. Whoever opens it puts the flights and their
 * fares into the exchange in progress first.
 */
export default function SelectFareVoluntaryModal() {
  // Read outside the guard, so that the name and code are at hand when something below it has
  // crashed.
  const { lastName, reservationCode } = useFlightDetail().currentFlight;
  return (
    <CrashGuard errorData={() => ({ boundaryType: IROPS.SELECTFARE_VOLUNTARY, lastName, reservationCode })}>
      <Screen>
        <CustomHeader isModal customHeaderTitle={{ component: title }} />
        <Body contentContainerStyle={useScrollEnd(0)}>
          <PickedFlights />
          <FaresVoluntaryChanges />
        </Body>
      </Screen>
    </CrashGuard>
  );
}

/**
 * A component of its own, so that its hook runs below the CrashGuard; called in the modal itself,
 * an error from it would be thrown outside the guard.
 */
function PickedFlights() {
  const { isRoundTrip, legCollectionInfo } = useSelectFareVoluntaryModalController();
  // Headings appear for a round trip only. The first leg in the list is headed as the departure
  // and the ones after it as the return, which relies on the controller listing the departure
  // first.
  return (
    <Flights>
      {legCollectionInfo.map((leg, index) => (
        <Flight key={leg.legCode}>
          {isRoundTrip && (
            <TextBase
              copyID={index === 0 ? 'TH_TRAVEL_HUB_DEPARTURE' : 'TH_TRAVEL_HUB_RETURN'}
              textType="headline"
            />
          )}
          <ReravoZozComponent
            legInfo={leg}
            indexOfLeg={0}
            disableIropsCurrenFlight
            hideBottomButtons
            showBasicInfo
          />
        </Flight>
      ))}
    </Flights>
  );
}

const Screen = styled.View`
  width: 100%;
  height: 100%;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const Body = styled.ScrollView`
  flex: 1;
`;

/**
 * Twice the gap within a flight, so that a heading stands visibly closer to its own flight than to
 * the one before.
 */
const Flights = styled.View`
  gap: ${2 * GAP_SIZE}px;
  padding: ${HORIZONTAL_PADDING}px;
`;

const Flight = styled.View`
  gap: ${GAP_SIZE}px;
`;
