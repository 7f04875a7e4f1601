import { useEffect, useEffectEvent, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { showGenericAlert } from '@/core/alerts/alerts';
import { translate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store/hooks';
import type { FieldRule } from '@/core/validation/fieldRule';
import { formResolver, isValidRecord, when } from '@/core/validation/fieldRule';
import {
  emailBookingValidations,
  fullNameValidations,
  lastNameValidations,
  phoneCodeValidations,
  phoneNumberValidations,
} from '@/core/validation/travelerRules';
import { useSubmit } from '@/design-system/components/forms/useSubmit';
import type { ProfileUser } from '@/member/profile/model/Travelers';
import { useProfileData } from '@/member/profile/useProfileData';
import { useSessionToken } from '@/member/session/useSessionToken';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useProducts } from '../../cart/useProducts';
import { bookingCustomEvent } from '../../funnel/bookingCustomEvent';
import type { ProfileTraveler } from '../../model/searchForm';
import { routeOf } from '../../model/searchForm';
import { getIncompleteProfilePaxData } from '../../passengers/completeness';
import { defaultPaxData } from '../../passengers/defaultPassenger';
import { toPassengersBody } from '../../passengers/passengerBodies';
import {
  enteredName,
  hasSameNames,
  isContactPassenger,
  PASSENGER_TYPES,
} from '../../passengers/passengerDraft';
import { usePassenger } from '../../passengers/usePassenger';
import type { BookingFlowParams } from '../../routes';
import { showRestrictionAlert, validatePassengerAgesWithProfile } from '../../search/party/ageRules';
import { useBookingForm } from '../../store/bookingForm';
import { setPassengersWithoutProfile, setPassengersWithProfile } from '../../store/bookingFormSlice';
import type { Place } from './party';
import { partyOf, recordOf } from './party';

/** One form holds all places, so that each field has its own error and a press finds the first. */
type Values = Record<string, string>;

export const namesOf = ({ passengerIndex }: Place) => ({
  firstName: `firstName${passengerIndex}`,
  lastName: `lastName${passengerIndex}`,
});

const typed = (party: Place[]): Place[] => party.filter(({ traveler }) => !traveler);

/** Passenger 1 needs a name and a way to be reached; the others may stay nameless for now, but not half named. */
function rulesOf(place: Place): Record<string, FieldRule> {
  const { firstName, lastName } = namesOf(place);
  const isPrincipal = isContactPassenger(place.passengerIndex);
  const isAsked = (values: Partial<Values>) => isPrincipal || Boolean(values[firstName] || values[lastName]);
  return {
    [firstName]: when(isAsked, fullNameValidations),
    [lastName]: when(isAsked, lastNameValidations),
    ...(isPrincipal && {
      email: emailBookingValidations,
      phoneCode: phoneCodeValidations,
      phone: phoneNumberValidations,
    }),
  };
}

const PassengersSchema = (party: Place[]): Record<string, FieldRule> =>
  Object.assign({}, ...typed(party).map(rulesOf));

function valuesOf(place: Place): Values {
  const { pick, passengerIndex, traveler } = place;
  const { email = '', firstName, lastName, phone } = traveler ? ({} as Partial<ProfileTraveler>) : pick;
  return {
    [namesOf(place).firstName]: enteredName(firstName),
    [namesOf(place).lastName]: enteredName(lastName),
    ...(isContactPassenger(passengerIndex) && {
      email,
      phoneCode: phone?.phoneCode || defaultPaxData.countryCode,
      phone: phone?.phoneNumber ?? '',
    }),
  };
}

/** The place with what has been typed for it. */
function withValues(place: Place, values: Values): Place {
  const { passengerIndex, pick, traveler } = place;
  if (traveler) return { ...place, pick: { ...pick, passengerIndex } };
  const names = namesOf(place);
  const { email, phone: phoneNumber = '', phoneCode = '' } = values;
  const named = {
    firstName: values[names.firstName]?.trim() ?? '',
    lastName: values[names.lastName]?.trim() ?? '',
  };
  return {
    ...place,
    pick: {
      // Under another name it is somebody else, with another e-mail and phone.
      ...(hasSameNames(pick, named) && pick),
      ...named,
      id: '',
      passengerIndex,
      ...(isContactPassenger(passengerIndex) && { email, phone: { phoneCode, phoneNumber } }),
    },
  };
}

export function usePassengerDetailController() {
  const now = useMinute();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<BookingFlowParams>();
  const language = useLanguageCode();
  const form = useBookingForm();
  const { isLoggedIn } = useSessionToken();
  const { isLoadingRetrievedProfileData: isLoading, profileDataUiModel } = useProfileData();
  const { products } = useProducts();
  const { onSavePassengers } = usePassenger({ subFunnel: SubFunnels.WHO_IS_TRAVELING });
  const [opened, setOpened] = useState<Record<number, boolean>>({});

  const profile = isLoggedIn ? profileDataUiModel : undefined;
  const party = partyOf(now, form, profile);
  const formMethods = useForm<Values>({
    mode: 'onTouched',
    resolver: formResolver<Values>(PassengersSchema(party)),
    values: Object.assign({}, ...party.map(valuesOf)),
  });
  const { errors, isDirty, isSubmitting } = formMethods.formState;
  // The form's own flag stays as it is when only the rules change, as they do when a saved traveller takes a place.
  const isValid = isValidRecord(PassengersSchema(party), useWatch({ control: formMethods.control }));

  const store = (places: Place[]): void => {
    for (const type of PASSENGER_TYPES) {
      const info = places.filter((place) => place.type === type).map(({ pick }) => pick);
      dispatch((isLoggedIn ? setPassengersWithProfile : setPassengersWithoutProfile)({ info, type }));
    }
  };
  const entered = (): Place[] => party.map((place) => withValues(place, formMethods.getValues()));

  // What was typed outlives a step back to the fares.
  const keep = useEffectEvent(() => isDirty && store(entered()));
  useEffect(() => () => void keep(), []);

  async function save(): Promise<void> {
    const places = entered();
    const trip = {
      departureDate: routeOf(form).departureDate,
      inCart: products.passengers,
      language,
    };
    const records = places.map((place) => recordOf(place, trip));
    store(places);
    // A party taken whole from the profile never comes to the picker, which asks the same.
    const birthDates = records.map(({ passengerInfo }) => passengerInfo.dateOfBirth);
    const restriction = validatePassengerAgesWithProfile(now, birthDates, trip.departureDate);
    if (restriction) return showRestrictionAlert(restriction);
    for (const [position, record] of records.entries()) {
      const missing = getIncompleteProfilePaxData(record, position, trip.departureDate);
      if (missing) bookingCustomEvent('INVALID_PASSENGER_DATA', missing);
    }
    await onSavePassengers(toPassengersBody(records, trip)).then(
      () => navigation.isFocused() && navigation.navigate(BookingFlowScreens.CUSTOMIZE_TRIP),
      () =>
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
    const [start] = isLed || isValid ? [] : typed(party).map(namesOf);
    if (start && !formMethods.getValues(start.firstName)) {
      setIsLed(true);
      formMethods.setFocus(start.firstName);
    } else check();
  };

  const hasError = (place: Place): boolean => Object.keys(rulesOf(place)).some((field) => errors[field]);
  const [isPrincipalOpen] = useState(() => !form.passengersWithoutProfile.adults?.[0]?.phone?.phoneNumber);

  return {
    formMethods,
    /** While it holds, a press leads to the form or shows what is missing instead of going on. */
    isDisabled: !isValid,
    isLoading,
    isLoggedIn,
    isSubmitting,
    party,
    submit,
    isOpen: (place: Place): boolean =>
      hasError(place) ||
      (opened[place.passengerIndex] ??
        (isContactPassenger(place.passengerIndex) && !place.traveler && (isLoggedIn || isPrincipalOpen))),
    setOpen: ({ passengerIndex }: Place, isOpen: boolean): void =>
      setOpened({ ...opened, [passengerIndex]: isOpen }),
    handleOptionChange: (place: Place, traveler?: ProfileUser): void => {
      if (traveler?.id === place.traveler?.id) return;
      const { passengerIndex } = place;
      const pick = {
        firstName: traveler?.name ?? '',
        id: traveler?.id ?? '',
        lastName: traveler?.lastName,
        passengerIndex,
      };
      store(entered().map((each) => (each.passengerIndex === passengerIndex ? { ...each, pick } : each)));
      setOpened({ ...opened, [passengerIndex]: !traveler });
    },
  };
}

export type PassengerSection = ReturnType<typeof usePassengerDetailController>;
