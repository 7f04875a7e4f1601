/** Names under which monitoring knows the screens and the error boundaries around them. */

export const FLIGHTTRACKER = {
  APP: 'flightStatusApp',
  LIST: 'flightStatusList',
  MAP_DETAIL: 'flightStatusDetail',
  TRACKER: 'flightStatusTrack',
  VIEW: 'flightStatusView',
} as const;

export const FLOW = {
  TRAVEL_HUB: 'ReravoZoz',
  MORE: 'More',
} as const;

export const RERAVOZOZ = {
  ADD_EDIT_BAGGAGE: 'AddEditBaggage',
  APP: 'MytripsApp',
  BENEFITS_SHARED: 'BenefitsShared',
  FLIGHT_DETAIL: 'FlightDetail',
  LIST: 'MyTripsList',
  MANAGE_BAGGAGE: 'ManageBaggage',
  MANAGE_EXTRAS: 'ManageExtras',
  MANAGE_SEATS: 'ManageSeats',
  MODIFY_TRIP: 'ModifyTrip',
  PAYMENT_CONFIRMATION: 'PaymentConfirmation',
  PAYMENT_METHOD: 'PaymentMethod',
  PAYMENT_PLAN: 'PaymentPlan',
  RECOMMENDED_FLIGHT: 'RecommendedFlights',
  REDEEM_BAGGAGE: 'RedeemBaggage',
  REVIEW_AND_PAY: 'ReviewAndPay',
  REVIEW_AND_PAY_ONHOLD: 'ReviewAndPayOnHold',
  SEATMAP: 'SeatmapView',
  SELECT_PASSENGER: 'SelectPassenger',
  SELECT_PAYMENT_METHOD: 'SelectPaymentMethod',
  SPECIAL_REQUEST: 'SpecialRequest',
  RERAVOZOZ: 'MytripsReravoZoz',
  UPGRADE_SELECT: 'UpgradeSelect',
  UPGRADE_REVIEW_AND_PAY: 'UpgradeReviewAndPay',
  VIEW: 'MytripsView',
} as const;

export const CHECKIN = {
  CHECKIN_HUB: 'PassengersToCKI',
  BOARDING_PASS: 'BoardingPassReview',
  BOARDING_PASS_HUB: 'BoardingPassHub',
  DOCUMENTS: 'Documents',
  RESERVATION_ON_HOLD: 'ReservationHold',
  CHECKIN_CONFIRMATION: 'CheckinReview',
  CHECKIN_BUTTONS: 'CheckinButtons',
  STANDBY_UPGRADE_LIST: 'StandbyUpgradeList',
} as const;

/** The profile's parts. Its views are recorded by their routes instead, so no event has these names yet. */
// Kept, though nothing uses it yet.
export const PROFILE = {
  ACCOUNT: 'ProfileAccount',
  ZQREWARDS: 'ProfileRewards',
  WALLET: 'ProfileWallet',
} as const;

/** The payment of a trip's extras; `RERAVOZOZ` has the same name among those of the trip's other screens. */
// Kept, though nothing uses it yet.
export const ANCILLARIES = {
  REVIEW_AND_PAY: 'ReviewAndPay',
} as const;

/** The end of a payment; `RERAVOZOZ` has the same name among those of the trip's other screens. */
// Kept, though nothing uses it yet.
export const PAYMENT = {
  CONFIRMATION: 'PaymentConfirmation',
} as const;

export const IROPS = {
  ALTERNATIVE_FLIGHTS: 'AlternativeFlightsIrops',
  BEST_MATCH: 'BestMatchIrops',
  COMPENSATION_SUCCESS: 'CompensationSuccessIrops',
  CONFIRMATION: 'ConfirmationIrops',
  /** The event type of the disruption screens' own crash events. */
  ERROR_BOUNDARY: 'appViewsIrops',
  FILTER: 'FilterIrops',
  FLIGHTSUMMARY_VOLUNTARY: 'FlightSummaryVoluntaryIrops',
  FLIGHT_SUMMARY: 'FlightSummaryIrops',
  TICKETS_REFUND: 'TicketsRefundIrops',
  REFUND_OPTIONS: 'RefundOptionsIrops',
  MODAL_FILTER: 'ModalFilterIrops',
  SEATMAP: 'SeatmapIrops',
  SELECTFARE_VOLUNTARY: 'SelectFareVoluntaryIrops',
  FLEXIBILITY_POLICY: 'FlexibilityPolicyIrops',
} as const;

const BY_ROUTE = new Map<string, string>([
  ['ADD_EDIT_BAGGAGE', RERAVOZOZ.ADD_EDIT_BAGGAGE],
  ['MANAGE_BAGGAGE_SCREEN', RERAVOZOZ.MANAGE_BAGGAGE],
  ['REDEEM_BAGGAGE', RERAVOZOZ.REDEEM_BAGGAGE],
  ['MANAGE_EXTRAS_SCREEN', RERAVOZOZ.MANAGE_EXTRAS],
  ['MANAGE_SEATS_SCREEN', RERAVOZOZ.MANAGE_SEATS],
  ['SEAT_MAP', RERAVOZOZ.SEATMAP],
  ['MyTripsList', RERAVOZOZ.LIST],
  ['TRAVEL_HUB_STACK', RERAVOZOZ.RERAVOZOZ],
  ['PaymentConfirmationDetails', RERAVOZOZ.PAYMENT_CONFIRMATION],
  ['PaymentMethod', RERAVOZOZ.PAYMENT_METHOD],
  ['ReviewAndPayView', RERAVOZOZ.REVIEW_AND_PAY],
  ['PaymentPlan', RERAVOZOZ.PAYMENT_PLAN],
  ['SelectPaymentMethod', RERAVOZOZ.SELECT_PAYMENT_METHOD],
  ['SPECIAL_REQUEST_SCREEN', RERAVOZOZ.SPECIAL_REQUEST],
  ['BENEFITS_SHARED', RERAVOZOZ.BENEFITS_SHARED],
  ['SELECT_PASSENGER', RERAVOZOZ.SELECT_PASSENGER],
  ['UPGRADE_SCREEN', RERAVOZOZ.UPGRADE_SELECT],
  ['UPGRADE_REVIEW_AND_PAY', RERAVOZOZ.UPGRADE_REVIEW_AND_PAY],
  // The review of a reservation that is held and now being paid.
  ['REVIEW_AND_PAY', RERAVOZOZ.REVIEW_AND_PAY_ONHOLD],
]);

/** The name under which a route's views are recorded; a route without one keeps its id. */
export const getBoundaryNameFromScreen = (routeId: string, isIrops = false): string =>
  isIrops && routeId === 'SEAT_MAP' ? IROPS.SEATMAP : (BY_ROUTE.get(routeId) ?? routeId);
