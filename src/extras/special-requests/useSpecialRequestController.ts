/*
 * Drives a screen where wheelchairs are chosen for each passenger and, if wished, noted in member
 * profiles. Every render derives the rows from the trip, the matching travelers and the local
 * ticks and toggles, which take precedence where a passenger can choose. Saving writes the changed
 * profiles first and the trip second, then drops the ticks so that the rows follow the trip again.
 * A ref shared by saving and ticking keeps a second save or a late tick out while one is running.
 */
import { useRef, useState } from 'react';
import { showGenericAlert } from '@/core/alerts/alerts';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { requestFormAddress } from '@/core/config/requestForm';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { routeLabel } from '@/core/text/signs';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import { useUpdateProfileData } from '@/member/profile/save/useUpdateProfileData';
import { useProfileData } from '@/member/profile/useProfileData';
import { openAddress } from '@/platform/links';
import { identityOf } from '@/reservation/data/adding/useAddWheelchairToPassengers';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import { addReservation } from '@/reservation/store/wheelchairAddSlice';
import { FormsFlow, showFormMedallia } from '@/telemetry/surveys/feedback';
import { outboundAnalyticData } from '@/telemetry/trips/outboundClick';
import { routeLabelOf } from '../cart/cartLabels';
import { departsSoon, useUpdateWheelchair } from './useUpdateWheelchair';
import { wheelchairAnalyticData } from './wheelchairEvents';

/** By the passenger's id. */
type Ticks = Record<string, boolean>;

/** Where some of the flights ahead have no wheelchair for the passenger, those that have one: maybe none. */
function partlyBookedOn(now: number, trip: FlightDetail, passenger: Passenger): string | undefined {
  // With two segments ahead and a wheelchair on one of them, 1 < 2 gives the label of that route.
  // With none served, 0 < 2 gives an empty string, which is not the same as undefined: that stands
  // for all served, or for nothing ahead (0 < 0).
  const ahead = trip.legCollection
    .flatMap(({ segments }) => segments)
    .filter((segment) => segment.getSegmentAvailableForManage(now));
  const served = ahead.filter(({ segmentCode }) => passenger.hasWheelChairOn([segmentCode]));
  return served.length < ahead.length
    ? served.map((segment) => routeLabel(segment.departureAirport, segment.arrivalAirport)).join(', ')
    : undefined;
}

/** All that the trip holds beside wheelchairs, by kind. */
function otherRequestsOf(trip: FlightDetail) {
  const counts = new Map<string, number>();
  // Two passengers with 1 and 2 of the same code end as one entry of 3; a passenger without a
  // counter adds nothing.
  for (const { passengerNameNumber } of trip.passengers2) {
    for (const [code, count] of Object.entries(trip.getSSRCounterByPassenger(passengerNameNumber) ?? {}))
      counts.set(code, (counts.get(code) ?? 0) + count);
  }
  counts.delete('WCH');
  return [...counts].map(([code, count]) => ({ code, count }));
}

export function useSpecialRequestController() {
  const now = useMinute();
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const { languageCode } = useStorefront();
  const { showToastSuccess } = useToastNotification();
  const { currentFlight } = useFlightDetail();
  const { reservationCode } = currentFlight;
  const { updateWheelchair } = useUpdateWheelchair();
  const { updateProfileData } = useUpdateProfileData();
  const travelers = useProfileData().profileDataUiModel.getAllPax();
  // Kept in the store by reservation, so it outlives this component; a save that went through sets
  // it.
  const wasSavedBefore = useAppSelector((state) => state.wheelchairAddSlice[reservationCode] ?? false);
  const [ticks, setTicks] = useState<Ticks>({});
  const [toggles, setToggles] = useState<Ticks>({});
  const [isFetching, setIsFetching] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const isSaving = useRef(false);

  const rows = currentFlight.passengers2.map((passenger) => {
    const { id, passengerInfo } = passenger;
    // Passenger and traveler are matched by name and birth date, not by id. Without a match there
    // is no profile to write to, and so no toggle.
    const identity = identityOf(passenger.getFirstName(), passenger.getLastName(), passengerInfo.dateOfBirth);
    const traveler = travelers.find(
      ({ name, lastName, birthdate }) => identityOf(name, lastName, birthdate) === identity,
    );
    const isInProfile = Boolean(traveler?.personalPreferences?.wheelchair);
    const isBooked = passenger.hasWheelChair();
    const canChoose = passenger.takesSeat();
    // A tick of one's own wins even when it is false, as ?? passes over null and undefined only.
    // Without one, a booked wheelchair counts as on, while the profile's wish does so only until
    // the first save: in profile, not booked, saved before gives false.
    const isActive = canChoose ? (ticks[id] ?? (isBooked || (isInProfile && !wasSavedBefore))) : isBooked;
    const isActiveToggle = toggles[id] ?? isInProfile;
    // changedTraveler needs this too, so unticking the wheelchair also keeps a toggle set earlier
    // from reaching the profile.
    const showToggle = canChoose && isActive && traveler !== undefined;
    return {
      id,
      name: passenger.getDisplayName(),
      initials: passenger.getDisplayNameInitialsWithOutInfant(),
      canChoose,
      isActive,
      isActiveToggle,
      isBooked,
      bookedOn: passenger.hasWheelChair() ? partlyBookedOn(now, currentFlight, passenger) : undefined,
      showToggle,
      /** Set where the switch differs from the profile. */
      changedTraveler: showToggle && isActiveToggle !== isInProfile ? traveler.id : undefined,
    };
  });

  async function save(): Promise<void> {
    const toProfile = rows.filter(({ changedTraveler }) => changedTraveler);
    // Passengers who can't choose are in here as well, with what they have booked: a missing id
    // would be read as a wheelchair to remove.
    const wheelChairConfig = Object.fromEntries(rows.map(({ id, isActive }) => [id, isActive]));
    // The profile's ticks go once the trip is marked, and the trip's own come only with the reload.
    setTicks(wheelChairConfig);
    // One after the other, before the trip: a failure here leaves the trip untouched, but profiles
    // already written stay written.
    for (const { changedTraveler, isActiveToggle } of toProfile)
      await updateProfileData(
        [{ type: 'PERSONAL_PREFERENCES', wheelchair: String(isActiveToggle) }],
        [changedTraveler],
      );
    const soonLeg = await updateWheelchair(wheelChairConfig);

    // Reached only when profiles and trip both went through. From now on the profile ticks nothing
    // by itself, so a wheelchair taken off doesn't come back as a suggestion.
    dispatch(addReservation({ reservationCode }));
    setTicks({});
    // The rows are those of the render that started the save, so isBooked still tells the state
    // before it. Removals alone don't send this event.
    if (rows.some(({ isActive, isBooked }) => isActive && !isBooked))
      wheelchairAnalyticData(
        currentFlight,
        toProfile.some(({ isActiveToggle }) => isActiveToggle),
      );
    if (!soonLeg) {
      showToastSuccess('TH_SPECIALREQUESTS_SAVED');
      return;
    }
    showGenericAlert({
      title: 'TH_SPECIALREQUESTS_FLIGHTSOON_ALERT_TITLE',
      description: asIs(
        translate('TH_SPECIALREQUESTS_FLIGHTSOON_ALERT_DESCRIP', { destination: routeLabelOf(soonLeg) }),
      ),
      confirmText: translate('GENERAL_ALERTS_ACCEPT'),
      hasSessionId: false,
    });
  }

  function saveChanges(): void {
    // The ref changes at once, while isFetching shows only with the next render, so two quick
    // presses can't both get past this line.
    if (isSaving.current) return;
    isSaving.current = true;
    setIsFetching(true);
    setHasFailed(false);
    save()
      .catch(() => {
        // The feedback form comes up as a dialog, so the screen itself says what failed.
        setHasFailed(true);
        // The ticks were filled at the start of the save and are not cleared on failure, so the
        // choices are still there for another try.
        showFormMedallia(FormsFlow.CRASH);
      })
      .finally(() => {
        isSaving.current = false;
        setIsFetching(false);
      });
  }

  const lastLeg = currentFlight.legCollection.at(-1);
  // Can be true before anything is touched: a wish from the profile that isn't booked yet has
  // isActive true and isBooked false.
  const isOpen = rows.some((row) => row.changedTraveler || row.isActive !== row.isBooked);
  return {
    // What nobody could confirm may have come with the trip since.
    hasFailed: hasFailed && isOpen,
    isFetching,
    lastLegDestination: lastLeg && departsSoon(now, currentFlight, lastLeg) ? routeLabelOf(lastLeg) : '',
    rows: rows.filter(({ canChoose }) => canChoose),
    saveChanges,
    specialRequestList: otherRequestsOf(currentFlight),
    tick: (id: string, isOn: boolean): void => {
      // A tick made during a save would be wiped when the save clears the ticks at its end.
      if (isSaving.current) return;
      setTicks({ ...ticks, [id]: isOn });
      setHasFailed(false);
    },
    toggle: (id: string, isOn: boolean): void => setToggles({ ...toggles, [id]: isOn }),
    openUrl: (): void => {
      const address = requestFormAddress(languageCode);
      openAddress(address);
      outboundAnalyticData(currentFlight, address, 'SPECIAL_REQUEST');
    },
  };
}
