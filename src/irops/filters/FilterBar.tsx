/*
 * Draws a scrolling row of filter buttons above a list of flights, with one bottom sheet that
 * serves them all. Pressing a button records its kind and presents the sheet, whose section and
 * footer then work on that kind alone. The footer either resets the kind or applies it and closes
 * the sheet, and closing in turn cancels whatever was not applied. The choices themselves live
 * behind `useFilters`; the component holds only the kind and the sheet's ref.
 */
import { useRef, useState } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { IropsScreens, ModifyTripScreens } from '@/core/navigation/iropsScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import type { IropsParams, ModifyTripParams } from '../routes';
import type { FilterOption } from '../store/filterIropsSlice';
import { TypeModal } from '../store/filterIropsSlice';
import { FooterFilterIrops } from './FooterFilterIrops';
import { FilterSection, RANGES, SECTION_TITLES } from './sections';
import { useFilters } from './useFilters';

/** Over a list of other flights: the way to all filters, and to those that are used most. */
export function FilterBar() {
  const translateNow = useTranslate();
  // Typed for the routes of both flows, since the first button opens the filter screen of
  // whichever flow is running.
  const navigation = useNavigation<IropsParams & ModifyTripParams>();
  // `isVoluntaryFlow` picks the buttons too: order, range and stops for a change by choice; order,
  // stops and both airport filters otherwise.
  const { apply, arrivalList, cancel, departureList, filter, isVoluntaryFlow, reset, sortList, stopsList } =
    useFilters();
  const sheet = useRef<SheetModalControls>(null);
  // Keeps its value after the sheet closes, so that `cancel` still gets the kind that was open.
  const [kind, setKind] = useState<TypeModal>(TypeModal.Sort);

  // The kind is set along with presenting, so the sheet shows the section of the pressed button
  // and not that of the one before.
  const open = (next: TypeModal): void => {
    setKind(next);
    sheet.current?.present();
  };
  // Shows the title of the option whose value is the chosen one; without a match the button has
  // its label alone. The comma in `<Value,>` keeps TSX from reading the type parameter as a tag.
  const chip = <Value,>(of: TypeModal, list: readonly FilterOption<Value>[], chosen: Value) => (
    <Filter
      label={SECTION_TITLES[of]}
      selectedValue={list.find(({ value }) => value === chosen)?.title}
      onPress={() => open(of)}
    />
  );

  // With MEX and NLU on the list, choosing both gives the text for all airports, and choosing MEX
  // alone gives "MEX". A list of one shows its airport by name. Only the counts are compared, so
  // `chosen` must hold values of the list, each once.
  const airports = (of: TypeModal, chosen: readonly string[], list: readonly { value: string }[]) => (
    <Filter
      label={SECTION_TITLES[of]}
      selectedValue={
        list.length > 1 && chosen.length === list.length ? 'IROPS_SORT_ALL_AIRPORTS' : asIs(chosen.join(', '))
      }
      onPress={() => open(of)}
    />
  );

  return (
    <>
      <Bar horizontal showsHorizontalScrollIndicator={false}>
        <Box
          aria-label={translateNow('IROPS_FILTER_SCREEN_TITLE')}
          onPress={() =>
            navigation.navigate(isVoluntaryFlow ? ModifyTripScreens.FILTER_IROPS : IropsScreens.FILTER_OPTION)
          }
        >
          <CustomIcon name="SystemControlsFilter24" />
        </Box>
        {chip(TypeModal.Sort, sortList, filter.orderBy)}
        {/* The list after a disruption has a tab for each day instead. */}
        {isVoluntaryFlow && chip(TypeModal.DateRange, RANGES, filter.range)}
        {chip(TypeModal.Stops, stopsList, filter.stops)}
        {/* Those of a change by choice are the ones that were asked for. */}
        {!isVoluntaryFlow && airports(TypeModal.Departure, filter.airports.departure, departureList)}
        {!isVoluntaryFlow && airports(TypeModal.Arrival, filter.airports.arrival, arrivalList)}
      </Bar>
      <CustomBottomSheetModal
        ref={sheet}
        enableDynamicSizing
        onChange={(index) => {
          // Closing the sheet forgets what was chosen in it; what was applied before stays.
          if (index < 0) cancel(kind);
        }}
      >
        <SheetBody>
          <FilterSection kind={kind} isModal />
          <FooterFilterIrops
            filterType={kind}
            onReset={() => reset(kind)}
            onSearch={() => {
              // Must come before the dismissal: closing runs `cancel(kind)`, which would otherwise
              // drop the choice just made.
              apply(kind);
              sheet.current?.dismiss();
            }}
          />
        </SheetBody>
      </CustomBottomSheetModal>
    </>
  );
}

interface FilterProps {
  label: CopyId;
  selectedValue?: Copy;
  onPress: () => void;
}

const Filter = ({ label, onPress, selectedValue }: FilterProps) => (
  <Box onPress={onPress}>
    <Words>
      <TextBase copyID={label} textType="caption1" fontColor="TextSeconday" maxFontScaling={1.2} />
      {selectedValue && <TextBase copyID={selectedValue} textType="footnote" maxFontScaling={1.2} />}
    </Words>
    <CustomIcon name="SystemControlsChevrondown24" />
  </Box>
);

// Slides out at the edges of the screen.
const Bar = styled.ScrollView.attrs({
  contentContainerStyle: { gap: 8, paddingHorizontal: HORIZONTAL_PADDING },
})`
  flex-grow: 0;
  margin: 0 -${HORIZONTAL_PADDING}px;
`;

/**
 * Shared by the icon-only button and the labelled ones; the minimum width keeps the former from
 * shrinking to its icon and padding.
 */
const Box = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 8px;
  min-width: 52px;
  padding: 6px 12px;
  ${cardGround}
`;

const Words = styled.View``;
