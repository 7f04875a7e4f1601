import { RefreshControl, ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { GAP_SIZE, HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { IropsDisclaimer } from '@/irops/banner/IropsDisclaimer';
import { FareFamilyIconText } from '@/reservation/leg-card/fare-family/FareFamilyIconText';
import { ReravoZozComponent as LegCard } from '@/reservation/leg-card/ReravoZozComponent';
import { Screens } from '@/telemetry/screens/customEvents';
import { LastUpdated } from './details/LastUpdated';
import { ReravoZozMainDetails } from './details/ReravoZozMainDetails';
import { ReravoZozTextButtonsComponents } from './details/ReravoZozTextButtonsComponents';
import { NoItineraryBottomSheetModal } from './itinerary/NoItineraryBottomSheetModal';
import { ReravoZozRenderTabs } from './legs/ReravoZozRenderTabs';
import { ManageTrip } from './ManageTrip';
import { CancelledLegs } from './next-step/CancelledLegs';
import { LeftBehindCards } from './next-step/LeftBehindCards';
import { NextStepCard } from './next-step/NextStepCard';
import { HertzOfferBannerComponent } from './offers/HertzOfferBannerComponent';
import { RideOfferNotice } from './offers/ride/RideOfferNotice';
import { TripFrame } from './TripFrame';
import { TripSkeleton } from './TripSkeleton';
import { ReravoZozTravelers } from './travelers/ReravoZozTravelers';
import { useTravelHub } from './useTravelHub';

/** Place of the tabs among the parts of the screen: they stay in sight. */
const TABS = [1];

/** Everything about one trip, from what the traveller does next down to offers. */
export function ReravoZozComponent() {
  const hub = useTravelHub();
  const { destination, isPrevUpgrade, state } = hub;
  const isKnown = state === 'ready' || state === 'withoutFlights';
  // One frame for all states: a new one would ask for the trip again, and after a failure do so for ever.
  return (
    <TripFrame destination={destination} hasMenu={isKnown} isPrevUpgrade={isPrevUpgrade}>
      {state === 'loading' && <TripSkeleton />}
      {state === 'missing' && (
        <FullScreenError
          customTitle="TH_TRIP_MISSING_TITLE"
          customMessage="TH_TRIP_MISSING_DESC"
          hasDescription
          hasRefreshButton
          isAlert={false}
          onRefresh={hub.tryAgain}
        />
      )}
      {/* The trip was removed in another window, or the traveller has just removed it and is on the way out. */}
      {state === 'gone' && (
        <FullScreenError
          customTitle="TH_TRIP_GONE_TITLE"
          customMessage="TH_TRIP_GONE_DESC"
          hasDescription
          isAlert={false}
        >
          <AppButton copyID="TH_TRIP_GONE_BUTTON" onPress={hub.openTrips} />
        </FullScreenError>
      )}
      {isKnown && <Trip {...hub} />}
      <NoItineraryBottomSheetModal isVisible={hub.hasErrorItinerary} />
    </TripFrame>
  );
}

function Trip({ disruption, entry, state, ...hub }: ReturnType<typeof useTravelHub>) {
  const isDisrupted = entry !== undefined && disruption.legCode === entry.legCode;
  const banner = (
    <IropsDisclaimer {...disruption.trip} screen={Screens.TRAVEL_HUB} isElsewhere={!isDisrupted} />
  );
  return (
    <ScrollView
      // New flights are read from the top, wherever the traveller was before the change.
      key={hub.legCodes}
      // Phones only; a browser has the menu for it, and marks texts when a mouse pulls.
      refreshControl={<RefreshControl refreshing={hub.isRefreshing} onRefresh={hub.refresh} />}
      stickyHeaderIndices={TABS}
    >
      <Head>
        <ReravoZozMainDetails showToastClipboard={hub.showToastClipboard} />
      </Head>
      <ReravoZozRenderTabs />
      <Sections>
        {entry && state === 'ready' && (
          <>
            <Group>
              <CancelledLegs />
              {!isDisrupted && !disruption.isCancelled && banner}
              <LegCard
                legInfo={entry}
                indexOfLeg={hub.indexOfLeg}
                isAssigned={isDisrupted && disruption.isOnOtherFlight}
              >
                <FareFamilyIconText
                  fareFamily={entry.leg.fareFamily}
                  segments={entry.leg.segments}
                  isNewBF={hub.isNewBF}
                />
              </LegCard>
              {isDisrupted && !hub.cannotWait && banner}
              <NextStepCard entry={entry} hasBanner={isDisrupted} />
              {isDisrupted && hub.cannotWait && banner}
              <LeftBehindCards legCode={entry.legCode} />
              <LastUpdated />
              <ReravoZozTextButtonsComponents currentLegCode={entry} />
            </Group>
            {!hub.isOver && <ManageTrip />}
            <ReravoZozTravelers currentLegCode={entry} />
            {hub.hasOffers && (
              <Group>
                <FailsAlone name="CarOffer">
                  <HertzOfferBannerComponent />
                </FailsAlone>
                <FailsAlone name="RideOffer">
                  {hub.firstLeg && <RideOfferNotice firstLeg={hub.firstLeg} />}
                </FailsAlone>
              </Group>
            )}
          </>
        )}
      </Sections>
    </ScrollView>
  );
}

/** Leaves the picture above it in sight. */
const Head = styled.View`
  padding: 56px ${HORIZONTAL_PADDING}px ${GAP_SIZE}px;
`;

const Sections = styled.View`
  gap: ${VERTICAL_PADDING}px;
  padding: ${2 * GAP_SIZE}px ${HORIZONTAL_PADDING}px ${2 * VERTICAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const Group = styled.View`
  gap: 12px;
`;
