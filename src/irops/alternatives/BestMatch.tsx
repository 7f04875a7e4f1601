/*
 * Shows the flight offered in place of a disrupted one, or a screen that explains why there is
 * none. `Offer` calls the controller once and spreads its whole result into `Proposal` or
 * `NoOffer`, so the buttons, the texts and the contact modal work on the same state. `hasNoWay`
 * decides between the two. Within `NoOffer`, `hasFailed` then tells a failed search from one that
 * found nothing.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { asIs, useTranslate } from '@/core/copy/translate';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { NoticeCard } from '@/design-system/components/flow/NoticeCard';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { FareFamilyIconText } from '@/reservation/leg-card/fare-family/FareFamilyIconText';
import { ReravoZozComponent } from '@/reservation/leg-card/ReravoZozComponent';
import { IROPS } from '@/telemetry/screens/boundaries';
import { OriginalFlight } from '../change/OriginalFlightModal';
import { ButtonRefund } from '../refund/ButtonRefund';
import type { Disruption } from '../rules/disruption';
import { IropsBoundary } from '../shell/IropsBoundary';
import { ModalMessage } from '../shell/ModalMessage';
import { OfferHeader } from './OfferHeader';
import { PassengersBestMatch } from './PassengersBestMatch';
import { useBestMatchController } from './useBestMatchController';
import { useLiveOffer } from './useLiveOffer';

/** The flight that the airline offers in place of a disrupted one, and the ways to something else. */
export const BestMatch = () => (
  <IropsBoundary boundaryType={IROPS.BEST_MATCH}>
    <OfferHeader />
    <Offer />
  </IropsBoundary>
);

/** On the button that goes on: who only has to wait a little longer agrees, all others choose a flight. */
const continueButtomText = (
  { isCommercial, typeDisclaimerEffect }: Disruption,
  isAssigned: boolean,
): CopyId =>
  isAssigned && isCommercial && typeDisclaimerEffect === FLIGHT_STATUS.DELAYED
    ? 'IROPS_NEW_FLIGHT_UNDERSTOOD'
    : 'IROPS_BEST_MATCH_ACCEPT';

/**
 * Derived from the controller, so a member added there reaches both screens without a change here,
 * and one removed shows up as a type error where it is used.
 */
type Props = ReturnType<typeof useBestMatchController>;

/**
 * A failed search takes precedence over an empty one. The modal and `NoOffer` both take their
 * title from here, which keeps them from contradicting each other.
 */
const noFlightTitle = ({ hasFailed }: Props): CopyId =>
  hasFailed ? 'IROPS_ALTERNATIVE_FAILED' : 'IROPS_MODAL_NO_FLIGHTS';

/**
 * The modal stands outside the choice between the two screens, so it can open over either and
 * keeps its place when one replaces the other. Calling the controller again further down would
 * give that part a state of its own.
 */
function Offer() {
  const offer = useBestMatchController();
  return (
    <>
      {offer.hasNoWay ? <NoOffer {...offer} /> : <Proposal {...offer} />}
      <ModalMessage
        visible={offer.isModalContactOpen}
        titCopyID={noFlightTitle(offer)}
        desCopyID={offer.isHemmedIn ? 'IROPS_OTHER_FLIGHT_TOO' : 'IROPS_MODAL_CONTACT'}
        buttonCopyID="IROPS_CONTACT_BUTTON"
        onPress={offer.redirectToContact}
        onRequestClose={() => offer.setIsModalContactOpen(false)}
      />
    </>
  );
}

/**
 * `isAssigned` switches the heading, the text and the card between a flight already given to the
 * traveller and one merely proposed. The two actions guard each other in part: while the flight is
 * being accepted, the search button is disabled. The check-in notice and the passengers wait for
 * `bestMatchFlight`, while the card is there from the start and shows its loading state.
 */
function Proposal(offer: Props) {
  const { bestMatchFlight, isAssigned, isLoadingBestMatchCard } = offer;
  // The card takes `flight` from here, but the button and the passengers depend on
  // `bestMatchFlight`. `flight` can still be missing while the card loads, hence the optional
  // access to its fare family.
  const { flight, isSoon } = useLiveOffer(bestMatchFlight);
  const translateNow = useTranslate();
  // `detail` takes a single text, so the two sentences are translated first and joined with a
  // space. The result is no longer a copy id, which is why it goes through `asIs`.
  const instructions = `${translateNow('IROPS_BEST_MATCH_INSTRUCTIONS_ONE')} ${translateNow('IROPS_BEST_MATCH_INSTRUCTIONS_TWO')}`;
  return (
    <FlowScreen
      heading={isAssigned ? 'IROPS_NEW_FLIGHT_ASSIGNED_TITLE' : 'IROPS_BEST_MATCH_TITLE'}
      detail={isAssigned ? 'IROPS_NEW_FLIGHT_ASSIGNED_TEXT' : asIs(instructions)}
      footer={
        <>
          <AppButton
            copyID={continueButtomText(offer.disruption, isAssigned)}
            isDisabled={!bestMatchFlight || isLoadingBestMatchCard}
            isLoading={offer.isLoadingAcceptFlight}
            onPress={offer.onPressSelectionFlight}
          />
          <AppButton
            appearance="outline"
            copyID="IROPS_BEST_MATCH_SEARCH"
            isDisabled={offer.isLoadingAcceptFlight}
            isLoading={offer.isLoadingButton}
            onPress={offer.navigateToAlternativeFlights}
          />
          <ButtonRefund screen={IROPS.BEST_MATCH} isLoadingBestMatchCard={isLoadingBestMatchCard} />
        </>
      }
    >
      <ReravoZozComponent
        legInfo={flight}
        indexOfLeg={0}
        isLoading={isLoadingBestMatchCard}
        isBestMatch={!isAssigned}
        isAssigned={isAssigned}
        isAlternativeFlightView={!isAssigned}
        disableIropsCurrenFlight
        showBasicInfo={!isSoon}
        underlineDetails
      >
        <FareFamilyIconText fareFamily={flight?.leg.fareFamily} modalStackBehavior="push" underlineFares />
      </ReravoZozComponent>
      {bestMatchFlight && offer.hasCheckin && (
        <NoticeCard
          icon="SystemStepCheckin24"
          title="IROPS_CKIN_CANCEL_WARNING"
          detail="IROPS_CKIN_CANCEL_REMINDER"
        />
      )}
      <OriginalFlight isAssigned={isAssigned} />
      {bestMatchFlight && <PassengersBestMatch passengers={offer.passengers} seatOf={offer.seatOf} />}
    </FlowScreen>
  );
}

/** In place of an offer: no flight was found, or the search has failed. The airline’s people can still help. */
function NoOffer(offer: Props) {
  // `as const` keeps the detail a literal type; as a plain string it would not be accepted as a
  // copy id. When the traveller is not hemmed in there is no detail at all.
  const words = {
    title: noFlightTitle(offer),
    detail: offer.isHemmedIn ? ('IROPS_OTHER_FLIGHT_TOO' as const) : undefined,
  };
  // The main button follows the cause: after a failure the search can be repeated, while after an
  // empty result the traveller is sent to the contact. The refund and the original flight are
  // offered in both cases.
  return (
    <FlowScreen
      footer={
        <>
          {offer.hasFailed ? (
            <AppButton copyID="TH_BAGS_ANCILLARIES_TRY_AGAIN" onPress={offer.searchAgain} />
          ) : (
            <AppButton copyID="IROPS_CONTACT_BUTTON" onPress={offer.redirectToContact} />
          )}
          <ButtonRefund screen={IROPS.BEST_MATCH} />
        </>
      }
    >
      {offer.hasFailed ? <ScreenNotLoaded {...words} /> : <Outcome kind="empty" {...words} />}
      <OriginalFlight />
    </FlowScreen>
  );
}
