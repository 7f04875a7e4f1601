/*
 * Draws the buttons that apply or reset a choice of filters, stacked inside a sheet and side by
 * side on the filter's own screen. The component only lays them out; its controller hook decides
 * when they are disabled and wraps the parent's callbacks so that each press is recorded first.
 * The recorded flights and order are those of the last render, so they show what the traveller saw
 * when pressing.
 */
import styled from 'styled-components/native';
import { FLIGHT_STATUS, isEarlyOrDelayed } from '@/core/reservation/flightStatus';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column, Texts } from '@/design-system/components/flow/cards';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import { OrderBy, TypeModal } from '../store/filterIropsSlice';
import { filterSortEvents } from './filterSortEvents';
import { useAlternatives } from './useAlternatives';
import { useFilters } from './useFilters';

interface FooterProps {
  /** The part that the sheet around it edits; none on the filter's own screen. */
  filterType?: TypeModal;
  onSearch: () => void;
  onReset: () => void;
}

/** The buttons that end a choice of filters. */
export function FooterFilterIrops(props: FooterProps) {
  const { isDisabled, onReset, onSearch } = useFooterFilterIropsController(props);
  const reset = (
    <AppButton
      appearance="outline"
      copyID="IROPS_FILTER_SCREEN_RESET"
      isDisabled={isDisabled}
      onPress={onReset}
    />
  );
  // A sheet is told apart by the truth of this value, so a TypeModal that were empty or zero would
  // get the row of the full screen.
  if (props.filterType)
    return (
      <Column $gap={8}>
        <AppButton copyID="IROPS_SORT_APPLY" isDisabled={isDisabled} onPress={onSearch} />
        {reset}
      </Column>
    );
  return (
    <Buttons>
      <Texts>{reset}</Texts>
      <Texts>
        <AppButton copyID="IROPS_FILTER_SCREEN_SEARCH" onPress={onSearch} />
      </Texts>
    </Buttons>
  );
}

function useFooterFilterIropsController({ filterType, onReset, onSearch }: FooterProps) {
  const { arrivalList, departureList, temporalFilter } = useFilters();
  const { filteredFlights, filteredTrips, isVoluntaryFlow } = useAlternatives();
  const { lastName, reservationCode, transactionId } = useFlightDetail().currentFlight;
  const { isCommercial, typeDisclaimerEffect } = useIropsViewModel({
    currentPnrCode: reservationCode,
    lastName,
  });

  // Not awaited, so the press goes on whatever becomes of the event. The flow must pick the list,
  // because useAlternatives leaves the other one empty.
  const record = (section: 'Sort' | 'Apply' | 'Reset') =>
    void filterSortEvents({
      flights: isVoluntaryFlow ? filteredTrips : filteredFlights,
      isCommercial,
      isCanceled: typeDisclaimerEffect === FLIGHT_STATUS.CANCELLED,
      isDelayed: isEarlyOrDelayed(typeDisclaimerEffect),
      lastName,
      reservationCode,
      screen: filterType ? 'Modal' : 'Filter&Sort',
      section,
      transactionId,
    });

  // Without a `filterType` neither comparison can hold, so on the filter's own screen `isDisabled`
  // is always false and the search button there can go without it.
  return {
    // One airport is no choice.
    isDisabled:
      (filterType === TypeModal.Departure && departureList.length <= 1) ||
      (filterType === TypeModal.Arrival && arrivalList.length <= 1),
    onReset: (): void => {
      record('Reset');
      onReset();
    },
    onSearch: (): void => {
      // An order other than the recommended one gives two events, Sort and then Apply; the
      // recommended one gives Apply alone.
      if (temporalFilter.orderBy !== OrderBy.RECOMMENDED) record('Sort');
      record('Apply');
      onSearch();
    },
  };
}

const Buttons = styled.View`
  flex-direction: row;
  gap: 16px;
`;
