/** Analytics event names of the trip features. The shared vocabulary has an `Events` of its own. */
export const Events = {
  ADD_PAYMENT_INFO: 'add_payment_info',
  ADD_TO_CART: 'add_to_cart',
  JOURNEY_SUCCESS_INFO: 'journey_success_info',
  JOURNEY_SUCCESS: 'journey_success',
  PNR_LOOKUP: 'pnr_lookup',
  PURCHASE: 'purchase',
  REEDEM_BAG: 'reedem_bag',
  REEDEM_SEAT: 'redeem_seat',
  REMOVE_TRIP: 'remove_trip',
  VIEW_ITEM: 'view_item',
  VIEW_ITEM_LIST: 'view_item_list',
  OUTBOUND_CLICK: 'outbound_click',
  WHEELCHAIR_DATA: 'add_wheelchair',
} as const;
