/*
 * Starts the flight search over when birth dates do not fit the ages that were searched. What was
 * typed is remembered, the party and the passenger types are stored anew, and the traveller goes
 * back to the flight options.
 */
import { useNavigation } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { askBeforeExtrasGo } from '../cart/askBeforeExtrasGo';
import { useProducts } from '../cart/useProducts';
import { useChosenFlights } from '../funnel/FlightOptionsProvider';
import type { ProfileTraveler } from '../model/searchForm';
import type { BookingFlowParams } from '../routes';
import { usePassengers } from '../store/bookingForm';
import { setParty, setPassengers } from '../store/bookingFormSlice';
import type { RetypedPassenger } from './birthDates';
import { changePaxType } from './birthDates';
import { rememberPassengers } from './known';
import type { PassengerDraft } from './passengerDraft';
import { ageOf } from './passengerDraft';
import { peopleOf } from './passengerPicks';

interface Person {
  pick: ProfileTraveler;
  record: PassengerDraft;
}

/** Searches again where the fares were for other ages than the birth dates, with everybody and all they have typed. */
export function useSearchForAges() {
  const navigation = useNavigation<BookingFlowParams>();
  const dispatch = useAppDispatch();
  const passengers = usePassengers();
  const { products } = useProducts();
  const { resetFlightOptions } = useChosenFlights();

  const search = (people: readonly Person[], invalidPax: RetypedPassenger[]): void => {
    rememberPassengers(people.map(({ record }) => record));
    const party = people.map(({ pick, record: { passengerIndex, passengerInfo } }) => {
      const retyped = invalidPax.find((wrong) => wrong.passengerIndex === passengerIndex);
      // The place is cleared because it belonged to the old search. A corrected type wins over the
      // record's own: if passenger 2 is in `invalidPax`, its `newType` goes through `ageOf`, while
      // the others keep their type.
      return {
        pick: { ...pick, passengerIndex: undefined },
        type: ageOf(retyped?.newType ?? passengerInfo.type),
      };
    });
    dispatch(setParty(peopleOf(party)));
    dispatch(setPassengers(changePaxType({ invalidPax, passengers })));
    // The flights chosen so far were for the old types, so they are dropped before the flight
    // options show again.
    resetFlightOptions();
    navigation.popTo(BookingFlowScreens.FLIGHT_OPTIONS);
  };
  // The search is passed on as a callback, so nothing is stored or reset before
  // `askBeforeExtrasGo` runs it.
  return (people: readonly Person[], invalidPax: RetypedPassenger[]): void =>
    askBeforeExtrasGo(products, () => search(people, invalidPax));
}
