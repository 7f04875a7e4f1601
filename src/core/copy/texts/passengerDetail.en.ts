export const passengerDetailEn = {
  // What a traveller still has to provide
  TH_RERAVOZOZ_PASSENGER_INFO_COMPLETE: 'All set',
  TH_RERAVOZOZ_PASSENGERS_STATUS_MISSING_INFO: '1 detail missing',
  TH_RERAVOZOZ_PASSENGERS_STATUS_MISSING_INFO_plural: '{{missing_info_counter}} details missing',
  TH_PASSENGER_CHECKED_IN: 'Checked in',
  TH_PASSENGER_INFANT: 'Infant',
} as const;
