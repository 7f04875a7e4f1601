/*
 * Runs the last step of check-in and shows its progress, its failure to get an answer, or its
 * outcome. useCheckinReviewController holds the state, and its flags decide which blocks appear;
 * the same object feeds the outcome and the footer. Actions works out from the confirmed
 * passengers whether there are boarding passes to open.
 */
import styled from 'styled-components/native';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { GeneralLoader } from '@/design-system/components/loaders/GeneralLoader';
import { TextBase } from '@/design-system/components/text/TextBase';
import { EVERY_LEG, useButtonInSight } from '../../boarding-pass/bar/buttonInSight';
import { withInfants } from '../../models/checkinProgress';
import { CheckinFlightInfo } from './CheckinFlightInfo';
import { CheckinNotOkBoard, Notice } from './notices';
import type { Review } from './useCheckinReviewController';
import { useCheckinReviewController } from './useCheckinReviewController';

/** The last step: it sends the check-in, and tells who is checked in and who is not. */
export function CheckinReview() {
  const review = useCheckinReviewController();
  const { checkinIsResolve, isCheckinNotOkToBoard, isLoading, showHandleRetry } = review;
  // The footer is withheld while loading, so nobody is offered a retry or the way back before the
  // outcome is known.
  return (
    <FlowScreen footer={!isLoading && <Actions {...review} />}>
      {isLoading && <CheckinReviewLoader />}
      {showHandleRetry && (
        <Notice title="CKI_CONFIRMATION_NO_ANSWER" texts={['CKI_CONFIRMATION_NO_ANSWER_DETAILS']} />
      )}
      {checkinIsResolve && isCheckinNotOkToBoard && <CheckinNotOkBoard {...review} />}
      {checkinIsResolve && <CheckinFlightInfo {...review} />}
    </FlowScreen>
  );
}

/**
 * Offers up to three buttons: the passes, a retry and the way back to the trip.
 */
function Actions({
  backToTrip,
  canRetry,
  confirmed,
  currentFlight,
  openBoardingPasses,
  refreshView,
}: Review) {
  // Somebody whose pass is unknown counts as a holder, so a missing answer about the pass does not
  // hide the button. Only a passenger known to have none is left out.
  const holders = confirmed.filter(({ hasBoardingPass, isPassUnknown }) => hasBoardingPass || isPassUnknown);
  // The count is taken after withInfants, because the confirmed list is keyed by chosen adults and
  // an infant's pass would otherwise be missing from the number on the button.
  const passes = withInfants(
    currentFlight,
    holders.map((each) => each.passengerNameNumber),
  ).length;
  // Called on every render, with false when there is no pass button, as a hook may not sit behind
  // a condition.
  useButtonInSight(EVERY_LEG, passes > 0);
  // The way back is the filled button only when it stands alone; beside passes or a retry it steps
  // down to a text button. Passes and retry can appear together, as when some passengers are
  // checked in and others can be tried again.
  return (
    <>
      {passes > 0 && (
        <AppButton
          copyID="CKI_CONFIRMATION_OPEN_BP"
          copyIDOptions={{ count: passes }}
          onPress={openBoardingPasses}
        />
      )}
      {canRetry && <AppButton copyID="TH_ERROR_REFRESH" onPress={refreshView} />}
      <AppButton
        appearance={passes > 0 || canRetry ? 'text' : 'filled'}
        copyID="CKI_CHECKIN_BACK_TO_TRIP"
        onPress={backToTrip}
      />
    </>
  );
}

/**
 * Has the role of a status, so that a screen reader can announce that the check-in is being sent.
 */
const CheckinReviewLoader = () => (
  <Waiting role="status">
    <GeneralLoader />
    <TextBase copyID="CKI_CHECK_IN_IN_PROCESS" textType="title3" align="center" role="heading" />
    <TextBase copyID="CKI_CHECK_IN_IN_PROCESS_DETAILS" fontColor="TextSeconday" align="center" />
  </Waiting>
);

const Waiting = styled(News)`
  align-items: center;
  gap: 8px;
  margin-top: 120px;
`;
