/*
 * Runs the passenger step of the booking review: it turns the search form and the member's profile
 * into places, collects what is typed for them and saves the party to the booking. `partyOf`
 * derives the places from the stored party on each render, the form's values follow the places,
 * and `store` writes changes back. Typed text lives in the form until `entered` merges it into the
 * places, so every path that stores goes through `entered` first. `save` then puts the places in
 * the cart's order, builds the records, checks the ages and sends them.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { showGenericAlert } from '@/core/alerts/alerts';
import { translate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
import { PassengerTabs } from '@/core/reservation/travelerForms';
import { useAppDispatch } from '@/core/store/hooks';
import { formResolver, isValidRecord } from '@/core/validation/fieldRule';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import type { ProfileUser } from '@/member/profile/model/Travelers';
import { useProfileData } from '@/member/profile/useProfileData';
import { useSessionToken } from '@/member/session/useSessionToken';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { isSessionEnded, useProducts } from '../../cart/useProducts';
import { bookingCustomEvent } from '../../funnel/bookingCustomEvent';
import { navigateToBooker } from '../../funnel/navigateBooking';
import { checkInvalidPax, isValidPassengersBirthDate } from '../../passengers/birthDates';
import { getNewBCPassengerProfile } from '../../passengers/buildPassenger';
import { getIncompleteProfilePaxData } from '../../passengers/completeness';
import { recallPassengers, rememberPassengers } from '../../passengers/known';
import { toPassengersBody } from '../../passengers/passengerBodies';
import type { PassengerDraft } from '../../passengers/passengerDraft';
import { isContactPassenger } from '../../passengers/passengerDraft';
import { peopleOf } from '../../passengers/passengerPicks';
import { datesOf } from '../../passengers/tripDates';
import { useIsSameVisitor } from '../../passengers/useIsSameVisitor';
import { usePassenger } from '../../passengers/usePassenger';
import { useSearchForAges } from '../../passengers/useSearchForAges';
import type { BookingFlowParams } from '../../routes';
import { showRestrictionAlert, validatePassengerAgesWithProfile } from '../../search/party/ageRules';
import { useBookingForm } from '../../store/bookingForm';
import { setParty } from '../../store/bookingFormSlice';
import type { Place } from './party';
import { defaultPassenger, inCartOrder, namesAt, partyOf, pickOf, recordOf } from './party';
import type { Values } from './partyForm';
import { namesOf, PassengersSchema, rulesOf, typed, valuesOf, withValues } from './partyForm';

export function usePassengerDetailController() {
  const now = useMinute();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<BookingFlowParams>();
  const language = useLanguageCode();
  const form = useBookingForm();
  const { isLoggedIn } = useSessionToken();
  const { isCacheData, isLoadingRetrievedProfileData: isLoading, profileDataUiModel } = useProfileData();
  const { products } = useProducts();
  const { onSavePassengers } = usePassenger({ subFunnel: SubFunnels.WHO_IS_TRAVELING });
  const searchForAges = useSearchForAges();
  // Holds only the rows somebody has opened or closed, by passenger number. A missing entry means
  // no choice yet, and `isOpen` falls back to its default.
  const [opened, setOpened] = useState<Record<number, boolean>>({});

  const dates = datesOf(form);
  const { departureDate } = dates;
  const profile = isLoggedIn && isCacheData ? profileDataUiModel : undefined;
  const party = partyOf(now, form, profile);
  // Rules and values both come from the current party. react-hook-form takes changed `values` over
  // into the fields, so a party that has just been stored also replaces what the inputs show.
  const formMethods = useForm<Values>({
    mode: 'onTouched',
    resolver: formResolver<Values>(PassengersSchema(party)),
    values: Object.assign({}, ...party.map(valuesOf)),
  });
  const { errors, isDirty, isSubmitting } = formMethods.formState;
  // The form's own flag stays as it is when only the rules change, as they do when a saved traveller takes a place.
  const isValid = isValidRecord(PassengersSchema(party), useWatch({ control: formMethods.control }));

  const store = (places: Place[]): void => {
    dispatch(setParty(peopleOf(places)));
    // The profile goes with the login, and whoever came from it stays.
    const ofProfile = places.flatMap(({ passengerIndex, pick, type }) => {
      const passenger = profile?.getTravelerById(pick.id);
      return passenger
        ? getNewBCPassengerProfile({ departureDate, language, passenger, passengerIndex, type })
        : [];
    });
    rememberPassengers(ofProfile, false);
  };
  // Reads the fields at the moment of the call. A place held by a saved traveller keeps its pick,
  // as `withValues` takes typed names only for the others.
  const entered = (): Place[] => party.map((place) => withValues(place, formMethods.getValues()));
  const withTraveler = (passengerIndex: number, traveler?: ProfileUser): Place[] =>
    entered().map((place) => {
      if (place.passengerIndex !== passengerIndex) return place;
      // Somebody new gets a defined id rather than none: `defaultPassenger` counts only an
      // undefined id as open, so the member is not put back into a place that was cleared on
      // purpose.
      const pick = traveler ? pickOf(traveler) : { firstName: '', id: '' };
      return { ...place, pick: { ...pick, passengerIndex } };
    });

  // What was typed is handed over as soon as another screen covers this one: a login may come of that.
  const isSameVisitor = useIsSameVisitor();
  // An effect event sees the latest values although the listener is not registered anew on each
  // render. An untouched form stores nothing.
  const keep = useEffectEvent(() => isDirty && isSameVisitor() && store(entered()));
  useEffect(() => {
    const stopListening = navigation.addListener('blur', () => void keep());
    return () => {
      stopListening();
      keep();
    };
  }, [navigation]);

  // `defaultPassenger` looks at the stored party; the check of the fields covers a name that is
  // typed but not stored yet. Only when both are empty does the member take place 1.
  const preset = useEffectEvent(() => {
    const member = profile && defaultPassenger(now, form, profile);
    const isNamed = party.some((place) => formMethods.getValues(namesOf(place).firstName));
    if (member && !isNamed) store(withTraveler(1, member));
  });
  const hasProfile = profile !== undefined;
  // Depends on whether there is a profile, not on the profile itself, so a refreshed one does not
  // run the preset again.
  useEffect(() => {
    if (hasProfile) preset();
  }, [hasProfile]);

  async function save(): Promise<void> {
    // Has to come first, because it renumbers the places and `recordOf` looks up
    // `known[passengerIndex - 1]`. Somebody moved from place 2 to place 1 is matched with
    // `known[0]`, so `known` must be asked for in this new order.
    const places = inCartOrder(entered(), products.passengers);
    const people = places.map((place) => ({
      names: namesAt(place),
      isInProfile: Boolean(place.traveler),
      type: place.type,
    }));
    const trip = { departureDate, known: recallPassengers(people), language };
    const records = places.map((place) => recordOf(place, trip));
    // Stored before the checks, so that a refused age or a failed request does not lose the
    // entries.
    store(places);
    // A party taken whole from the profile never comes to the picker, which asks the same.
    const birthDates = records.map(({ passengerInfo }) => passengerInfo.dateOfBirth);
    const restriction = validatePassengerAgesWithProfile(now, birthDates, departureDate);
    if (restriction) return showRestrictionAlert(restriction);
    const ages = {
      ...dates,
      paxInfoModal: records.map((record) => ({ activeTab: PassengerTabs.NEW, new: record })),
    };
    const persons = places.map(({ pick }, at) => ({ pick, record: records[at] as PassengerDraft }));
    if (
      !isValidPassengersBirthDate(
        ages,
        (invalidPax) => searchForAges(persons, invalidPax),
        () => navigateToBooker(navigation),
      )
    ) {
      // Whoever wants to correct it gives it anew, further on.
      const wrong = checkInvalidPax(ages).invalidPax;
      return rememberPassengers(
        wrong.map((record) => ({ ...record, passengerInfo: { ...record.passengerInfo, dateOfBirth: '' } })),
      );
    }
    // A missing detail is only reported here and does not stop the save.
    for (const [position, record] of records.entries()) {
      const missing = getIncompleteProfilePaxData(record, position, departureDate);
      if (missing) bookingCustomEvent('INVALID_PASSENGER_DATA', missing);
    }
    // Whoever has left the screen while the request ran is not pulled on to the next step. An
    // ended session shows no alert here.
    await onSavePassengers(toPassengersBody(records, trip)).then(
      () => navigation.isFocused() && navigation.navigate(BookingFlowScreens.CUSTOMIZE_TRIP),
      (failure) =>
        !isSessionEnded(failure) &&
        showGenericAlert({
          title: 'GENERAL_ALERT_ERROROCCURRED',
          description: 'BKN_REVIEW_ITINERARY_PASSENGERS_NOT_SAVED',
          confirmText: translate('GENERAL_CLOSE'),
        }),
    );
  }
  const check = useSubmit(formMethods, save);

  const [isLed, setIsLed] = useState(false);
  /** Whoever has not begun is led to the form; what is missing is told from then on. */
  const submit = (): void => {
    // On an invalid form the first press only moves the focus, if the first typed place has no
    // first name yet. A second press runs the check. With no typed place `start` is undefined, and
    // the check runs at once.
    const [start] = isLed || isValid ? [] : typed(party).map(namesOf);
    if (start && !formMethods.getValues(start.firstName)) {
      setIsLed(true);
      formMethods.setFocus(start.firstName);
    } else check();
  };

  const hasError = (place: Place): boolean => Object.keys(rulesOf(place)).some((field) => errors[field]);
  // Decided once, on the first render: a phone number stored later must not fold the row while
  // somebody is typing in it.
  const [isPrincipalOpen] = useState(() => !form.passengersWithProfile.adults?.[0]?.phone?.phoneNumber);

  return {
    formMethods,
    /** While it holds, a press leads to the form or shows what is missing instead of going on. */
    isDisabled: !isValid,
    isLoading,
    isLoggedIn,
    isSubmitting,
    party,
    submit,
    // An error outranks a press, and a press outranks the default, so a field with an error stays
    // in view. By default only the contact passenger's row can be open, and only while no saved
    // traveller holds it.
    isOpen: (place: Place): boolean =>
      hasError(place) ||
      (opened[place.passengerIndex] ??
        (isContactPassenger(place.passengerIndex) && !place.traveler && (isLoggedIn || isPrincipalOpen))),
    setOpen: ({ passengerIndex }: Place, isOpen: boolean): void =>
      setOpened({ ...opened, [passengerIndex]: isOpen }),
    handleOptionChange: ({ passengerIndex, traveler: current }: Place, traveler?: ProfileUser): void => {
      // Pressing the chosen row again changes nothing. For somebody new both ids are undefined,
      // and going on would blank the names typed so far.
      if (traveler?.id === current?.id) return;
      store(withTraveler(passengerIndex, traveler));
      // A saved traveller needs no form, so the row folds; for somebody new it opens.
      setOpened({ ...opened, [passengerIndex]: !traveler });
    },
  };
}

export type PassengerSection = ReturnType<typeof usePassengerDetailController>;
