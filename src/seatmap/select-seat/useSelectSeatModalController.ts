import { useState } from 'react';
import { useAircraftTypes } from '@/core/cms/aircraft/useAircraftTypes';
import { formatPriceCurrency, pointsLabel } from '@/core/money/money';
import { closeScreen } from '@/core/navigation/leaveScreen';
import type { Navigation } from '@/core/navigation/navigation';
import { useSectionData } from '../cabin/useSectionData';
import type { SectionSeat } from '../model/SeatMapDetail';
import { isExitSeat } from '../model/SeatMapDetail';
import { plainSeatCode, SeatCharacteristic } from '../model/seatMapResponse';
import { catalogueKeyOf, drawnSectionCode } from '../model/sections';
import type { SeatMapValue } from '../screen/SeatMapProvider';
import { retrying } from '../screen/useOneAtATime';

const PLACES = {
  window: 'TH_SELECT_SEAT_WINDOW',
  aisle: 'TH_SELECT_SEAT_AISLE',
  middle: 'TH_SELECT_SEAT_MIDDLE',
} as const;

export function positionOf({ seat }: SectionSeat): keyof typeof PLACES {
  const marks = seat.choice?.seatCharacteristics ?? [];
  if (marks.includes(SeatCharacteristic.W)) return 'window';
  return marks.includes(SeatCharacteristic.A) ? 'aisle' : 'middle';
}

export function useSelectSeatModalController(
  seatMap: SeatMapValue,
  tapped: SectionSeat,
  navigation: Navigation,
) {
  const { aircraftType, hidesPrices, isNewBF, isSaving, passengerNameNumber, travellers } = seatMap;
  const [paysWithPoints, setPaysWithPoints] = useState(false);
  // The traveller as at the tap: a save changes the map below while the modal is still to be seen.
  const [traveller] = useState(travellers.find((each) => each.passengerNameNumber === passengerNameNumber));
  const sectionCode = drawnSectionCode(aircraftType, tapped.sectionCode);
  const section = useSectionData({ aircraftType, isNewBF, sectionCode });
  const aircraft = useAircraftTypes().aircraftTypes.find((each) => each.aircraftType === aircraftType);

  const offer = seatMap.offerOf?.(tapped) ?? {};
  // The seat as it is now: after a failed save the map below is asked for again, and may show it as taken.
  const status = seatMap.states.get(plainSeatCode(tapped.seat.code))?.status;
  const price = tapped.seat.choice?.currency;
  const isCashPayment = !(paysWithPoints && offer.points);
  const money = price && price.total > 0 ? formatPriceCurrency(price.total, price.currencyCode) : undefined;

  const confirm = retrying(async (retry) => {
    const payWithCard = (): void => setPaysWithPoints(false);
    const isDone = await seatMap.takeSeat({ ...tapped, isCashPayment, payWithCard, retry });
    // The traveller may have closed the modal meanwhile.
    if (isDone && navigation.isFocused()) closeScreen(navigation);
  });

  return {
    ...offer,
    traveller,
    section,
    seatPhoto: aircraft?.sections?.[catalogueKeyOf(sectionCode)]?.seatPhoto,
    place: tapped.seat.choice?.seatCharacteristics?.length ? PLACES[positionOf(tapped)] : undefined,
    isExitRow: isExitSeat(tapped),
    isTaken: status === 'taken',
    isFree: status === 'free',
    hidesPrices,
    /** The price in money; nothing for a seat without one. */
    money,
    inPoints: pointsLabel(price?.totalCPPoints),
    isCashPayment,
    setPaysWithPoints,
    isSaving,
    confirm,
  };
}
