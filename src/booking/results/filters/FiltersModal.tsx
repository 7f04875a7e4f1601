import type { Ref } from 'react';
import { useState } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, Column, Texts } from '@/design-system/components/flow/cards';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { AppCheckBox } from '@/design-system/components/selection/AppCheckBox';
import { AppToggle } from '@/design-system/components/selection/AppToggle';
import { RadioInput } from '@/design-system/components/selection/RadioInput';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import { SheetScrollView } from '@/design-system/components/sheets/SheetScrollView';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import type { DepartureTime, SortBy, Stops } from '../../model/searchAnswer';
import type { Filters, Period, PriceRange } from './filters';
import { countFilters, getRangeType, NO_FILTERS, PERIODS } from './filters';
import { RangeSlider } from './RangeSlider';

const ORDERS: Record<SortBy, CopyId> = {
  recommended: 'BKN_FILTERS_SORT_RECOMMENDED',
  duration: 'BKN_FILTERS_SORT_DURATION',
  departureEarly: 'BKN_FILTERS_SORT_DEPARTURE_EARLY',
  departureLate: 'BKN_FILTERS_SORT_DEPARTURE_LATE',
  arrivalEarly: 'BKN_FILTERS_SORT_ARRIVAL_EARLY',
  arrivalLate: 'BKN_FILTERS_SORT_ARRIVAL_LATE',
};

const STOPS: Record<Stops, CopyId> = {
  any: 'BKN_FILTERS_STOPS_ANY',
  nonstop: 'TH_RERAVOZOZ_NON_STOPS',
  upTo1: 'BKN_FILTERS_STOPS_ONE',
  upTo2: 'BKN_FILTERS_STOPS_TWO',
};

const TIMES = [
  { value: 'NIGHT', icon: 'SystemControlsMoon16', title: 'BKN_FILTERS_TIME_NIGHT' },
  { value: 'MORNING', icon: 'DepartureTimeMorning', title: 'BKN_FILTERS_TIME_MORNING' },
  { value: 'AFTERNOON', icon: 'DepartureTimeAfternoon', title: 'BKN_FILTERS_TIME_AFTERNOON' },
  { value: 'EVENING', icon: 'DepartureTimeEvening', title: 'BKN_FILTERS_TIME_EVENING' },
] as const;

interface FiltersProps {
  currencyCode: string;
  filters: Filters;
  /** The ends of the slider, with or without the airport tax. */
  boundsOf: (priceWithTUA: boolean) => PriceRange;
  /** A return's prices are differences, of which the airport tax is no part. */
  isReturn: boolean;
  onApply: (filters: Filters) => void;
}

/** Order and filters of the results. Nothing counts until it is applied. */
export const FiltersModal = ({ ref, ...props }: FiltersProps & { ref: Ref<SheetModalControls> }) => (
  <CustomBottomSheetModal ref={ref} snapPoints={['92%']} enableContentPanningGesture={false}>
    <Body {...props} />
  </CustomBottomSheetModal>
);

function Body({ boundsOf, currencyCode, filters, isReturn, onApply }: FiltersProps) {
  const [draft, setDraft] = useState(filters);
  const change = (changes: Partial<Filters>) => setDraft({ ...draft, ...changes });
  const bounds = boundsOf(draft.priceWithTUA);
  const [least, most] = bounds;
  // A range that was set on another day may reach beyond this one's prices.
  const [from, to] = draft.priceRange ?? bounds;
  const track = [Math.min(least, from), Math.max(most, to)] as const;

  return (
    <>
      <SheetScrollView style={{ flex: 1 }}>
        <Sections $gap={24}>
          <TextBase copyID="BKN_FILTERS_TITLE" textType="title3" role="heading" />
          <AppRadioGroup
            title="BKN_FILTERS_STOPS"
            data={STOPS}
            selected={draft.stops}
            handleChangeSelected={(stops) => change({ stops })}
          />
          <AppCardGrid
            selected={getRangeType(draft.periods)}
            onChange={(periods) => change({ periods: periods.map((period) => PERIODS[period]) })}
          />
          <Column $gap={8}>
            <TextBase copyID="BKN_FILTERS_PRICE" textType="headline" role="heading" />
            {track[1] > track[0] && (
              <RangeSlider
                bounds={track}
                currencyCode={currencyCode}
                value={[from, to]}
                onChange={(range) =>
                  change({ priceRange: range[0] <= least && range[1] >= most ? undefined : range })
                }
              />
            )}
            {!isReturn && (
              <AppToggle
                title="BKN_FILTERS_WITH_TUA"
                textType="body3"
                value={draft.priceWithTUA}
                handleChange={(priceWithTUA) => change({ priceWithTUA, priceRange: undefined })}
              />
            )}
          </Column>
          <AppRadioGroup
            title="BKN_FILTERS_SORT"
            data={ORDERS}
            selected={draft.sortBy}
            handleChangeSelected={(sortBy) => change({ sortBy })}
          />
        </Sections>
      </SheetScrollView>
      <FooterModal>
        <Texts>
          <AppButton
            appearance="outline"
            copyID="BKN_FILTERS_CLEAR"
            isDisabled={countFilters(draft) === 0}
            onPress={() => setDraft(NO_FILTERS)}
          />
        </Texts>
        <Texts>
          <AppButton copyID="BKN_FILTERS_APPLY" onPress={() => onApply(draft)} />
        </Texts>
      </FooterModal>
    </>
  );
}

interface RadioGroupProps<Value extends string> {
  title: CopyId;
  data: Record<Value, CopyId>;
  selected: Value;
  handleChangeSelected: (value: Value) => void;
}

function AppRadioGroup<Value extends string>({
  data,
  handleChangeSelected,
  selected,
  title,
}: RadioGroupProps<Value>) {
  const translateNow = useTranslate();
  return (
    <Column $gap={8}>
      <TextBase copyID={title} textType="headline" role="heading" />
      <Radios role="radiogroup" aria-label={translateNow(title)}>
        {(Object.keys(data) as Value[]).map((value) => (
          <RadioInput
            key={value}
            isCircle
            isFlexContainer={false}
            copyID={data[value]}
            value={value}
            checked={value === selected}
            handlePress={handleChangeSelected}
          />
        ))}
      </Radios>
    </Column>
  );
}

function AppCardGrid({
  onChange,
  selected,
}: {
  selected: readonly DepartureTime[];
  onChange: (periods: Period[]) => void;
}) {
  const translateNow = useTranslate();
  const isStacked = useIsStacked();
  const isAnyTime = selected.length === 0;
  const toggle = (period: Period) =>
    onChange(TIMES.map(({ value }) => value).filter((each) => selected.includes(each) !== (each === period)));
  return (
    <Column $gap={4}>
      <GridHead>
        <TextBase
          idTest="bknFlightOptions_lbl_titleGrip"
          copyID="BKN_FILTERS_TIME"
          textType="headline"
          role="heading"
        />
        <AppCheckBox
          label={translateNow('BKN_FILTERS_TIME_ANY')}
          labelTestID="bknFlightOptions_lbl_labelCheckBox"
          initialChecked={isAnyTime}
          onCheckedChange={() => onChange(isAnyTime ? TIMES.map(({ value }) => value) : [])}
        />
      </GridHead>
      <Grid>
        {TIMES.map(({ icon, title, value }) => (
          <Tile
            key={value}
            role="checkbox"
            aria-checked={selected.includes(value)}
            onPress={() => toggle(value)}
            $isSelected={selected.includes(value)}
            $isWide={isStacked}
          >
            <TileIcon>
              <CustomIcon name={icon} />
            </TileIcon>
            <TextBase copyID={title} textType="footnote" align="center" />
            <TextBase textType="caption1" fontColor="TextSeconday" align="center">
              {PERIODS[value].join(' – ')}
            </TextBase>
          </Tile>
        ))}
      </Grid>
    </Column>
  );
}

const Sections = styled(Column)`
  padding: 8px ${HORIZONTAL_PADDING}px 24px;
`;

const Radios = styled(Card)`
  padding: 4px 16px;
`;

const GridHead = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
`;

const Grid = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: 8px;
`;

const Tile = styled(Touchable)<{ $isSelected: boolean; $isWide: boolean }>`
  flex-grow: 1;
  width: ${({ $isWide }) => ($isWide ? 100 : 40)}%;
  align-items: center;
  padding: 8px;
  border-width: 2px;
  border-radius: ${CORNER_RADIUS}px;
  border-color: ${({ theme: { colors }, $isSelected }) =>
    $isSelected ? colors.CTAs.CTAFilled : colors.Background.Background1};
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const TileIcon = styled.View`
  justify-content: center;
  height: 28px;
`;

const FooterModal = styled.View`
  flex-direction: row;
  gap: 16px;
  padding: 16px ${HORIZONTAL_PADDING}px 32px;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.Elements.DividerNavBar};
`;
