/*
 * Keeps two copies of the filter for alternative flights: modals edit `temporalFilter`, while the
 * list obeys `filter`. Applying copies one modal's part from the first to the second, and
 * cancelling copies it back. Resets, default airports and single-airport lists write to both at
 * once, so they need no applying. Default airports should be set before the airport lists, since
 * they overwrite a choice that a list with a single row has made.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import type { CopyId } from '@/core/copy/dictionary';
import { resetAtLogout } from '@/member/store/resetAtLogout';

export const OrderBy = {
  RECOMMENDED: 'Recommended',
  DURATION: 'Duration',
  DEPARTURE_TIME_EARLIEST_TO_LATEST: 'Departure_time_earliest_to_latest',
  DEPARTURE_TIME_LATEST_TO_EARLIEST: 'Departure_time_latest_to_earliest',
  ARRIVAL_TIME_EARLIEST_TO_LATEST: 'Arrival_time_earliest_to_latest',
  ARRIVAL_TIME_LATEST_TO_EARLIEST: 'Arrival_time_latest_to_earliest',
} as const;

/**
 * The union of the values above, under the same name, so that one import serves as both value and
 * type.
 */
export type OrderBy = (typeof OrderBy)[keyof typeof OrderBy];

/** How far a departure may lie from the day that is looked for. */
export const Range = {
  EXACT_DATES: 'Exact_dates',
  ONE_DAY: '±_1_Day',
  TWO_DAYS: '±_2_Day',
} as const;

export type Range = (typeof Range)[keyof typeof Range];

export const Stops = {
  ANY_STOPS: 'Any_stops',
  NONSTOP: 'Nonstop',
  UP_TO_ONE: 'Up_to_one',
  UP_TO_TWO: 'Up_to_two',
} as const;

export type Stops = (typeof Stops)[keyof typeof Stops];

/** The modals of the filter; each edits one part of it. */
export const TypeModal = {
  Arrival: 'Arrival',
  DateRange: 'DateRange',
  Departure: 'Departure',
  Sort: 'Sort',
  Stops: 'Stops',
} as const;

export type TypeModal = (typeof TypeModal)[keyof typeof TypeModal];

/** What the list of alternative flights shows, and in which order. Days are texts, "YYYY-MM-DD". */
export interface AlternativeFilter {
  orderBy: OrderBy;
  /**
   * Null while no day is chosen.
   */
  date: string | null;
  dateReturn: string | null;
  range: Range;
  stops: Stops;
  /** Codes of the chosen airports. */
  airports: { departure: string[]; arrival: string[] };
}

export interface FilterOption<Value> {
  title: CopyId;
  /** Stands in secondary text beside the title. */
  titleRight?: CopyId;
  value: Value;
}

interface AirportOption {
  value: string;
}

/** What the modals offer and fall back on; set from the flights that a search has found. */
interface FilterOptions {
  /**
   * While this is empty, a reset clears both days, whatever the defaults below say.
   */
  datesList: string[];
  datesListReturn: string[];
  dateDefault: string | null;
  dateDefaultReturn: string | null;
  rangeDefault: Range;
}

export interface FilterIropsState extends FilterOptions {
  /** The filter that the list obeys. */
  filter: AlternativeFilter;
  /** The filter that is being edited. */
  temporalFilter: AlternativeFilter;
  sortList: FilterOption<OrderBy>[];
  stopsList: FilterOption<Stops>[];
  departureList: AirportOption[];
  arrivalList: AirportOption[];
  /**
   * What a reset puts back, as long as more than one departure airport is on offer.
   */
  departureDefault: string[];
  /**
   * Holds the arrival defaults of both directions in one list.
   */
  arrivalDefaul: string[];
}

/**
 * Both copies of the filter start out as this one object. That works because Immer, which runs the
 * reducers, changes drafts and leaves the object itself alone.
 */
const initialFilter: AlternativeFilter = {
  orderBy: OrderBy.RECOMMENDED,
  date: null,
  dateReturn: null,
  range: Range.EXACT_DATES,
  stops: Stops.ANY_STOPS,
  airports: { departure: [], arrival: [] },
};

const initialState: FilterIropsState = {
  filter: initialFilter,
  temporalFilter: initialFilter,
  departureList: [],
  arrivalList: [],
  departureDefault: [],
  arrivalDefaul: [],
  datesList: [],
  datesListReturn: [],
  dateDefault: null,
  dateDefaultReturn: null,
  rangeDefault: Range.EXACT_DATES,
  sortList: [
    {
      title: 'BKN_FILTERS_SORT_RECOMMENDED',
      titleRight: 'IROPS_SORT_RECOMMENDED_DETAIL',
      value: OrderBy.RECOMMENDED,
    },
    { title: 'BKN_FILTERS_SORT_DURATION', value: OrderBy.DURATION },
    { title: 'BKN_FILTERS_SORT_DEPARTURE_EARLY', value: OrderBy.DEPARTURE_TIME_EARLIEST_TO_LATEST },
    { title: 'BKN_FILTERS_SORT_DEPARTURE_LATE', value: OrderBy.DEPARTURE_TIME_LATEST_TO_EARLIEST },
    { title: 'BKN_FILTERS_SORT_ARRIVAL_EARLY', value: OrderBy.ARRIVAL_TIME_EARLIEST_TO_LATEST },
    { title: 'BKN_FILTERS_SORT_ARRIVAL_LATE', value: OrderBy.ARRIVAL_TIME_LATEST_TO_EARLIEST },
  ],
  stopsList: [
    { title: 'BKN_FILTERS_STOPS_ANY', value: Stops.ANY_STOPS },
    { title: 'TH_RERAVOZOZ_NON_STOPS', value: Stops.NONSTOP },
    { title: 'BKN_FILTERS_STOPS_ONE', value: Stops.UP_TO_ONE },
    { title: 'BKN_FILTERS_STOPS_TWO', value: Stops.UP_TO_TWO },
  ],
};

/** Copies the part of a filter that a modal edits. */
const copyPart: Record<TypeModal, (to: AlternativeFilter, from: AlternativeFilter) => void> = {
  // Replaces one side only, so that an edit of the departure still waiting to be applied isn't
  // carried along.
  Arrival: (to, from) => {
    to.airports.arrival = from.airports.arrival;
  },
  // The days and the range belong to one modal and move together; a day copied without its range
  // would search another span.
  DateRange: (to, from) => {
    to.date = from.date;
    to.dateReturn = from.dateReturn;
    to.range = from.range;
  },
  Departure: (to, from) => {
    to.airports.departure = from.airports.departure;
  },
  Sort: (to, from) => {
    to.orderBy = from.orderBy;
  },
  Stops: (to, from) => {
    to.stops = from.stops;
  },
};

/**
 * Hands out the drafts themselves, so that writing to them changes the state.
 */
const bothFilters = (state: FilterIropsState) => [state.filter, state.temporalFilter];

/**
 * Builds a whole fresh filter but copies only the parts of the given modals. It does so for both
 * copies, so a reset shows in the list at once.
 */
function resetParts(state: FilterIropsState, kinds: TypeModal[]): void {
  const hasDates = state.datesList.length > 0;
  for (const filter of bothFilters(state)) {
    // Made anew for each copy, because a kept airport comes from that copy's own choice. With one
    // departure row and MEX chosen, MEX stays; with two rows the defaults return. An empty list
    // keeps the choice as well.
    const fresh: AlternativeFilter = {
      ...initialFilter,
      range: state.rangeDefault,
      date: hasDates ? state.dateDefault : null,
      dateReturn: hasDates ? state.dateDefaultReturn : null,
      airports: {
        // A single airport is no choice: it stays chosen.
        departure: state.departureList.length > 1 ? state.departureDefault : filter.airports.departure,
        arrival: state.arrivalList.length > 1 ? state.arrivalDefaul : filter.airports.arrival,
      },
    };
    for (const kind of kinds) copyPart[kind](filter, fresh);
  }
}

/**
 * Chooses the airport of a list that has exactly one: with only MEX on offer, `airports.departure`
 * becomes `['MEX']` in both copies. An empty list, or one of two and more, leaves the choice
 * alone.
 */
function chooseOnly(state: FilterIropsState, side: 'departure' | 'arrival', list: AirportOption[]): void {
  const [only, another] = list;
  if (!only || another) return;
  for (const { airports } of bothFilters(state)) airports[side] = [only.value];
}

/**
 * Drops empty texts along with null and undefined.
 */
const isPresent = (code: string | null | undefined): code is string => Boolean(code);

type Codes = string | string[] | null;

interface DefaultAirports {
  departureDefault?: Codes;
  arrivalDefault?: Codes;
  departureDefaultReturn?: Codes;
  arrivalDefaultReturn?: Codes;
}

const slice = createSlice({
  name: 'filterIropsSlice',
  initialState,
  reducers: {
    // `copyPart` returns nothing, as Immer requires of a reducer that has changed its draft.
    onApply: (state, { payload: kind }: PayloadAction<TypeModal>) =>
      copyPart[kind](state.filter, state.temporalFilter),
    // The same copy the other way round: the edited part falls back to what was last applied.
    onApplyCancel: (state, { payload: kind }: PayloadAction<TypeModal>) =>
      copyPart[kind](state.temporalFilter, state.filter),
    resetFilterModal: (state, { payload: kind }: PayloadAction<TypeModal>) => resetParts(state, [kind]),
    resetFilter: (state) => resetParts(state, Object.values(TypeModal)),
    setDepartureList: (
      state,
      { payload: { dynamicDepartureList } }: PayloadAction<{ dynamicDepartureList: AirportOption[] }>,
    ) => {
      state.departureList = dynamicDepartureList;
      chooseOnly(state, 'departure', dynamicDepartureList);
    },
    setArrivalList: (
      state,
      { payload: { dynamicArrivalList } }: PayloadAction<{ dynamicArrivalList: AirportOption[] }>,
    ) => {
      state.arrivalList = dynamicArrivalList;
      chooseOnly(state, 'arrival', dynamicArrivalList);
    },
    // Each default may be one code, a list or missing. `'CUN'` with a return of `['CZM']` flattens
    // to `['CUN', 'CZM']`; a code given for both directions stays in twice.
    setDefaultAirport: (state, { payload }: PayloadAction<DefaultAirports>) => {
      const departure = [payload.departureDefault, payload.departureDefaultReturn].flat().filter(isPresent);
      const arrival = [payload.arrivalDefault, payload.arrivalDefaultReturn].flat().filter(isPresent);
      state.departureDefault = departure;
      state.arrivalDefaul = arrival;
      // Replaces both sides in both copies. A side that the payload leaves out becomes empty
      // instead of keeping its choice.
      for (const filter of bothFilters(state)) filter.airports = { departure, arrival };
    },
    setOrderBy: (state, { payload }: PayloadAction<OrderBy>) => {
      state.temporalFilter.orderBy = payload;
    },
    setStops: (state, { payload }: PayloadAction<Stops>) => {
      state.temporalFilter.stops = payload;
    },
    /** The choices of the date and airport modals, which have no action of their own. */
    editFilter: (
      state,
      {
        payload,
      }: PayloadAction<Partial<Pick<AlternativeFilter, 'date' | 'dateReturn' | 'range' | 'airports'>>>,
    ) => {
      // A shallow merge: fields that aren't given stay, but `airports` is replaced as a whole, so
      // the caller has to pass both sides.
      Object.assign(state.temporalFilter, payload);
    },
    setFilterOptions: (state, { payload }: PayloadAction<Partial<FilterOptions>>) => {
      // Changes only what is on offer. New defaults reach the filters with the next reset.
      Object.assign(state, payload);
    },
  },
});

export const {
  onApply,
  onApplyCancel,
  resetFilterModal,
  resetFilter,
  setDepartureList,
  setArrivalList,
  setDefaultAirport,
  setOrderBy,
  setStops,
  editFilter,
  setFilterOptions,
} = slice.actions;

export const filterIropsSlice = resetAtLogout(slice.reducer);
