/*
 * Builds the page on which a traveller checks a voluntary change before paying for it. The
 * exported component reads the reservation just to label the boundary, then mounts the inner one,
 * where a single controller hook supplies the legs, fare, passengers, price and the step to
 * payment. Those values flow down as props, so nothing here fetches or keeps state of its own. How
 * the new flight is drawn depends on the number of legs: tabs for several, one card for a single
 * leg.
 */
import { formatPriceCurrency } from '@/core/money/money';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { FareFamilyIconText } from '@/reservation/leg-card/fare-family/FareFamilyIconText';
import { ReravoZozComponent } from '@/reservation/leg-card/ReravoZozComponent';
import { AnimatedProvider } from '@/reservation/leg-card/round-trip/AnimatedProvider';
import { RoundTrip } from '@/reservation/leg-card/round-trip/RoundTrip';
import { IROPS } from '@/telemetry/screens/boundaries';
import { PassengersBestMatch } from '../alternatives/PassengersBestMatch';
import { HeaderIrops } from '../shell/HeaderIrops';
import { IropsBoundary } from '../shell/IropsBoundary';
import { CabinKept } from '../voluntary-changes/CabinKept';
import { OriginalFlight } from './OriginalFlightModal';
import { useFlightSummaryVoluntaryChangesController } from './useFlightSummaryVoluntaryChangesController';

/** The new flight and its fare beside the booked flight, before the change is paid. */
export function FlightSummaryVoluntaryChanges() {
  // The fallback uses || and not ??, so an empty name or code is also reported as a dash.
  const { lastName, reservationCode } = useFlightDetail().currentFlight;
  return (
    <IropsBoundary
      boundaryType={IROPS.FLIGHTSUMMARY_VOLUNTARY}
      errorData={{ lastName: lastName || '-', reservationCode: reservationCode || '-' }}
    >
      <Summary />
    </IropsBoundary>
  );
}

/**
 * Kept apart from the exported component so that the controller hook runs below the boundary.
 * Called one level higher, an error thrown in it would arise outside the boundary that is meant to
 * catch it.
 */
function Summary() {
  const summary = useFlightSummaryVoluntaryChangesController();
  // The price may be absent; the footer then gets that empty value instead of a formatted amount.
  // The button doesn't look at the price: it is held back by isSelected alone and shows its
  // progress through isLoading.
  const { cities, continueToPayment, fareFamily, isLoading, isSelected, legs, price, route } = summary;
  return (
    <>
      <HeaderIrops title="IROPS_FLIGHTSUMMARY_TITLE" subTitle={route} />
      <FlowScreen
        heading="TH_RERAVOZOZ_TRIP_TO"
        headingOptions={cities}
        detail="IROPS_FLIGHTSUMMARY_SUBTITLE"
        footer={
          <TotalFooter amount={price && formatPriceCurrency(price.total, price.currencyCode)}>
            <AppButton
              copyID="TH_CART_REVIEW_AND_PAY"
              isDisabled={!isSelected}
              isLoading={isLoading}
              onPress={continueToPayment}
            />
          </TotalFooter>
        }
      >
        <NewFlight legs={legs} fareFamily={fareFamily} firstNew={summary.firstNew} />
        <CabinKept fareFamily={fareFamily} />
        <PassengersBestMatch passengers={summary.passengers} seatOf={summary.seatOf} />
        <OriginalFlight isVoluntary />
      </FlowScreen>
    </>
  );
}

/**
 * Taken from the controller's return type, so a change to these fields there shows up here as a
 * type error.
 */
type NewFlightProps = Pick<
  ReturnType<typeof useFlightSummaryVoluntaryChangesController>,
  'fareFamily' | 'firstNew' | 'legs'
>;

/** The new legs, all in the one fare that was chosen. */
function NewFlight({ fareFamily, firstNew, legs }: NewFlightProps) {
  const [leg] = legs;
  if (legs.length > 1)
    return (
      <AnimatedProvider firstTab={firstNew}>
        <Column>
          <RoundTrip
            legInfo={legs}
            fareFamily={fareFamily}
            bottomTabSpacing={2}
            disableIropsCurrenFlight
            isExpandTabsToFullWidth
            isRecommendedFlightView
            showBasicInfo
            underlineDetails
            underlineFares
          />
        </Column>
      </AnimatedProvider>
    );
  // With no legs at all, leg is undefined and no card is drawn. A single leg takes its fare as a
  // child of the card, while the round trip above receives it as a prop.
  return (
    leg && (
      <ReravoZozComponent
        legInfo={leg}
        indexOfLeg={0}
        disableIropsCurrenFlight
        showBasicInfo
        underlineDetails
      >
        <FareFamilyIconText fareFamily={fareFamily} modalStackBehavior="push" underlineFares />
      </ReravoZozComponent>
    )
  );
}
