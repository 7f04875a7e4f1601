/*
 * Shows what a finished check-in came to, choosing the blocks by outcome. When it was refused or
 * nobody may board yet, the chosen passengers are listed with the reason and nothing is promoted.
 * Any other outcome leads to Confirmation, which draws the heading and the flight card, followed
 * by upgrades and offers. The same review object is passed down throughout, so the parts agree on
 * who is confirmed and who is left.
 */
import { useAirports } from '@/core/cms/airports/useAirports';
import { CheckinScreens } from '@/core/navigation/routes';
import { News } from '@/design-system/components/alerts/News';
import { Column } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ReravoZozUpgradeButtons } from '../../lists/ReravoZozUpgradeButtons';
import { AfterCheckin } from '../../promotions/AfterCheckin';
import { CheckinReviewPromos } from '../../promotions/CheckinReviewPromos';
import { ConfirmedCard, LeftCard } from './ConfirmedCard';
import { FailedCheckinReason, NotifyBoardingPass } from './notices';
import { getTitleAndMessages } from './outcome';
import type { Review } from './useCheckinReviewController';

/** The outcome of a check-in once it is known. */
export function CheckinFlightInfo(review: Review) {
  const { currentLegCode, isQueued, outcome, reason } = review;
  // The place of the reason differs: a refusal opens with it as the heading, while for
  // notOkToBoard it follows the card, and only if there is a description to show.
  if (outcome === 'notOkToBoard' || outcome === 'refused')
    return (
      <>
        {outcome === 'refused' && <FailedCheckinReason reason={reason} isHeading />}
        <LeftCard {...review} />
        {outcome === 'notOkToBoard' && reason.description !== '' && (
          <FailedCheckinReason reason={reason} isHeading={false} />
        )}
        {isQueued && <NotifyBoardingPass />}
      </>
    );
  // At least part of the check-in counts here. For partlyCheckedIn the reason comes below the
  // confirmation and without heading style, since the confirmation already has the heading.
  return (
    <>
      <Confirmation {...review} />
      {outcome === 'partlyCheckedIn' && <FailedCheckinReason reason={reason} isHeading={false} />}
      {isQueued && <NotifyBoardingPass />}
      <ReravoZozUpgradeButtons legCode={currentLegCode} screenName={CheckinScreens.CHECKING_REVIEW} />
      <AfterCheckin legCode={currentLegCode} />
      <CheckinReviewPromos />
    </>
  );
}

/**
 * Turns the numbers of the check-in into words and sets them above the card.
 */
function Confirmation(review: Review) {
  const { confirmed, currentFlight, currentLegCode, isCheckinNotOkToBoard, isQueued, left } = review;
  const { city } = useAirports();
  const destination = currentFlight.getArrivalInfoByLegCode(currentLegCode)?.arrivalAirport ?? '';
  // The passenger total is confirmed plus left: two checked in and one not makes 3, so the texts
  // can tell a full check-in from a partial one. The destination falls back to the airport code
  // when no city name is found.
  const { title, message, subMessage } = getTitleAndMessages({
    confirmed,
    currentFlight,
    flightDestination: city(destination) || destination,
    isEarlyCheckin: isQueued,
    totalNumFlights: currentFlight.getSegmentsByLegCode(currentLegCode).length,
    totalNumPassengers: confirmed.length + left.length,
  });
  // The first text that is not null becomes the heading and the others become lines below it. With
  // message null, the title is the heading and subMessage the only line.
  const [heading, ...lines] = [title, message, subMessage].filter((text) => text !== null);
  return (
    <>
      <News role="status">
        <Column $gap={4}>
          <TextBase
            copyID={heading?.key}
            copyIDOptions={heading?.options}
            textType={isCheckinNotOkToBoard ? 'title3' : 'largeTitle3'}
            role="heading"
          />
          {lines.map(({ key, options }) => (
            <TextBase
              key={key}
              copyID={key}
              copyIDOptions={options}
              textType="body1"
              fontColor="TextSeconday"
              isMasked
            />
          ))}
        </Column>
      </News>
      <ConfirmedCard {...review} />
    </>
  );
}
