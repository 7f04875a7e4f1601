/**
 * Provides the English wording for flight details, fare rules, the seat map legend and what the
 * cabin offers. Gaps are matched by exact name and differ between similar texts: {{carrier}} in
 * the sold-as line, {{operatingCarrier}} in the seat map and on-board lines, and
 * {{totalflighttime}} all in lower case. Amenity keys end in a code, and for screens the number in
 * it is the size in the text, so PS13 reads '13-inch screen'. When another airline operates the
 * flight, the text sends the traveller to that airline instead of promising anything on board. The
 * constant keeps its literal types, and the Spanish table takes its required keys from them.
 */
export const flightDetailsEn = {
  // The details of a leg
  TH_RERAVOZOZ_FLIGHT_DETAILS: 'Flight details',
  TH_TRAVEL_HUB_MULTICITY_LEG: 'Flight {{num}}',
  TH_FLIGHT_DETAILS_SOLD_AS: 'Operated by {{carrier}}, sold as {{flight}}',
  TH_FLIGHT_DETAILS_TOTAL_DURATION: '{{duration}} in total',
  TH_FLIGHT_DETAILS_NOT_FOUND: 'We have no details of this flight.',
  BKN_FLIGHTDETAILS_CHANGE_AIRPORT_DESC:
    'You travel between the airports on your own. Pick up your baggage and check it in again.',
  BKN_FLIGHTDETAILS_GOVERNMENT_APPROVAL: 'This flight is subject to government approval.',

  // The details of a flight on offer
  BKN_FLIGHTDETAILS_FLIGHT_TIME: 'Total travel time: {{totalflighttime}}',
  BKN_FLIGHTDETAILS_OPERATED_BY_ZQ: 'Operated by Zenqora',

  // The rules of a fare
  BKN_GENERAL_CART_FARE_RULES: 'Fare rules',
  BKN_FARE_RULES_AUTOPRICING_TITLE: 'What you can do with your fare',
  BKN_FARE_RULES_ERROR: 'We could not load the rules of your fare',

  // What a seat map means
  TH_SEATMAP_INFO_TITLE: 'Seat map',
  TH_SEATMAP_INFO_SEATS: 'Seats',
  TH_SEATMAP_INFO_MAIN: 'Main cabin',
  TH_SEATMAP_INFO_PREFERRED: 'Preferred',
  TH_SEATMAP_INFO_ZQ_PLUS: 'ZQ Plus',
  TH_SEATMAP_INFO_SUMMIT: 'Summit',
  TH_SEATMAP_INFO_EXIT_ROW: 'Exit row',
  TH_SEATMAP_INFO_YOUR_CABIN: 'Your cabin',
  TH_SEATMAP_INFO_CHOSEN: 'Chosen for your trip',
  TH_SEATMAP_INFO_TAKEN: 'Not available',
  TH_SEATMAP_INFO_EXIT_RULE: 'Children and travelers with an infant cannot sit in an exit row.',
  TH_SEATMAP_INFO_OPERATED_BY: 'Operated by {{operatingCarrier}}',

  // What the cabin offers
  TH_FLIGHT_DETAIL_AMENITIES_TITLE: 'On board',
  TH_FLIGHT_DETAIL_AMENITIES_CODE_SHARE:
    '{{operatingCarrier}} operates this flight. Ask that airline what it offers on board.',
  TH_FLIGHTDETAILS_AMENITIES_ERROR: 'We cannot show what this flight offers right now.',
  TH_AMENITIES_AC: 'Power outlet',
  TH_AMENITIES_ADP: 'Premium bar',
  TH_AMENITIES_AU: 'Music',
  TH_AMENITIES_BC: 'Laptop power',
  TH_AMENITIES_BD: 'Beer and wine',
  TH_AMENITIES_BTL: 'Bluetooth audio',
  TH_AMENITIES_FB: 'Flat bed',
  TH_AMENITIES_FM: 'Free messaging',
  TH_AMENITIES_HC: 'Hot meal',
  TH_AMENITIES_OHV: 'Overhead screens',
  TH_AMENITIES_PL: 'Reclining seat',
  TH_AMENITIES_PS9: '9-inch screen',
  TH_AMENITIES_PS10: '10-inch screen',
  TH_AMENITIES_PS11: '11-inch screen',
  TH_AMENITIES_PS13: '13-inch screen',
  TH_AMENITIES_PS15: '15-inch screen',
  TH_AMENITIES_PS16: '16-inch screen',
  TH_AMENITIES_PS18: '18-inch screen',
  TH_AMENITIES_SD: 'Soft drinks',
  TH_AMENITIES_SDP: 'Drinks of your choice',
  TH_AMENITIES_SKP: 'Amenity kit',
  TH_AMENITIES_SN: 'Snacks',
  TH_AMENITIES_SNP: 'Premium snacks',
  TH_AMENITIES_USB: 'USB port',
  TH_AMENITIES_WF: 'Wi-Fi',
  TH_AMENITIES_WS: 'Wider seat',
  TH_AMENITIES_XB: 'Larger overhead bins',
  TH_AMENITIES_ZQS: 'Films and series',
} as const;
