/*
 * Brings together the cart's passengers, the departure day, the profile and the picks of the
 * booking form, from which `getPassengersInfoModal` makes the entries.
 */
import { useTranslate } from '@/core/copy/translate';
import { useProfileData } from '@/member/profile/useProfileData';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useProducts } from '../cart/useProducts';
import { useBookingForm } from '../store/bookingForm';
import type { PassengerEntry } from './passengerEntries';
import { getPassengersInfoModal } from './passengerEntries';
import { picksWithPlaces } from './passengerPicks';
import { datesOf } from './tripDates';

/** The passengers of the cart, each with name, type and whether anything is missing. */
export function usePassengerEntries(): PassengerEntry[] {
  const t = useTranslate();
  const form = useBookingForm();
  const { isLoggedIn } = useSessionToken();
  const { profileDataUiModel } = useProfileData();
  // Picks count only with a login: a guest gets an empty list even while the form still holds
  // `passengersWithProfile`. Nothing is memoised here, so the entries are worked out at each
  // render.
  return getPassengersInfoModal({
    departureDate: datesOf(form).departureDate,
    passengers: useProducts().products.passengers,
    profileDataUiModel,
    storePaxProfile: isLoggedIn ? picksWithPlaces(form.passengersWithProfile, form.passengers) : [],
    t,
  });
}
