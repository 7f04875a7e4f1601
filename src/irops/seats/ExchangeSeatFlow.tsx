/*
 * Joins the seat choice of an exchange to the shared seat map screen. The hook holds the choice
 * and does the saving, and the provider passes its flow, with the header and footer built here,
 * down to the children. The navbar gets the same discard and saving state as the footer, so both
 * speak of one unsaved choice.
 */
import type { PropsWithChildren } from 'react';
import { useRoute } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import type { ManageSeatsParams } from '@/seatmap/routes';
import { SeatMapNavbar, useCloseSeatmap } from '@/seatmap/screen/SeatMapNavbar';
import { SeatMapProvider } from '@/seatmap/screen/SeatMapProvider';
import { useExchangeSeats } from './useExchangeSeats';

/** The seat map of the flight that takes the place of a disrupted one. */
export function ExchangeSeatFlow({
  children,
  isSectionList = false,
}: PropsWithChildren<{ isSectionList?: boolean }>) {
  const params = useRoute<ManageSeatsParams, 'SEAT_MAP'>().params ?? {};
  const closeSeatmap = useCloseSeatmap();
  const { count, discard, flow, hasChanged, isSaving, segment, selectSeatIrops } = useExchangeSeats(
    params,
    isSectionList,
  );
  const header = (
    <SeatMapNavbar segment={segment} isSaving={isSaving} unsaved={{ hasSeats: hasChanged, discard }} />
  );
  // A count of 0, where the only change is a seat given up, takes the singular label just as 1
  // does.
  const footer = hasChanged ? (
    <AppButton
      copyID={count > 1 ? 'TH_SEATMAP_SAVE_SEATS' : 'TH_SEATMAP_SAVE_SEAT'}
      isLoading={isSaving}
      onPress={selectSeatIrops}
    />
  ) : (
    <AppButton appearance="outline" copyID="GENERAL_DONE_ALERT" onPress={closeSeatmap} />
  );
  return <SeatMapProvider flow={{ ...flow, header, footer }}>{children}</SeatMapProvider>;
}
