import { useState } from 'react';
import { useAircraftTypes } from '@/core/cms/aircraft/useAircraftTypes';
import type { CopyId } from '@/core/copy/dictionary';
import { moneyLabel, pointsLabel } from '@/core/money/money';
import { closeScreen } from '@/core/navigation/leaveScreen';
import type { Navigation } from '@/core/navigation/navigation';
import { useSectionData } from '../cabin/useSectionData';
import type { SectionSeat } from '../model/SeatMapDetail';
import { isExitSeat } from '../model/SeatMapDetail';
import { catalogueKeyOf, drawnSectionCode } from '../model/sections';
import type { SeatMapValue } from '../screen/SeatMapProvider';

const PLACES: Partial<Record<string, CopyId>> = {
  W: 'TH_SELECT_SEAT_WINDOW',
  A: 'TH_SELECT_SEAT_AISLE',
  M: 'TH_SELECT_SEAT_MIDDLE',
};

export const placeOf = ({ seat }: SectionSeat): CopyId | undefined =>
  (seat.choice?.seatCharacteristics ?? []).map((mark) => PLACES[mark]).find(Boolean);

export function useSelectSeatModalController(
  seatMap: SeatMapValue,
  tapped: SectionSeat,
  navigation: Navigation,
) {
  const { aircraftType, hidesPrices, isNewBF, isSaving, passengerNameNumber, travellers } = seatMap;
  const [paysWithPoints, setPaysWithPoints] = useState(false);
  // As it was at the tap: the save changes the map below while the modal is still to be seen.
  const [traveller] = useState(travellers.find((each) => each.passengerNameNumber === passengerNameNumber));
  const sectionCode = drawnSectionCode(aircraftType, tapped.sectionCode);
  const section = useSectionData({ aircraftType, isNewBF, sectionCode });
  const aircraft = useAircraftTypes().aircraftTypes.find((each) => each.aircraftType === aircraftType);

  const offer = seatMap.offerOf?.(tapped) ?? {};
  const price = hidesPrices ? undefined : tapped.seat.choice?.currency;
  const isCashPayment = !(paysWithPoints && offer.points);
  const money = price && price.total > 0 ? moneyLabel(price.total, price.currencyCode) : undefined;

  return {
    ...offer,
    traveller,
    section,
    seatPhoto: aircraft?.sections?.[catalogueKeyOf(sectionCode)]?.seatPhoto,
    place: placeOf(tapped),
    isExitRow: isExitSeat(tapped),
    hidesPrices,
    /** Nothing for a seat that costs nothing. */
    money,
    inPoints: pointsLabel(price?.totalCPPoints),
    isCashPayment,
    setPaysWithPoints,
    isSaving,
    confirm: async (): Promise<void> => {
      const isDone = await seatMap.takeSeat({
        ...tapped,
        isCashPayment,
        payWithCard: () => setPaysWithPoints(false),
      });
      // The traveller may have closed it meanwhile.
      if (isDone && navigation.isFocused()) closeScreen(navigation);
    },
  };
}
