/*
 * Lays out the sections for order, dates, airports and stops on one screen, with a footer that
 * resets or applies them together. The controller hook below ties the footer to `useFilters` and
 * to navigation. Applying also leaves the screen, and leaving it by whatever way cancels what was
 * not applied, so the order of those two steps matters.
 */
import { useEffect, useEffectEvent } from 'react';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { TextBase } from '@/design-system/components/text/TextBase';
import { IROPS } from '@/telemetry/screens/boundaries';
import { IropsBoundary } from '../shell/IropsBoundary';
import { TypeModal } from '../store/filterIropsSlice';
import { FooterFilterIrops } from './FooterFilterIrops';
import { FilterSection } from './sections';
import { useFilters } from './useFilters';

/** Order and filters of the flights that a traveller may take instead. The list obeys once they are applied. */
export function FilterIrops() {
  // Nothing here tests which flow is running, unlike in `FilterBar`: all five kinds are passed to
  // `FilterSection` either way.
  const { onReset, onSearch } = useFilterIropsController();
  return (
    <IropsBoundary boundaryType={IROPS.FILTER}>
      <CustomHeader
        customHeaderTitle={{ component: <HeaderTitle title="IROPS_FILTER_SCREEN_TITLE" /> }}
        setHeaderColorWithTheme
      />
      <FlowScreen footer={<FooterFilterIrops onReset={onReset} onSearch={onSearch} />}>
        <FilterSection kind={TypeModal.Sort} />
        <FilterSection kind={TypeModal.DateRange} />
        <Column $gap={16}>
          <TextBase copyID="IROPS_FILTER_SCREEN_AIRPORTS" textType="title4" role="heading" />
          <FilterSection kind={TypeModal.Departure} />
          <FilterSection kind={TypeModal.Arrival} />
        </Column>
        <FilterSection kind={TypeModal.Stops} />
      </FlowScreen>
    </IropsBoundary>
  );
}

function useFilterIropsController() {
  const navigation = useNavigation();
  const { applyAll, cancelAll, resetAll } = useFilters();
  // Leaving the screen forgets what was chosen on it; what was applied before stays.
  const forget = useEffectEvent(cancelAll);
  // The empty list makes the cleanup run on unmount and not after each render. Through the effect
  // event it still calls the `cancelAll` of the latest render, not that of the first.
  useEffect(() => () => forget(), []);
  return {
    onReset: resetAll,
    onSearch: (): void => {
      // Applied before going back, because the unmount that follows calls `cancelAll`.
      applyAll();
      goBack(navigation);
    },
  };
}
