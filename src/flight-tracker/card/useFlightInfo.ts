/*
 * Turns a found flight and a card's options into the values that the card's rows and foot display.
 * Options are first filled from `DEFAULTS`; then times, status and places are settled once, so
 * that the rows agree with each other. The current minute feeds both the status and the progress,
 * so these can change without new flight data. The measured width of the progress line is also
 * kept here: the times row reports it through `setContainerWidth` and reads it back as
 * `containerWidth`.
 */
import { useState } from 'react';
import { useAirports } from '@/core/cms/airports/useAirports';
import type { Copy } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { minutesBetween, momentAt } from '@/core/dates/airportTime';
import { formatDateReravoZoz, timeDuration, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { useMinute } from '@/core/dates/useMinute';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { TextColor } from '@/design-system/components/text/textColor';
import { logoOf } from '@/pickers/carriers/useOperatingCarrierOptions';
import { useOperatingCarrierViewModel } from '@/pickers/carriers/useOperatingCarrierViewModel';
import { getFlightStatusLabel, getFlightStatusLabelFS } from '@/reservation/data/status/flightStatusLabels';
import { knownPlace } from '@/reservation/model/legFacts';
import type { FoundFlight } from '../model/FlightTrackerCollectionUIModel';
import { calculateFlightProgress, statusAt } from '../model/flightProgress';

type ActionIcon = 'SystemControlsAdd_Circle16' | 'SystemControlsRemove_Circle16';

/**
 * The keys of this object matter beyond their values: `FlightInfoProps` makes each of them
 * optional and `useFlightInfoProps` returns each as present. An option added here needs no further
 * typing.
 */
const DEFAULTS = {
  hideAirplaneProgress: false,
  /** Codes of the airports on the way. */
  iatasScales: [] as readonly string[],
  iconActiveAction: 'SystemControlsAdd_Circle16' as ActionIcon,
  iconDisabledAction: 'SystemControlsRemove_Circle16' as ActionIcon,
  /** The action adds the flight to the watch list; otherwise it removes it. */
  isActiveAction: true,
  positionActionIcon: 'left' as 'left' | 'right',
  showActionIcon: true,
  showCityNames: true,
  showScales: false,
  showShortDates: true,
  textActiveAction: 'CKI_FLIGHTSTATUS_ADD_WATCHLIST' as Copy,
  textDisabledAction: 'CKI_FLIGHTSTATUS_REMOVE_FROM_LIST' as Copy,
};

export interface FlightInfoProps extends Partial<FoundFlight>, Partial<typeof DEFAULTS> {
  /** Without it the card has no action. */
  handleAction?: () => void;
  /**
   * With it the whole card can be pressed and its foot is shown; without it the foot depends on
   * `handleAction` alone.
   */
  handleDetail?: () => void;
  role?: 'listitem';
}

export function useFlightInfoProps(
  props: FlightInfoProps,
): Omit<FlightInfoProps, keyof typeof DEFAULTS> & typeof DEFAULTS {
  // A plain spread would let an option passed as `undefined` wipe out its default, so such entries
  // are dropped first. Other values, `null`, `false` and the empty string among them, still
  // replace the default.
  return {
    ...DEFAULTS,
    ...Object.fromEntries(Object.entries(props).filter(([, value]) => value !== undefined)),
  };
}

/** The progress of a flight at this minute. */
export function useFlightProgress() {
  const now = useMinute();
  return {
    // Binds the current minute, so that callers pass only the flight's own times and status.
    calculateFlightProgress: (departure?: string, arrival?: string, status?: string): number =>
      calculateFlightProgress(now, departure, arrival, status),
  };
}

/**
 * The tracker's own word where it has one, or that of the trips. Of a word that neither knows, as for a diverted flight,
 * nobody may think that the flight goes as planned.
 */
export function statusLabelOf(status?: string): Copy | undefined {
  if (!status) return undefined;
  // The second label is compared with what `getFlightStatusLabel` gives for no status at all. If
  // they are equal, the trips have no word of their own either, and the tracker's '--' stays.
  const [own, ofTrips] = [getFlightStatusLabelFS(status), getFlightStatusLabel(status)];
  return own === '--' && ofTrips !== getFlightStatusLabel() ? ofTrips : own;
}

/** The language is named so that the words are made anew with it. */
const wordsOf = (dateTime: string | undefined, _language: string) => ({
  time: timeFormatReravoZoz(dateTime),
  day: formatDateReravoZoz(dateTime),
});

/** What the rows of a card show. */
export function useFlightInfo(given: FlightInfoProps) {
  const props = useFlightInfoProps(given);
  const { departureAirport = '', arrivalAirport = '', iatasScales, showCityNames, showScales } = props;
  const { city } = useAirports();
  const { operatingCarriersList } = useOperatingCarrierViewModel();
  const { calculateFlightProgress: progressOf } = useFlightProgress();
  const language = useLanguageCode();
  const now = useMinute();
  const [containerWidth, setContainerWidth] = useState(0);

  // `||` rather than `??`, so that an empty string also falls back to the planned time.
  const departure = props.estimatedDepartureTime || props.originalDepartureTime;
  const arrival = props.estimatedArrivalTime || props.originalArrivalTime;
  const status = statusAt(now, arrival, props.status);
  const estimated = { departure: wordsOf(departure, language), arrival: wordsOf(arrival, language) };
  // The fallback runs the other way here. If a flight has only an estimated time of 10:40, the
  // plan is 10:40 too, so `FlightDates` finds no difference and strikes nothing through. With a
  // plan of 10:15 it shows 10:15 as the moved time.
  const original = {
    departure: wordsOf(props.originalDepartureTime || departure, language),
    arrival: wordsOf(props.originalArrivalTime || arrival, language),
  };
  const cancelStatus = status === FLIGHT_STATUS.CANCELLED;
  // A missing difference counts as none. `showStatusTime` asks for more than 0, so an early
  // departure, such as -5, shows no delay.
  const delay = props.departureDifferenceInMinutes ?? 0;
  // Both are needed: the option alone, with no codes in the list, leaves the two cities half the
  // width each and no middle column.
  const hasStops = showScales && iatasScales.length > 0;
  const carrier = operatingCarriersList.find(({ code }) => code === props.marketingCarrier);
  // An empty string here means that there is no terminal to show, and the `show...Terminal` flags
  // below test for exactly that.
  const [boardingTerminal, arrivalTerminal] = [
    knownPlace(props.boardingTerminal),
    knownPlace(props.arrivalTerminal),
  ];

  // The spread comes first so that the worked-out `status` and terminals replace the raw ones from
  // the props. A cancelled flight shows its planned times, struck through, and no terminals.
  // `totalFormat` uses the span between the two moments and falls back to the given total when
  // that span is 0 or not a number.
  return {
    ...props,
    airlineLogo: carrier && logoOf(carrier),
    status,
    statusLabel: statusLabelOf(status),
    showStatusTime: delay > 0,
    departureDifferenceInMinutesFormat: timeDuration(delay),
    departureCity: city(departureAirport) || departureAirport,
    arrivalCity: city(arrivalAirport) || arrivalAirport,
    iatasText: iatasScales.join(', '),
    showIatas: hasStops,
    showIatainShotDates: hasStops && !showCityNames,
    widthByIatas: hasStops ? 100 / 3 : 50,
    showEstimatedDepartureDates: !cancelStatus,
    estimatedDepartureShortWeekday: estimated.departure.day,
    estimatedArrivalShortWeekday: estimated.arrival.day,
    originalDepartureShortWeekday: original.departure.day,
    originalArrivalShortWeekday: original.arrival.day,
    estimatedDepartureTimeFormat: estimated.departure.time,
    estimatedArrivalTimeFormat: estimated.arrival.time,
    originalDepartureTimeFormat: original.departure.time,
    originalArrivalTimeFormat: original.arrival.time,
    fontColor: (cancelStatus ? 'TextSeconday' : 'TextPrimary') as TextColor,
    textDecorationLine: cancelStatus ? ('line-through' as const) : ('none' as const),
    progress: progressOf(departure, arrival, status),
    containerWidth,
    setContainerWidth,
    cancelStatus,
    boardingTerminal,
    arrivalTerminal,
    showBoardingTerminal: boardingTerminal !== '' && !cancelStatus,
    showArrivalTerminal: arrivalTerminal !== '' && !cancelStatus,
    totalFormat: timeDuration(
      minutesBetween(momentAt(departure), momentAt(arrival)) || props.totalFlightTimeInMinutes,
    ),
  };
}

/**
 * Taken from the hook's return value, so a field added there is at once open to the rows and the
 * foot.
 */
export type FlightCard = ReturnType<typeof useFlightInfo>;
