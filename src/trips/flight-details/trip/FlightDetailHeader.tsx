/*
 * Chooses the title of the flight details from the leg's number and the type of trip, and closes
 * the modal from the header's back control.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { closeScreen } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { TripType } from '@/core/reservation/tripType';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { TextBase } from '@/design-system/components/text/TextBase';

interface FlightDetailHeaderProps {
  /** 1 for the first leg of the trip. */
  legNumber?: number;
  /** A `TripType` value. */
  tripType: string;
}

/**
 * The order matters: without a number, or with 0, the title is the general one even on a
 * multi-city trip. Otherwise multi-city comes before the choice by number, so leg 2 is a return
 * only on other trips.
 */
function titleOf({ legNumber, tripType }: FlightDetailHeaderProps): CopyId {
  if (!legNumber) return 'TH_RERAVOZOZ_FLIGHT_DETAILS';
  if (tripType === TripType.MULTI_CITY) return 'TH_TRAVEL_HUB_MULTICITY_LEG';
  return legNumber === 1 ? 'TH_TRAVEL_HUB_DEPARTURE' : 'TH_TRAVEL_HUB_RETURN';
}

export function useFlightDetailHeaderController(leg: FlightDetailHeaderProps) {
  const navigation = useNavigation();
  return { closeModal: (): void => closeScreen(navigation), title: titleOf(leg) };
}

/** Says which leg of the trip is on show, and leads back. */
export function FlightDetailHeader(leg: FlightDetailHeaderProps) {
  const { closeModal, title } = useFlightDetailHeaderController(leg);
  // The number is passed with every title, for texts that have a place for it.
  const component = (
    <TextBase copyID={title} copyIDOptions={{ num: leg.legNumber }} textType="body2" role="heading" bold />
  );
  return (
    <CustomHeader
      isModal
      setHeaderColorWithTheme
      customGoBack={closeModal}
      customHeaderTitle={{ component }}
    />
  );
}
