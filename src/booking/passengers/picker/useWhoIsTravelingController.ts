/*
 * Runs the passenger picker: it adds to what `useParty` holds the selected place, the Cuba forms
 * and the save. A save goes through local checks first, and each of them can end it: half-typed
 * forms, birth dates against the searched ages, then age restrictions. Only then is the cart
 * written, after it the profile, and last the store and the contact's news, because the later
 * steps build on what the earlier ones accepted. Until then edits live in this hook and in
 * `useParty`, except that a hand-over to a new search stores them early.
 */
import { useRef, useState } from 'react';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { BookingFlowScreens } from '@/core/navigation/routes';
import { PassengerTabs } from '@/core/reservation/travelerForms';
import { useAppDispatch } from '@/core/store/hooks';
import { useAskBeforeLeaving } from '@/design-system/components/dialog/useAskBeforeLeaving';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import { ProfileData } from '@/member/profile/model/ProfileData';
import { useUpdateProfileData } from '@/member/profile/save/useUpdateProfileData';
import { useProfileData } from '@/member/profile/useProfileData';
import { useSessionToken } from '@/member/session/useSessionToken';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { isSessionEnded, useProducts } from '../../cart/useProducts';
import { navigateToBooker } from '../../funnel/navigateBooking';
import { useHandOver } from '../../funnel/timer/TimerContext';
import type { CubaForm } from '../../model/searchForm';
import type { BookingFlowParams } from '../../routes';
import { showRestrictionAlert, validatePassengerAgesWithProfile } from '../../search/party/ageRules';
import { useBookingForm } from '../../store/bookingForm';
import { setParty, setPassengerCubaForm } from '../../store/bookingFormSlice';
import type { RetypedPassenger } from '../birthDates';
import { checkInvalidPax, isValidPassengersBirthDate } from '../birthDates';
import { rememberPassengers } from '../known';
import { entriesInOwnPlaces } from '../ownPlaces';
import {
  getPassengersBody,
  getTravelersPassportFormBody,
  somePaxSelectedSaveInProfile,
} from '../passengerBodies';
import type { PassengerEntry } from '../passengerEntries';
import { activeRecordOf } from '../passengerEntries';
import { peopleOf, picksOfEntries } from '../passengerPicks';
import { datesOf } from '../tripDates';
import { FFN_ERROR_MESSAGES, usePassenger } from '../usePassenger';
import { useSearchForAges } from '../useSearchForAges';
import type { SavedTraveler } from './useParty';
import { useParty } from './useParty';

export function useWhoIsTravelingController(openedAt = 1) {
  const navigation = useNavigation<BookingFlowParams>();
  const dispatch = useAppDispatch();
  const language = useLanguageCode();
  const form = useBookingForm();
  const searchForAges = useSearchForAges();
  const { isLoggedIn } = useSessionToken();
  const { profileDataUiModel } = useProfileData();
  const { updateProfileData } = useUpdateProfileData();
  const { onSavePassengers } = usePassenger({ subFunnel: SubFunnels.WHO_IS_TRAVELING });
  const { addToast } = useToast();
  const { showToastErrorTry } = useToastNotification();
  const { products } = useProducts();
  const party = useParty();
  // `checks` counts how often errors were asked for at this place. As a number it changes at each
  // demand, 0 to 1 to 2, where a flag would stay true the second time. Moving to another place
  // sets it back to 0.
  const [selected, setSelected] = useState({ index: openedAt, checks: 0 });
  const [paxCubaForm, setPaxCubaForm] = useState(form.passengerCubaForm);
  const [isLoading, setIsLoading] = useState(false);
  // A ref, because state would show the old value until the next render and let a second tap
  // through. It is also held during the local checks, when `isLoading` is still false.
  const isAtWork = useRef(false);
  const leave = useAskBeforeLeaving(party.isChanged, isLoading);

  const { paxInfoModal } = party;
  const dates = datesOf(form);
  const { departureDate } = dates;
  // An index that no place has falls back to the first place, while `selected.index` itself stays
  // as it was.
  const current =
    paxInfoModal.find(({ passengerIndex }) => passengerIndex === selected.index) ?? paxInfoModal[0];
  // The source of `next`: with places 1 and 3 incomplete, place 2 leads to 3 and place 3 leads
  // back to 1. With nobody else incomplete `next` is undefined.
  const others = paxInfoModal.filter((place) => place !== current && !place.isComplete);

  const entries = entriesInOwnPlaces(paxInfoModal, products.passengers);
  // The profile is a parameter because `save` still sees the one of its own render after the
  // profile was updated. Guests get none.
  const people = (places: readonly PassengerEntry[], profile = profileDataUiModel) =>
    picksOfEntries({
      party: form.passengersWithProfile,
      paxInfoModal: places,
      profile: isLoggedIn ? profile : undefined,
    });

  // The next search finds it again: names as they are, and the rest of whoever is complete.
  useHandOver(() => {
    if (!party.isChanged) return;
    dispatch(setParty(peopleOf(people(paxInfoModal))));
    // An incomplete place still goes into the party above, but its record is not remembered.
    rememberPassengers(paxInfoModal.filter(({ isComplete }) => isComplete).map(activeRecordOf));
  });

  /** The profile as it is afterwards. Its failure is told, and leaves the booking alone. */
  const saveInProfile = async (): Promise<ProfileData> => {
    if (!isLoggedIn || !somePaxSelectedSaveInProfile(paxInfoModal)) return profileDataUiModel;
    const travelers = getTravelersPassportFormBody(paxInfoModal, language, departureDate);
    // Both outcomes resolve to a profile, so a refused update does not stop the steps that follow
    // in `save`.
    return updateProfileData(travelers, [], true).then(
      ({ data }) => new ProfileData(data),
      () => {
        showToastErrorTry('BKN_WHO_IS_TRAVELING_PROFILE_ERROR');
        return profileDataUiModel;
      },
    );
  };

  const save = async (): Promise<void> => {
    // Only typed input that is not valid stops here; an untouched blank place does not count as
    // half typed. The first such place is opened on its form, since it may be showing the saved
    // travellers, and its errors are asked for.
    const halfTyped = paxInfoModal.find(({ isHalfTyped }) => isHalfTyped);
    if (halfTyped) {
      party.showTab(halfTyped, PassengerTabs.NEW);
      return setSelected({ index: halfTyped.passengerIndex, checks: selected.checks + 1 });
    }
    const ages = { ...dates, paxInfoModal };
    const changeType = (invalidPax: RetypedPassenger[]): void =>
      searchForAges(people(paxInfoModal), invalidPax);
    // The two callbacks are the ways on from here: a new search with the corrected ages, or the
    // booker. This save ends in either case.
    if (!isValidPassengersBirthDate(ages, changeType, () => navigateToBooker(navigation))) {
      // Behind the question stands whom it is about.
      const [wrong] = checkInvalidPax(ages).invalidPax;
      return setSelected({ index: wrong?.passengerIndex ?? selected.index, checks: 0 });
    }
    const body = getPassengersBody({ currentPassengers: entries, departureDate, language });
    // A passenger without a birth date drops out, so this list can be shorter than the passengers.
    const birthDates = body.passengers.flatMap(({ passengerInfo }) => passengerInfo.dateOfBirth ?? []);
    const restriction = validatePassengerAgesWithProfile(Date.now(), birthDates, departureDate);
    if (restriction) return showRestrictionAlert(restriction);

    setIsLoading(true);
    // A failure turns into undefined and ends the save below. An empty object still counts as
    // success: `usePassenger` answers with it when the cart turns out to hold the passengers.
    const answer = await onSavePassengers(body).catch((failure) => {
      if (!isSessionEnded(failure)) showToastErrorTry('BKN_WHO_IS_TRAVELING_SAVE_ERROR');
    });
    if (!answer) return;

    // Comes after the cart's answer, so passengers who were refused there do not reach the
    // profile.
    const profile = await saveInProfile();
    dispatch(setParty(peopleOf(people(entries, profile))));
    dispatch(setPassengerCubaForm(paxCubaForm));
    party.saveNews();
    // The passengers are in the cart despite this warning, so the save carries on. The wording
    // follows the size of the party: two passengers give the plural, even if one number failed.
    if (FFN_ERROR_MESSAGES.includes(answer.warning))
      addToast({
        iconType: 'info',
        isLeftIconCentered: true,
        text2:
          body.passengers.length > 1
            ? 'BKN_WHO_IS_TRAVELING_FFN_ASSOCIATION_ERROR_PLUR'
            : 'BKN_WHO_IS_TRAVELING_FFN_ASSOCIATION_ERROR_SING',
        textType2: 'body3',
      });
    leave();
  };

  return {
    ...party,
    close: (): void => navigation.goBack(),
    current,
    handleEditPassenger: ({ id, record }: SavedTraveler): void =>
      navigation.navigate(BookingFlowScreens.MODAL_EDIT_PAX, {
        type: ModalCatalog.BKN_EDIT_PASSENGER,
        savedPaxRadio: id,
        getPassenger: () => record,
        // `editTraveler` files the edit under the `passengerIndex` of the edited record and also
        // chooses that traveller there.
        onEdited: (edited) => party.editTraveler(id, edited),
      }),
    handleSaveNewPassenger: (): void => {
      if (isAtWork.current) return;
      isAtWork.current = true;
      // `finally` also covers the early returns and a throw; without it the next tap would be
      // ignored.
      save().finally(() => {
        isAtWork.current = false;
        setIsLoading(false);
      });
    },
    // A form is replaced only if both `paxId` and `paxIndex` match; otherwise the new one is
    // added. The store gets the list at the save.
    handleUpdateCurrentCubaForm: (record: CubaForm): void =>
      setPaxCubaForm((held) => [
        ...held.filter(({ paxId, paxIndex }) => paxId !== record.paxId || paxIndex !== record.paxIndex),
        record,
      ]),
    isLoading,
    isLoggedIn,
    /** Another passenger who is not complete, the next in order first. */
    next: others.find(({ passengerIndex }) => passengerIndex > selected.index) ?? others[0],
    onSelected: (index: number): void => setSelected({ index, checks: 0 }),
    paxCubaForm,
    showErrors: (): void => setSelected({ ...selected, checks: selected.checks + 1 }),
    checks: selected.checks,
  };
}
