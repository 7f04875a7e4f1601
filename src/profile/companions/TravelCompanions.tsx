/*
 * Chooses between the review and the form of a companion from the route parameters, and sets the
 * title to match.
 */
import type { ScreenProps } from '@/core/navigation/navigation';
import { ProfileScreen } from '../frame/ProfileScreen';
import type { ProfileDataParams } from '../routes';
import { CompanionForm } from './CompanionForm';
import { CompanionReview } from './CompanionReview';

type Props = ScreenProps<ProfileDataParams, 'TravelCompanions'>;

function useTravelCompanionsController({ route: { params } }: Props) {
  // The parameters are absent when a companion is added from the list, hence the empty default.
  const { showReview, travelerId } = params ?? {};
  const formTitle = travelerId ? 'CKI_PASSENGERINFO_PAX_INFO' : 'ZQR_ACCOUNT_BUTTON_NEW_COMPANION';
  return {
    showReview: showReview === true,
    title: showReview === true ? 'ZQR_TRAVEL_COMPANION_TRAVEL' : formTitle,
    travelerId,
  } as const;
}

/** One companion: looked over, changed, or added. */
export function TravelCompanions(props: Props) {
  const { showReview, title, travelerId } = useTravelCompanionsController(props);
  // The key gives each companion a fresh form. Without an id the traveler from the frame is not
  // passed on, so the form starts empty.
  return (
    <ProfileScreen screen="TravelCompanions" title={title} travelerId={travelerId}>
      {(traveler) =>
        showReview ? (
          <CompanionReview traveler={traveler} />
        ) : (
          <CompanionForm key={travelerId} companion={travelerId ? traveler : undefined} />
        )
      }
    </ProfileScreen>
  );
}
