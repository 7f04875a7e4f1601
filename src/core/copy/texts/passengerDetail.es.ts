export const passengerDetailEs = {
  // What a traveller still has to provide
  TH_RERAVOZOZ_PASSENGER_INFO_COMPLETE: 'Todo listo',
  TH_RERAVOZOZ_PASSENGERS_STATUS_MISSING_INFO: 'Falta 1 dato',
  TH_RERAVOZOZ_PASSENGERS_STATUS_MISSING_INFO_plural: 'Faltan {{missing_info_counter}} datos',
  TH_PASSENGER_CHECKED_IN: 'Check-in hecho',
  TH_PASSENGER_INFANT: 'Infante',
};
