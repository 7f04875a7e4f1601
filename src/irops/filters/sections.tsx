/*
 * Draws one part of the filter under its title: the order, the days with their range, the stops,
 * or the airports of one side. FilterSection adds the title and, in a sheet, a note on the
 * airports, and FilterPart turns the kind into the matching control. The controls read the choice
 * from `temporalFilter` and write it back through the functions of useFilters, so they keep no
 * state of their own. Nothing here applies the choice.
 */
import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs, useTranslate } from '@/core/copy/translate';
import { Column } from '@/design-system/components/flow/cards';
import { ComponentLeft } from '@/design-system/components/lists/ComponentLeft';
import { GeneralListItem } from '@/design-system/components/lists/GeneralListItem';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import type { FilterOption } from '../store/filterIropsSlice';
import { Range, TypeModal } from '../store/filterIropsSlice';
import { DayTabs } from './DayTabs';
import { useFilters } from './useFilters';

/**
 * The full Record makes the compiler ask for a title as soon as TypeModal gains a kind.
 */
export const SECTION_TITLES: Record<TypeModal, CopyId> = {
  [TypeModal.Sort]: 'IROPS_FILTER_SCREEN_SORT',
  [TypeModal.DateRange]: 'IROPS_FILTER_SCREEN_DATES',
  [TypeModal.Departure]: 'IROPS_FILTER_SCREEN_DEPARTURE',
  [TypeModal.Arrival]: 'IROPS_FILTER_SCREEN_ARRIVAL',
  [TypeModal.Stops]: 'IROPS_FILTER_SCREEN_STOPS',
};

export const RANGES: FilterOption<Range>[] = [
  { title: 'IROPS_FILTER_RANGE_EXACT', value: Range.EXACT_DATES },
  { title: 'IROPS_FILTER_RANGE_ONE', value: Range.ONE_DAY },
  { title: 'IROPS_FILTER_RANGE_TWO', value: Range.TWO_DAYS },
];

/** What a sheet says of the airports in it, by how many there are. */
function airportNote(kind: TypeModal, { arrivalList, departureList }: ReturnType<typeof useFilters>) {
  // The keys are the written values of TypeModal. Sort, stops and dates find no list here and so
  // end without a note.
  const lists: Partial<Record<TypeModal, unknown[]>> = { Arrival: arrivalList, Departure: departureList };
  if (lists[kind]?.length === 1) return 'IROPS_SORT_NO_OPTIONS';
  // Three arrival airports give IROPS_SORT_AIRPORTS, a single one has already returned
  // IROPS_SORT_NO_OPTIONS, and three departure airports or an empty list give nothing.
  return kind === TypeModal.Arrival && arrivalList.length > 1 ? 'IROPS_SORT_AIRPORTS' : undefined;
}

/** One part of the filter under its name; in a sheet it is alone. */
export function FilterSection({ isModal = false, kind }: { isModal?: boolean; kind: TypeModal }) {
  const filters = useFilters();
  // Outside a sheet this is false, for which React draws nothing.
  const note = isModal && airportNote(kind, filters);
  return (
    <Column $gap={8}>
      <TextBase copyID={SECTION_TITLES[kind]} textType="title4" role="heading" />
      {note && <TextBase copyID={note} fontColor="TextSeconday" />}
      <FilterPart kind={kind} />
    </Column>
  );
}

function FilterPart({ kind }: { kind: TypeModal }) {
  const { setOrderBy, setStops, sortList, stopsList, temporalFilter } = useFilters();
  switch (kind) {
    case TypeModal.Sort:
      return <Radios kind={kind} list={sortList} chosen={temporalFilter.orderBy} onChoose={setOrderBy} />;
    case TypeModal.Stops:
      return <Radios kind={kind} list={stopsList} chosen={temporalFilter.stops} onChoose={setStops} />;
    case TypeModal.DateRange:
      return <DateFilterIrops />;
    // Departure and Arrival both end here. A new kind without a case of its own would be drawn as
    // the arrival airports.
    default:
      return <AirportFilter side={kind === TypeModal.Departure ? 'departure' : 'arrival'} />;
  }
}

interface RadiosProps<Value> {
  kind: TypeModal;
  list: readonly FilterOption<Value>[];
  chosen: Value;
  onChoose: (value: Value) => void;
}

/**
 * Each row gets the choice of the whole group as `value` and its own as `staticValue`. The values
 * are also the React keys, so a list must not repeat one.
 */
function Radios<Value extends string>({ chosen, kind, list, onChoose }: RadiosProps<Value>) {
  const translateNow = useTranslate();
  return (
    <Rows role="radiogroup" aria-label={translateNow(SECTION_TITLES[kind])}>
      {list.map(({ title, titleRight, value }) => (
        <GeneralListItem<Value>
          key={value}
          typeLeftComponent={ComponentLeft.Radio}
          title={title}
          description={titleRight}
          value={chosen}
          staticValue={value}
          onChangeActionLeft={onChoose}
        />
      ))}
    </Rows>
  );
}

/** The airports of a change by choice are those that were asked for, and only shown. */
function AirportFilter({ side }: { side: 'arrival' | 'departure' }) {
  const { city } = useAirports();
  const { arrivalList, departureList, edit, isVoluntaryFlow, temporalFilter } = useFilters();
  const { airports } = temporalFilter;
  const codes = (side === 'departure' ? departureList : arrivalList).map(({ value }) => value);
  const chosen = airports[side];
  // When this is false the airports are still listed with their ticks, but each row is disabled
  // and the one for all airports is left out.
  const canChoose = !isVoluntaryFlow && codes.length > 1;
  // The other side is copied along, so that `edit` gets an `airports` object with both sides. With
  // MEX chosen, ticking GDL passes MEX and GDL for this side, and unticking MEX after that passes
  // GDL alone.
  const choose = (next: string[]) => edit({ airports: { ...airports, [side]: next } });
  return (
    <Rows>
      {canChoose && (
        <GeneralListItem
          typeLeftComponent={ComponentLeft.Checkbox}
          title="IROPS_SORT_ALL_AIRPORTS"
          value={codes.every((code) => chosen.includes(code))}
          // It only ever chooses them all: without any airport the list of flights would be empty.
          onChangeActionLeft={() => choose(codes)}
        />
      )}
      {codes.map((code) => (
        <GeneralListItem
          key={code}
          typeLeftComponent={ComponentLeft.Checkbox}
          title={asIs(city(code) ? `${city(code)} (${code})` : code)}
          value={chosen.includes(code)}
          disabled={!canChoose}
          onChangeActionLeft={(isOn) =>
            choose(isOn ? [...chosen, code] : chosen.filter((each) => each !== code))
          }
        />
      ))}
    </Rows>
  );
}

function DateFilterIrops() {
  const { datesList, datesListReturn, edit, temporalFilter } = useFilters();
  const { date, dateReturn, range } = temporalFilter;
  // Only null means one way; an empty text would count as a round trip. That is why `prepare` in
  // useFilters turns an empty return day into null.
  const isRoundTrip = dateReturn !== null;
  // The way out must stay first, since a one-way trip takes just the first entry. `field` is both
  // the React key and the name of the filter's field that a chosen day is written to.
  const ways = [
    { label: 'IROPS_FILTER_SCREEN_DAY_OUT', days: datesList, chosen: date, field: 'date' },
    { label: 'IROPS_FILTER_SCREEN_DAY_BACK', days: datesListReturn, chosen: dateReturn, field: 'dateReturn' },
  ] as const;
  return (
    <Column $gap={12}>
      {ways.slice(0, isRoundTrip ? 2 : 1).map(({ chosen, days, field, label }) => (
        <Column key={field}>
          {isRoundTrip && <TextBase copyID={label} textType="footnote" />}
          <DayTabs label={label} days={days} chosen={chosen} onChoose={(day) => edit({ [field]: day })} />
        </Column>
      ))}
      <Radios
        kind={TypeModal.DateRange}
        list={RANGES}
        chosen={range}
        onChoose={(next) => edit({ range: next })}
      />
    </Column>
  );
}

/**
 * The radios pass a role and a label for screen readers; the checkboxes pass neither and get a
 * plain frame.
 */
function Rows({ children, ...group }: PropsWithChildren<{ role?: 'radiogroup'; 'aria-label'?: string }>) {
  return <Frame {...group}>{children}</Frame>;
}

/**
 * The rows are clipped to the rounded corners; without the clipping their own backgrounds could
 * stick out.
 */
const Frame = styled.View`
  overflow: hidden;
  border-radius: ${CORNER_RADIUS}px;
`;
