/*
 * Builds and sends the add-to-cart analytics event for one seat of one passenger on one flight.
 * The hook gathers cart, region and fare settings during render and returns a function bound to
 * them, so a call reports the cart as that render saw it, not as a later update leaves it. The
 * event is put together inside the callback given to startTelemetry, and the caller gets nothing
 * to wait for.
 */
import { SeatSectionCode } from '@/core/reservation/seatSections';
import { getFareFamilyBySegmentCode, getInboundAndOutboundBySegmentCode } from '@/seatmap/model/bookingSeats';
import type { SectionSeat } from '@/seatmap/model/SeatMapDetail';
import { normalizeFareFamily } from '@/seatmap/model/sections';
import {
  DefaultValues,
  Events,
  FopTypeItem,
  ItemCategory2,
  ItemType,
  SubFunnels,
} from '@/telemetry/analytics/vocabulary';
import { getFFNNumber, getFFNProgram } from '@/telemetry/booking/cartValues';
import { bookingEvent } from '@/telemetry/booking/events';
import { getItems } from '@/telemetry/booking/items';
import { getStopsNumberItinerary } from '@/telemetry/booking/legValues';
import { startTelemetry } from '@/telemetry/start';
import type { PassengerProduct, SegmentProduct } from '../cart/productItems';
import { useProducts } from '../cart/useProducts';
import { useFareConfiguration } from '../fares/useFareConfiguration';
import { useRegion } from '../search/region';

const { NA } = DefaultValues;

/** Tells analytics of a seat that has gone into the cart. */
export function useSeatEvent() {
  const { products } = useProducts();
  const { data: region } = useRegion();
  const { fareTable, isNewBF } = useFareConfiguration();

  return ({ seat, sectionCode }: SectionSeat, segment: SegmentProduct, passenger: PassengerProduct): void =>
    void startTelemetry(Events.ADD_TO_CART, () => {
      // A seat without a price counts as 0; the same number becomes the item's price and the
      // event's value.
      const price = seat.choice?.currency?.total ?? 0;
      // First class is reported by the flight's fare family, other seats by their section code.
      const section =
        sectionCode === SeatSectionCode.FIRST_CLASS
          ? normalizeFareFamily(getFareFamilyBySegmentCode(products.legCollection, segment.segmentCode) ?? '')
          : sectionCode;
      const item = {
        isSection: true,
        itemCategory: ItemType.Ancillaries,
        itemCategory2: ItemCategory2.SEAT,
        itemCategory3: `${section} | ${seat.code}`,
        itemListName: getInboundAndOutboundBySegmentCode(products.legCollection, segment.segmentCode),
        price,
        quantity: 1,
        upsellAmount: [],
      } as const;
      // The filter below matches by position: for passengers of types A, A, B this list is A, B,
      // and a B passenger keeps the item at index 1. It relies on getItems returning one item per
      // type in this order.
      const types = [...new Set(products.passengers.map(({ passengerInfo }) => passengerInfo.type))];
      bookingEvent(fareTable, Events.ADD_TO_CART, isNewBF, SubFunnels.SEATMAP, products, region, {
        adult_minor: 0,
        corp_discount: NA,
        corp_id: NA,
        corp_program: NA,
        corp_spid: NA,
        currency: products.currencyTotal.currencyCode,
        ffn_id: getFFNNumber(products),
        ffn_program: getFFNProgram(products),
        fop_type: FopTypeItem.CASH,
        items: getItems(products, region, item, fareTable, isNewBF).filter(
          (_item, index) => types[index] === passenger.passengerInfo.type,
        ),
        stops_number: getStopsNumberItinerary(products.legCollection),
        value: price,
        value_points: 0,
      });
    });
}
