/*
 * Puts the frame of a booked trip around whichever seat view is passed as children. The view
 * controller supplies the flow, and header and footer are added to it here before the provider
 * gets it. Pressing the flight or the total sets the picker, and the modal then changes flight or
 * passenger through the same controller, so that map, header and footer move together.
 */
import type { PropsWithChildren } from 'react';
import { useState } from 'react';
import { useRoute } from '@/core/navigation/navigation';
import type { ManageSeatsParams } from '../../routes';
import { SeatMapNavbar } from '../SeatMapNavbar';
import { SeatMapProvider } from '../SeatMapProvider';
import type { Picker } from './NavbarModal';
import { NavbarModal } from './NavbarModal';
import { SeatMapFooter } from './SeatMapFooter';
import { useSeatmapViewController } from './useSeatmapViewController';

/** The seat map of a booked trip. */
export function TripSeatFlow({ children, isSectionList }: PropsWithChildren<{ isSectionList?: boolean }>) {
  const params = useRoute<ManageSeatsParams, 'SEAT_MAP'>().params ?? {};
  const { changeSegment, flow, isSavingCart, reviewAndPay, segment, selectSeat, showNextFlight } =
    useSeatmapViewController(params, isSectionList === true);
  // Names the list that the modal is to show, 'segment' or 'passenger'; undefined means that none
  // is open.
  const [picker, setPicker] = useState<Picker>();

  const header = (
    <SeatMapNavbar
      segment={segment}
      isSaving={isSavingCart}
      isPrevUpgrade={params.isPrevUpgrade}
      onPressFlight={() => setPicker('segment')}
    />
  );
  const footer = (
    <SeatMapFooter
      isPrevUpgrade={params.isPrevUpgrade}
      isSaving={isSavingCart}
      onSave={selectSeat}
      onPay={reviewAndPay}
      onPressTotal={() => setPicker('passenger')}
      showNextFlight={showNextFlight}
    />
  );
  return (
    <SeatMapProvider flow={{ ...flow, header, footer }}>
      {children}
      <NavbarModal
        picker={picker}
        onClose={() => setPicker(undefined)}
        segmentCode={segment?.segmentCode}
        changeSegment={changeSegment}
        passengerNameNumber={flow.passengerNameNumber}
        selectPassenger={flow.selectPassenger}
      />
    </SeatMapProvider>
  );
}
