export const passengerDetailEn = {
  // What a traveller still has to provide
  TH_RERAVOZOZ_PASSENGER_INFO_COMPLETE: 'Details complete',
  TH_RERAVOZOZ_PASSENGERS_STATUS_MISSING_INFO: '1 detail missing',
  TH_RERAVOZOZ_PASSENGERS_STATUS_MISSING_INFO_plural: '{{missing_info_counter}} details missing',
  TH_PASSENGER_CHECKED_IN: 'Checked in',
  TH_PASSENGER_CHECKED_IN_PARTLY: 'Checked in for {{done}} of {{count}}',
  TH_PASSENGER_INFANT: 'Infant',

  // Who the passenger is
  TH_PASSENGER_INFO_TRAVEL_DETAILS: 'Travel details',
  TH_PASSENGERINFO_PAX_INFO: 'Passenger details',
  TH_PASSENGER_BIRTH_DATE: 'Date of birth',
  TH_PASSENGER_NATIONALITY: 'Nationality',
  TH_PASSENGER_EMAIL: 'Email',
  TH_PASSENGER_PHONE: 'Phone',
  TH_PASSENGER_MEMBER_NUMBER: 'Member number',
  TH_PASSENGER_PASSPORT: 'Passport',
  TH_PASSENGER_PASSPORT_SCANNED: 'Passport (scanned)',
  TH_PASSENGER_VISA: 'Visa',
  TH_PASSENGER_RESIDENCE_CARD: 'Residence card',
  TH_PASSENGER_MISSING_BIRTH_DATE: 'Date of birth missing',
  TH_PASSENGER_MISSING_CANADIAN_TRAVELLER_NUMBER: 'Canadian Travel Number missing',
  TH_PASSENGER_MISSING_COUNTRY_OF_RESIDENCE: 'Country of residence missing',
  TH_PASSENGER_MISSING_DESTINATION_ADDRESS: 'Destination address missing',
  TH_PASSENGER_MISSING_EMAIL: 'Email missing',
  TH_PASSENGER_MISSING_EMERGENCY_CONTACT: 'Emergency contact missing',
  TH_PASSENGER_MISSING_FFN: 'Member number missing',
  TH_PASSENGER_MISSING_GENDER: 'Gender missing',
  TH_PASSENGER_MISSING_KNOWN_TRAVELLER_NUMBER: 'Known Traveler Number missing',
  TH_PASSENGER_MISSING_PERMANENT_RESIDENT_CARD: 'Residence card missing',
  TH_PASSENGER_MISSING_PHONE: 'Phone number missing',
  TH_PASSENGER_MISSING_REDRESS_NUMBER: 'Redress number missing',
  TH_PASSENGER_MISSING_RETURN_DATE: 'Return date missing',
  TH_PASSENGER_MISSING_VISA: 'Visa missing',
  TH_PASSENGER_MISSING_STAY_IN_HAVANA: 'Reason for your stay in Cuba missing',
  TH_PASSENGER_MISSING_NATIONALITY: 'Nationality missing',
  TH_PASSENGER_MISSING_IMMIGRATION: 'Entry form missing',
  TH_PASSENGER_MISSING_PASSPORT: 'Passport missing: you’ll need it for this flight',
  TH_PASSENGER_CHANGE_CONTACT: 'Change email or phone',

  // How the airline reaches the travellers
  TH_CONTACT_TITLE: 'Contact details',
  TH_CONTACT_DESC: 'We’ll use these details to reach you if your trip changes.',
  TH_CONTACT_SAVE: 'Save',
  TH_CONTACT_SAVED: 'Your contact details are saved',
  TH_CONTACT_NOT_SAVED:
    'We couldn’t confirm that your contact details were saved. Check your connection and try again.',

  // Seats
  TH_PASSENGER_INFO_PASSENGER_SEATS: 'Seats',
  TH_SEAT_NONE: 'No seat yet',
  TH_SEAT_ON_LAP: 'On an adult’s lap',
  TH_SEAT_STANDBY: 'Standby',

  // Baggage
  TH_RERAVOZOZ_DEPARTURE: 'Departure',
  TH_RERAVOZOZ_RETURN: 'Return',
  TH_PASSENGER_DETAILS_MC_FLIGHTS: 'Flight {{number}}',
  TH_FLIGHT_DETAIL_BAGGAGE_INFO: 'Baggage',
  TH_FLIGHT_DETAILS_BAGS_PAX: 'For {{quantity}} passengers',
  TH_FLIGHT_DETAILS_BAGS_PAX_ONE: 'For 1 passenger',
  TH_BAGGAGE_PERSONAL_ITEM: 'Personal item',
  TH_BAGGAGE_CARRY_ON: 'Carry-on, up to {{weightKg}}\u00a0kg',
  TH_BAGGAGE_EXTRA_CARRY_ON: 'Extra 5\u00a0kg of carry-on',
  TH_BAGGAGE_CHECKED: 'Checked bag, up to {{weightKg}}\u00a0kg',
  TH_BAGGAGE_EXTRA_CHECKED: 'Extra checked bag, up to {{weightKg}}\u00a0kg',
  TH_BAGGAGE_SPECIAL: 'Special baggage',
  TH_ERROR_INFORMATION_NOT_LOAD: 'We couldn’t load this information.',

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
  TH_SPECIAL_REQUEST_DPNA: 'Assistance for a passenger with a cognitive disability',
  TH_SPECIAL_REQUEST_ESAN: 'Emotional support animal',
  TH_SPECIAL_REQUEST_MEDA: 'Medical assistance',
  TH_SPECIAL_REQUEST_OXGN: 'Oxygen',
  TH_SPECIAL_REQUEST_PETC: 'Pet in the cabin',
  TH_SPECIAL_REQUEST_STCR: 'Stretcher',
  TH_SPECIAL_REQUEST_SVAN: 'Service animal',
  TH_SPECIAL_REQUEST_WCH: 'Wheelchair',

  // Long texts to read
  ZQR_SUPPORT_BUTTONDONE: 'Done',
} as const;
