import { useAirports } from '@/core/cms/airports/useAirports';
import { CheckinScreens } from '@/core/navigation/routes';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ReravoZozUpgradeButtons } from '../../lists/ReravoZozUpgradeButtons';
import { CheckinReviewPromos } from '../../promotions/CheckinReviewPromos';
import { Column } from '../parts';
import { ConfirmedCard } from './ConfirmedCard';
import { FailedCheckinReason, NotifyBoardingPass } from './notices';
import { getTitleAndMessages } from './outcome';
import type { Review } from './useCheckinReviewController';

/** The outcome of a check-in that was answered. */
export function CheckinFlightInfo(review: Review) {
  const { confirmed, isCheckinNotOkToBoard, isQueued, left, notOk, reason } = review;
  const isSomebodyIn = confirmed.length > 0;
  // Beside a confirmation, the board has said all about those who may not board.
  const needsReason = !isSomebodyIn || left.length > notOk.length;
  return (
    <>
      {isSomebodyIn && <Confirmation {...review} />}
      {needsReason && (
        <FailedCheckinReason reason={reason} isHeading={!isSomebodyIn && !isCheckinNotOkToBoard} />
      )}
      {isQueued && <NotifyBoardingPass />}
      {isSomebodyIn && (
        <ReravoZozUpgradeButtons
          legCode={review.currentLegCode}
          screenName={CheckinScreens.CHECKING_REVIEW}
        />
      )}
      {isSomebodyIn && <CheckinReviewPromos />}
    </>
  );
}

function Confirmation(review: Review) {
  const { chosen, confirmed, currentFlight, currentLegCode, isCheckinNotOkToBoard, isQueued } = review;
  const { city } = useAirports();
  const destination = currentFlight.getArrivalInfoByLegCode(currentLegCode)?.arrivalAirport ?? '';
  const { title, message, subMessage } = getTitleAndMessages({
    confirmed,
    currentFlight,
    flightDestination: city(destination) || destination,
    isEarlyCheckin: isQueued,
    totalNumFlights: currentFlight.getSegmentsByLegCode(currentLegCode).length,
    totalNumPassengers: chosen.length,
  });
  const [heading, ...lines] = [title, message, subMessage].filter((text) => text !== null);
  return (
    <>
      <Column $gap={4} aria-live="polite">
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
      <ConfirmedCard {...review} />
    </>
  );
}
