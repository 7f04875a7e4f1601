/*
 * Joins the stored filter with the functions that edit, apply, cancel and reset it. They only
 * dispatch to the slice and return nothing, so a caller sees the outcome in a later render.
 * `prepare` belongs to a new search: it derives days, airports and a default range from the
 * options, stores them, and then resets the filter.
 */
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { AlternativeFilter } from '../store/filterIropsSlice';
import {
  editFilter,
  onApply,
  onApplyCancel,
  Range,
  resetFilter,
  resetFilterModal,
  setArrivalList,
  setDefaultAirport,
  setDepartureList,
  setFilterOptions,
  setOrderBy,
  setStops,
  TypeModal,
} from '../store/filterIropsSlice';
import type { FlightOption } from './alternativeFlights';
import { extractArrivalAirports, extractDepartureAirports, filterDateAndRange } from './alternativeFlights';

interface Found {
  /** The legs of each option. */
  options: readonly (readonly FlightOption[])[];
  /** The days that were asked for. */
  date: string;
  /**
   * Missing or empty for a search without a way back; `prepare` turns both into null.
   */
  dateReturn?: string;
  /** The days on offer, where they are not just those of the options. */
  days?: string[];
}

/**
 * Sorting as text puts days written year first in the order of the calendar, and airport codes in
 * that of the alphabet.
 */
const distinct = (texts: readonly string[]): string[] => [...new Set(texts)].sort();

/**
 * Place 0 is the way out and 1 the way back. An option without that leg adds an empty list, which
 * flatMap drops, so one-way flights give no return days.
 */
const daysOf = (options: Found['options'], place: number): string[] =>
  distinct(options.flatMap((legs) => legs[place]?.departureDateTime.slice(0, 10) ?? []));

/** The filter of the lists of other flights, with what edits and applies it. */
export function useFilters() {
  const dispatch = useAppDispatch();
  const state = useAppSelector((root) => root.filterIropsSlice);
  const { exchangeType } = useAppSelector((root) => root.reserveFlow.currentIropsPnr);
  // The changes work on one kind at a time, so doing all means one dispatch for each TypeModal.
  const forEach = (change: typeof onApply | typeof onApplyCancel) => (): void => {
    for (const kind of Object.values(TypeModal)) dispatch(change(kind));
  };

  return {
    ...state,
    isVoluntaryFlow: exchangeType === 'voluntary',
    setOrderBy: (orderBy: AlternativeFilter['orderBy']) => void dispatch(setOrderBy(orderBy)),
    setStops: (stops: AlternativeFilter['stops']) => void dispatch(setStops(stops)),
    edit: (changes: Parameters<typeof editFilter>[0]) => void dispatch(editFilter(changes)),
    apply: (kind: TypeModal) => void dispatch(onApply(kind)),
    cancel: (kind: TypeModal) => void dispatch(onApplyCancel(kind)),
    reset: (kind: TypeModal) => void dispatch(resetFilterModal(kind)),
    applyAll: forEach(onApply),
    cancelAll: forEach(onApplyCancel),
    resetAll: () => void dispatch(resetFilter()),
    /** Opens the filter for a new search: all airports, and the asked days or the nearest with flights. */
    prepare: ({ date, dateReturn = '', days, options }: Found): void => {
      const wanted = { date, dateReturn: dateReturn || null };
      // The first range that lets at least one option through wins, so the enum has to list the
      // narrowest first. With 10 March asked for and a flight only on the 11th, exact dates fail
      // and one day passes. If even the widest finds nothing, exact dates stay.
      const rangeDefault =
        Object.values(Range).find((range) =>
          options.some((legs) => filterDateAndRange(legs, { ...wanted, range })),
        ) ?? Range.EXACT_DATES;
      // All legs are laid flat, so the way back counts too: MEX-CUN with CUN-MEX puts both
      // airports in both lists.
      const departures = distinct(extractDepartureAirports(options.flat()));
      const arrivals = distinct(extractArrivalAirports(options.flat()));
      const rows = (codes: string[]) => codes.map((value) => ({ value }));
      dispatch(
        setFilterOptions({
          datesList: days ?? daysOf(options, 0),
          datesListReturn: daysOf(options, 1),
          dateDefault: date,
          dateDefaultReturn: wanted.dateReturn,
          rangeDefault,
        }),
      );
      dispatch(setDefaultAirport({ departureDefault: departures, arrivalDefault: arrivals }));
      dispatch(setDepartureList({ dynamicDepartureList: rows(departures) }));
      dispatch(setArrivalList({ dynamicArrivalList: rows(arrivals) }));
      // Comes last, once the defaults and lists of this search are stored, so that the reset does
      // not meet those of the search before.
      dispatch(resetFilter());
    },
  };
}
