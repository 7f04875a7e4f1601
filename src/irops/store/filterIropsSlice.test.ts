/*
 * Sends lists of actions through the reducer, from its initial state, and compares the filter that
 * results. The edits touch each part of the filter, so that a modal which moved more than its own
 * part would show.
 */
import type { FilterIropsState } from './filterIropsSlice';
import {
  editFilter,
  filterIropsSlice,
  OrderBy,
  onApply,
  onApplyCancel,
  Range,
  resetFilter,
  resetFilterModal,
  Stops,
  setArrivalList,
  setDefaultAirport,
  setDepartureList,
  setFilterOptions,
  setOrderBy,
  setStops,
  TypeModal,
} from './filterIropsSlice';

type Step = Parameters<typeof filterIropsSlice>[1];

/**
 * The reducer gives its initial state when it is called with undefined and an action that it
 * doesn't know.
 */
const after = (steps: Step[]): FilterIropsState =>
  steps.reduce(filterIropsSlice, filterIropsSlice(undefined, { type: 'start' }));

const rows = (...codes: string[]) => codes.map((value) => ({ value }));

/**
 * These reach only the edited filter; the applied one stays as it was until `onApply`.
 */
const edited = [
  setOrderBy(OrderBy.DURATION),
  setStops(Stops.NONSTOP),
  editFilter({
    date: '2027-03-04',
    range: Range.ONE_DAY,
    airports: { departure: ['MEX'], arrival: ['CUN'] },
  }),
];

const untouched = {
  orderBy: 'Recommended',
  date: null,
  dateReturn: null,
  range: 'Exact_dates',
  stops: 'Any_stops',
  airports: { departure: [], arrival: [] },
};

test.each([
  [TypeModal.Sort, { orderBy: 'Duration' }],
  [TypeModal.Stops, { stops: 'Nonstop' }],
  [TypeModal.DateRange, { date: '2027-03-04', range: '±_1_Day' }],
  [TypeModal.Departure, { airports: { departure: ['MEX'], arrival: [] } }],
  [TypeModal.Arrival, { airports: { departure: [], arrival: ['CUN'] } }],
])('the %s modal applies, forgets and resets its own part only', (kind, part) => {
  const applied = after([...edited, onApply(kind)]);
  expect(applied.filter).toEqual({ ...untouched, ...part });

  // Applying every modal after the cancel brings over whatever is still edited, so a cancelled
  // part that had survived would turn up.
  const cancelled = after([...edited, onApplyCancel(kind), ...Object.values(TypeModal).map(onApply)]);
  expect(cancelled.filter).not.toMatchObject(part);

  // Two airports a side, because with a single one the reset would keep the choice.
  const lists = [
    setDepartureList({ dynamicDepartureList: rows('MEX', 'NLU') }),
    setArrivalList({ dynamicArrivalList: rows('CUN', 'CZM') }),
  ];
  const reset = after([...lists, ...edited, onApply(kind), resetFilterModal(kind)]);
  expect(reset.filter).toEqual(untouched);
});

// Departure has one row, so MEX replaces the default NLU and outlasts the reset. Arrival has
// three, so the edited MID gives way to both defaults, CUN and CZM.
test('a single airport is chosen by itself, and a reset keeps it', () => {
  const state = after([
    setDefaultAirport({ departureDefault: 'NLU', arrivalDefault: 'CUN', arrivalDefaultReturn: 'CZM' }),
    setDepartureList({ dynamicDepartureList: rows('MEX') }),
    setArrivalList({ dynamicArrivalList: rows('CUN', 'CZM', 'MID') }),
    editFilter({ airports: { departure: ['MEX'], arrival: ['MID'] } }),
    setFilterOptions({ datesList: ['2027-03-04'], dateDefault: '2027-03-04' }),
    resetFilter(),
  ]);
  const expected = { date: '2027-03-04', airports: { departure: ['MEX'], arrival: ['CUN', 'CZM'] } };
  expect(state).toMatchObject({ filter: expected, temporalFilter: expected });
});
