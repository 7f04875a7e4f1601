/*
 * Holds the traveller's wishes for another route or day, one form for the way out and one for the
 * way back, and turns them into a search. The tickets of the trip give each form its booked
 * values, and a change in one form can write into the other or have it validated again. On
 * continuing, the open tickets are validated first; then the exchange is started, the wishes are
 * stored and the flights screen opens. A failed search comes back as a flag in the shared change
 * state, which is told here as a toast.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useForm, useWatch } from 'react-hook-form';
import { bookableFrom, todayAt } from '@/booking/search/calendar/days';
import { useMinute } from '@/core/dates/useMinute';
import { ModifyTripScreens } from '@/core/navigation/iropsScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { formResolver } from '@/core/validation/fieldRule';
import { useStayingToast } from '@/design-system/components/toasts/useStayingToast';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { startExchange, updateExchange } from '../exchange/session';
import type { ModifyTripParams } from '../routes';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import { useModifyTripMetrics } from '../rules/useModifyTripMetrics';
import type { RouteRequest, Ticket } from './tickets';
import { changeOf, isThereAndBack, returnResolver, routeRules, ticketsOf } from './tickets';

const INPUTS = {
  departure: 'departureForm',
  arrival: 'arrivalForm',
  departureDate: 'departureDateForm',
} as const;

/**
 * Both forms are created on every render, as hooks must be, so a trip with fewer than two tickets
 * still needs values to start from.
 */
const NOWHERE: RouteRequest = { departure: '', arrival: '', departureDate: '' };
/**
 * Without these options setValue would neither validate the field nor mark it as touched and
 * changed.
 */
const CHOSEN = { shouldDirty: true, shouldTouch: true, shouldValidate: true };

/**
 * This one can be shared by all mounts; the resolver for the way back cannot, since it reads the
 * date from the other form.
 */
const departureResolver = formResolver<RouteRequest>(routeRules);

/** The wishes for a trip. Mount it anew for another trip, or for other legs: they are wishes for these. */
export function useModifyTripController(trip: FlightDetail) {
  const now = useMinute();
  const navigation = useNavigation<ModifyTripParams>();
  const isFocused = useIsFocused();
  const { lastName, reservationCode } = trip;
  const { isCommercial } = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const { handleTripChangeSendMetrics, sendMetrics } = useModifyTripMetrics();
  const { currentVoluntaryChangeReservation: change, setSelectedVoluntaryChangePnr } = useReservationFlow();
  const searchError = useStayingToast();
  // A ref and not state: a second press in the same render already sees it.
  const isAtWork = useRef(false);

  const ticketList = ticketsOf(now, trip);
  const [out, back] = ticketList;
  const outForm = useForm({ defaultValues: out?.booked ?? NOWHERE, resolver: departureResolver });
  const isOutOpen = out?.isAvailableForModify === true;
  // The resolver takes a function, so each validation compares with the date the way out has at
  // that moment, not the one at mount.
  const backForm = useForm({
    defaultValues: back?.booked ?? NOWHERE,
    resolver: returnResolver(() => outForm.getValues('departureDate')),
  });
  const { maxDate, minDate } = bookableFrom(todayAt(now));
  const outDay = useWatch({ control: outForm.control, name: 'departureDate' });
  const formOf = (ticket: Ticket): UseFormReturn<RouteRequest> => (ticket === out ? outForm : backForm);
  const open = ticketList.filter(({ isAvailableForModify }) => isAvailableForModify);

  // As an effect event it reads the latest change without making the effect depend on it. Lowering
  // the flag keeps the toast from returning at the next focus.
  const showSearchError = useEffectEvent(() => {
    searchError.show({ text2: 'IROPS_SELECTION_ERROR' });
    setSelectedVoluntaryChangePnr({ ...change, showErrorSearch: false });
  });
  useEffect(() => {
    if (isFocused && change.showErrorSearch) showSearchError();
  }, [isFocused, change.showErrorSearch]);

  return {
    ticketList,
    canContinue: open.length > 0,
    formOf,
    // The way back starts no earlier than the way out, but only while the way out is open too.
    // With the 10th as the first bookable day and the 14th chosen for the way out, the way back
    // starts on the 14th; otherwise it starts on the 10th.
    limitsOf: (ticket: Ticket) => ({
      minimumDate: ticket === back && isOutOpen && outDay > minDate ? outDay : minDate,
      maximumDate: maxDate,
    }),
    handleTripChange: (ticket: Ticket, field: keyof RouteRequest, value: string): void => {
      handleTripChangeSendMetrics(INPUTS[field]);
      formOf(ticket).setValue(field, value, CHOSEN);
      if (field === 'departureDate') {
        // The date of the way back has not changed itself, but its rule depends on the one that
        // has.
        if (ticket === out && back) void backForm.trigger(field);
        return;
      }
      if (!isThereAndBack(ticketList)) return;
      const other = ticket === out ? backForm : outForm;
      // The return mirrors the way out: MEX as the departure of one becomes the arrival of the
      // other.
      other.setValue(field === 'departure' ? 'arrival' : 'departure', value, CHOSEN);
    },
    navigateToRecommendedFlights: async (): Promise<void> => {
      if (isAtWork.current) return;
      isAtWork.current = true;
      sendMetrics({ buttonLabel: 'continueModifyTrip' });
      searchError.hide();
      const areValid = await Promise.all(open.map((ticket) => formOf(ticket).trigger()));
      isAtWork.current = false;
      // When all are valid, indexOf gives -1 and no ticket is found; otherwise this is the first
      // invalid one.
      const wrong = open[areValid.indexOf(false)];
      // The message at the field may stand below the fold: without the focus the press would seem to do nothing.
      if (wrong) return void formOf(wrong).trigger(undefined, { shouldFocus: true });
      // Validation is awaited, and the traveller may have left the screen in the meantime.
      if (!navigation.isFocused()) return;

      const wishes = changeOf(
        open.map((ticket) => ({ legCode: ticket.leg.legCode, route: formOf(ticket).getValues() })),
      );
      startExchange(trip, 'voluntary', isCommercial);
      // The flights screen reads its route and days from these wishes, so they are stored before
      // it opens.
      setSelectedVoluntaryChangePnr(wishes);
      const legCodes = open.map(({ leg }) => leg.legCode);
      updateExchange({ searched: { flightsInfo: wishes.flightsInfo, legCodes } });
      navigation.navigate(ModifyTripScreens.RECOMMENDED_FLIGHT_SCREEN);
    },
  };
}
