/*
 * Turns the service's answer about a member's trips into rows that can be shown and chosen, and
 * carries the choice on to seats or baggage. Trips that aren't past go to useEligibilityBenefits;
 * each entry of the answer is then matched by reservation code with the trip the app holds, which
 * supplies the cities, dates and local grounds for refusal. The screen keeps just the chosen code
 * in state, and the trip behind it is looked up again on each render.
 */
import { useState } from 'react';
import useAirports from '@/core/cms/airports/useAirports';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { formatArrivalDepartureDates } from '@/core/dates/tripDates';
import { useMinute } from '@/core/dates/useMinute';
import { useRoute } from '@/core/navigation/navigation';
import { useNavigationApp } from '@/core/navigation/useNavigationApp';
import { TripType } from '@/core/reservation/tripType';
import { useAccountNumber } from '@/member/profile/asMember';
import { CLOSED_WORDS } from '@/reservation/cards/closedWords';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { whyAllClosed } from '@/reservation/model/offers';
import { RedemptionBenefit } from '../common/redemptionBenefit';
import type { RedemptionParams } from '../routes';
import type { TripEligibility } from './eligibilityBenefits';
import { getCommentReason, ReservationsEligibility } from './eligibilityBenefits';
import { useEligibilityBenefits } from './useEligibilityBenefits';

interface TripRow {
  reservationCode: string;
  title: string;
  dateFlight: string;
  /** When the trip begins, for the order. */
  timeToDeparture?: string;
  isElegible: boolean;
  reason?: Copy;
  /** Missing where the app no longer holds the trip; it can't be chosen then. */
  reservation?: FlightDetail;
}

export function useTripsFoundController() {
  const { redemptionBenefit } = useRoute<RedemptionParams, 'TRIPS_FOUND'>().params;
  const { navigateToAddTrip, navigateToManageBaggage, navigateToManageSeats } = useNavigationApp();
  const { setReservationKey } = useReservationFlow();
  const { allFlights, hasLoaded } = useAllFlightsViewModel();
  // One moment serves the filter, the order and the refusals of a render, so they can't disagree
  // about what is past.
  const now = useMinute();
  const trips = allFlights.filter((trip) => !trip.isPastReservation(now));
  const { data, isError, isLoading, refetch } = useEligibilityBenefits({
    accountNumber: useAccountNumber(),
    redemptionBenefit,
    reservations: trips,
  });
  const rowOf = useTripRow(now, trips, redemptionBenefit);
  // Holds a code and not a row, because rows are rebuilt on each render.
  const [selectedCode, select] = useState('');

  // A trip without a departure time counts as starting now. With now at 1000 and departures at
  // 900, none and 1500, it comes second: after what has begun, before what is still to come.
  const startOf = ({ timeToDeparture }: TripRow): number =>
    timeToDeparture ? new Date(timeToDeparture).getTime() : now;
  // The map gives a fresh array, so sorting in place leaves the cached answer untouched.
  const rows = (data?.redemptionEligibility ?? [])
    .map(rowOf)
    .sort((one, other) => startOf(one) - startOf(other));
  // Eligibility is checked again here, so a choice lapses by itself when a newer answer refuses
  // the trip. It is also undefined for a row whose trip the app doesn't hold.
  const selected = rows.find(
    ({ isElegible, reservationCode }) => isElegible && reservationCode === selectedCode,
  )?.reservation;

  return {
    isSeat: redemptionBenefit === RedemptionBenefit.SEAT,
    rows,
    isLoading: !hasLoaded || isLoading,
    /** An older answer stays on show. */
    isError: isError && !data,
    refetch,
    selectedCode: selected?.reservationCode,
    select,
    addTrip: (): void => navigateToAddTrip('Redemptions'),
    /** Makes the chosen trip the current one; the next screen makes its cart. */
    goOn: (): void => {
      // Without a valid choice the press does nothing, so the current trip is left as it was.
      if (!selected) return;
      setReservationKey({ lastName: selected.lastName, pnr: selected.reservationCode });
      if (redemptionBenefit === RedemptionBenefit.SEAT) navigateToManageSeats();
      else navigateToManageBaggage();
    },
  };
}

function useTripRow(now: number, trips: readonly FlightDetail[], benefit: RedemptionBenefit) {
  const rules = useStorefront();
  // whyAllClosed takes its own word for the benefit; whatever isn't SEAT is treated as a bag, as
  // in goOn.
  const errand = benefit === RedemptionBenefit.SEAT ? 'seat' : 'bag';
  const { city } = useAirports();
  const translate = useTranslate();
  return (entry: TripEligibility): TripRow => {
    const eligibility = new ReservationsEligibility(entry);
    const { bookedLegCollection, reservationCode, tripType } = eligibility;
    // May find nothing, as the answer can name a trip that the list lacks. What follows therefore
    // has to work without a reservation, and the title falls back to the bare code.
    const reservation = trips.find((trip) => trip.reservationCode === reservationCode);
    const [firstLeg] = reservation?.legCollection ?? [];
    const start = firstLeg?.getFirstSegment();
    const end = firstLeg?.getLastSegment();
    // Taken from the last leg, while the title uses the end of the first. A return trip from MEX
    // to CUN is titled by its outward leg but dated up to the arrival back in MEX.
    const lastArrival = reservation?.legCollection.at(-1)?.getLastSegment()?.arrivalDateTime;

    // Uses || because an empty city name must also give way to the airport code.
    const origin = city(start?.departureAirport ?? '') || start?.departureAirport;
    const destination = city(end?.arrivalAirport ?? '') || end?.arrivalAirport;
    // Counts the legs after the first, whose destination the title already names: four legs read
    // as that destination and 3 more.
    const flights = bookedLegCollection.length - 1;
    const isMultiCity = tripType === TripType.MULTI_CITY;
    // The service goes by the flights as they were booked, also where one is canceled by now.
    const isCanceled = reservation?.isCanceledReservation(now) ?? false;
    const closed = reservation && whyAllClosed(now, reservation, errand, rules);
    // The service's yes isn't enough: a canceled trip, or one that whyAllClosed gives a ground
    // against, is refused here as well.
    const isElegible = eligibility.isEligible() && !isCanceled && !closed;
    // The reason follows a fixed order: cancellation first, then the service's refusal, then the
    // local ground. A trip that the service accepts but that is closed gets its words from
    // CLOSED_WORDS; one that is open gets no reason.
    return {
      reservationCode,
      title: !reservation
        ? reservationCode
        : isMultiCity
          ? translate('TH_RERAVOZOZ_TRIP_TO_AND_MORE', { destination, flights, origin, count: flights })
          : translate('TH_TRIPS_FOUND_SEATS_PNR_TITLE', { Destination: destination, Origin: origin }),
      dateFlight: formatArrivalDepartureDates(
        start?.departureDateTime,
        lastArrival,
        reservation?.tripType ?? '',
      ),
      timeToDeparture: start?.departureDateTime,
      isElegible,
      reason: isCanceled
        ? 'TH_TRIPS_FOUND_CANCELED'
        : eligibility.isEligible()
          ? closed && CLOSED_WORDS[closed]
          : getCommentReason(eligibility.getReason(), benefit),
      reservation,
    };
  };
}
