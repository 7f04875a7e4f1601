export const passengerDetailEn = {
  // What a traveller still has to provide
  TH_RERAVOZOZ_PASSENGER_INFO_COMPLETE: 'All set',
  TH_RERAVOZOZ_PASSENGERS_STATUS_MISSING_INFO: '1 detail missing',
  TH_RERAVOZOZ_PASSENGERS_STATUS_MISSING_INFO_plural: '{{missing_info_counter}} details missing',
  TH_PASSENGER_CHECKED_IN: 'Checked in',
  TH_PASSENGER_INFANT: 'Infant',

  // Baggage
  TH_FLIGHT_DETAIL_BAGGAGE_INFO: 'Baggage',
  TH_FLIGHT_DETAILS_BAGS_PAX: 'For {{quantity}} travelers',
  TH_FLIGHT_DETAILS_BAGS_PAX_ONE: 'For 1 traveler',
  TH_BAGGAGE_PERSONAL_ITEM: 'Personal item',
  TH_BAGGAGE_CARRY_ON: 'Carry-on, up to {{weightKg}} kg',
  TH_BAGGAGE_EXTRA_CARRY_ON: 'Extra carry-on',
  TH_BAGGAGE_CHECKED: 'Checked bag, up to {{weightKg}} kg',
  TH_BAGGAGE_EXTRA_CHECKED: 'Extra checked bag, up to {{weightKg}} kg',
  TH_BAGGAGE_SPECIAL: 'Special baggage',
  TH_ERROR_INFORMATION_NOT_LOAD: 'This information could not be loaded.',

  // Extras
  TH_FLIGHTDETAILS_EXTRAS_TITLE: 'Extras',
  TH_FLIGHT_DETAILS_EXTRAS_ADDED: 'Added',
  TH_MANAGE_EXTRAS_NO_EXTRAS_ADDED: 'No extras added',
  TH_MANAGE_EXTRAS_029_SHORT: 'Cross-border bridge',
  TH_MANAGE_EXTRAS_09T_SHORT: 'Green flight',
  TH_MANAGE_EXTRAS_ZQK: 'Concierge service',
  TH_MANAGE_EXTRAS_ZQS: 'Travel insurance',

  // Special requests
  TH_SPECIALREQUESTS_NONE_ADDED: 'No special requests',
  TH_SPECIAL_REQUEST_DPNA: 'Help for a traveler with a cognitive disability',
  TH_SPECIAL_REQUEST_ESAN: 'Emotional support animal',
  TH_SPECIAL_REQUEST_MEDA: 'Medical assistance',
  TH_SPECIAL_REQUEST_OXGN: 'Oxygen',
  TH_SPECIAL_REQUEST_PETC: 'Pet in the cabin',
  TH_SPECIAL_REQUEST_STCR: 'Stretcher',
  TH_SPECIAL_REQUEST_SVAN: 'Service animal',
  TH_SPECIAL_REQUEST_WCH: 'Wheelchair',
} as const;
