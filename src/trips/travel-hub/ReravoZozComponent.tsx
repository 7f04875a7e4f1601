import styled from 'styled-components/native';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { GAP_SIZE, HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { FareFamilyIconText } from '../leg-card/fare-family/FareFamilyIconText';
import { ReravoZozComponent as LegCard } from '../leg-card/ReravoZozComponent';
import { ReravoZozSliderButtonsComponents } from '../manage/ReravoZozSliderButtonsComponents';
import { LastUpdated } from './details/LastUpdated';
import { ReravoZozHeader as Summary } from './details/ReravoZozHeader';
import { MultipleTickets } from './itinerary/MultipleTickets';
import { NoItineraryBottomSheetModal } from './itinerary/NoItineraryBottomSheetModal';
import { ReravoZozRenderTabs } from './legs/ReravoZozRenderTabs';
import { NextStepCard } from './next-step/NextStepCard';
import { HertzOfferBannerComponent } from './offers/HertzOfferBannerComponent';
import { RideOfferSheet } from './offers/ride/RideOfferSheet';
import { TripFrame } from './TripFrame';
import { TripSkeleton } from './TripSkeleton';
import { ReravoZozTravelers } from './travelers/ReravoZozTravelers';
import { useTravelHub } from './useTravelHub';

/** Everything about one trip, from what the traveller does next down to offers. */
export function ReravoZozComponent() {
  const hub = useTravelHub();
  const { destination, entry, isPrevUpgrade, state } = hub;

  if (state === 'loading') return <TripSkeleton />;
  if (state === 'missing') {
    return (
      <TripFrame isPrevUpgrade={isPrevUpgrade}>
        <FullScreenError
          customTitle="TH_TRIP_MISSING_TITLE"
          customMessage="TH_TRIP_MISSING_DESC"
          hasDescription
          hasRefreshButton
          isAlert={false}
          onRefresh={hub.tryAgain}
        />
      </TripFrame>
    );
  }
  return (
    <TripFrame destination={destination} hasMenu isPrevUpgrade={isPrevUpgrade}>
      <Body stickyHeaderIndices={[1]}>
        <Head>
          <Summary showToastClipboard={hub.showToastClipboard} />
        </Head>
        <ReravoZozRenderTabs />
        <Sections>
          {entry && state === 'ready' && (
            <>
              <Now>
                <LegCard legInfo={entry} indexOfLeg={hub.indexOfLeg}>
                  <FareFamilyIconText
                    fareFamily={entry.leg.fareFamily}
                    segments={entry.leg.segments}
                    isNewBF={hub.isNewBF}
                  />
                </LegCard>
                <NextStepCard entry={entry} />
                <LastUpdated />
              </Now>
              <Section>
                <ReravoZozSliderButtonsComponents screen="ReravoZoz" isCommercial={hub.isCommercial} />
                <MultipleTickets />
              </Section>
              <ReravoZozTravelers currentLegCode={entry} />
              <HertzOfferBannerComponent />
              <RideOfferSheet />
            </>
          )}
        </Sections>
      </Body>
      <NoItineraryBottomSheetModal isVisible={hub.hasErrorItinerary} />
    </TripFrame>
  );
}

const Body = styled.ScrollView`
  flex: 1;
`;

/** Leaves the picture above it in sight. */
const Head = styled.View`
  padding: 56px ${HORIZONTAL_PADDING}px ${GAP_SIZE}px;
`;

const Sections = styled.View`
  gap: ${VERTICAL_PADDING}px;
  padding: ${2 * GAP_SIZE}px ${HORIZONTAL_PADDING}px ${2 * VERTICAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const Now = styled.View`
  gap: 12px;
`;

const Section = styled.View``;
