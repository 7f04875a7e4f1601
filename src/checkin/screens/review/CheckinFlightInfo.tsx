import { useAirports } from '@/core/cms/airports/useAirports';
import { CheckinScreens } from '@/core/navigation/routes';
import { Column } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ReravoZozUpgradeButtons } from '../../lists/ReravoZozUpgradeButtons';
import { AfterCheckin } from '../../promotions/AfterCheckin';
import { CheckinReviewPromos } from '../../promotions/CheckinReviewPromos';
import { ConfirmedCard, LeftCard } from './ConfirmedCard';
import { FailedCheckinReason, NotifyBoardingPass } from './notices';
import { getTitleAndMessages } from './outcome';
import type { Review } from './useCheckinReviewController';
import { FALLBACK_REASON } from './useReasonsFailedCKI';

/** The outcome of a check-in once it is known. */
export function CheckinFlightInfo(review: Review) {
  const { confirmed, isCheckinNotOkToBoard, isExplained, isQueued, reason } = review;
  const isSomebodyIn = confirmed.length > 0;
  const isHeading = !isSomebodyIn && !isCheckinNotOkToBoard;
  // The built-in advice is to try again.
  const hasAdvice = !isExplained || reason !== FALLBACK_REASON;
  return (
    <>
      {isSomebodyIn && <Confirmation {...review} />}
      {isHeading && (
        <FailedCheckinReason reason={hasAdvice ? reason : { ...reason, description: '' }} isHeading />
      )}
      {!isSomebodyIn && <LeftCard {...review} />}
      {!isHeading && (isSomebodyIn ? !isExplained : hasAdvice) && (
        <FailedCheckinReason reason={reason} isHeading={false} />
      )}
      {isQueued && <NotifyBoardingPass />}
      {isSomebodyIn && (
        <ReravoZozUpgradeButtons
          legCode={review.currentLegCode}
          screenName={CheckinScreens.CHECKING_REVIEW}
        />
      )}
      {isSomebodyIn && <AfterCheckin legCode={review.currentLegCode} />}
      {isSomebodyIn && <CheckinReviewPromos />}
    </>
  );
}

function Confirmation(review: Review) {
  const { confirmed, currentFlight, currentLegCode, isCheckinNotOkToBoard, isQueued, left } = review;
  const { city } = useAirports();
  const destination = currentFlight.getArrivalInfoByLegCode(currentLegCode)?.arrivalAirport ?? '';
  const { title, message, subMessage } = getTitleAndMessages({
    confirmed,
    currentFlight,
    flightDestination: city(destination) || destination,
    isEarlyCheckin: isQueued,
    totalNumFlights: currentFlight.getSegmentsByLegCode(currentLegCode).length,
    totalNumPassengers: confirmed.length + left.length,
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
