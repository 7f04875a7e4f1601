/**
 * English texts for the upgrade and standby lists of a flight, by cabin and by who has a seat. The
 * text for a stop in {{airport}} tells the reader to choose 'at the top', so it relies on the
 * choice being placed above it.
 */
export const standbyListsEn = {
  TH_TRAVEL_HUB_UPG_STDB_LIST: 'Upgrade and standby lists',
  TH_RERAVOZOZ_UPGRADE_LIST: 'Upgrade list',
  TH_RERAVOZOZ_STANDBY_LIST: 'Standby list',
  TH_PRIORITYLIST_CHOOSE_FLIGHT: 'Choose a flight',
  TH_PRIORITYLIST_HIDDEN_STOP:
    'Your flight stops in {{airport}}, and each part has its own lists. Choose the part at the top.',
  TH_PRIORITYLIST_FRONT_CABIN: 'Summit cabin',
  TH_PRIORITYLIST_MAIN_CABIN: 'Main cabin',
  TH_PRIORITYLIST_SEATS_AVAILABLE: 'Seats available',
  TH_PRIORITYLIST_SEATS_ASSIGNED: 'Seats assigned',
  TH_PRIORITYLIST_ON_THE_LIST: 'On the list',
  TH_PRIORITYLIST_WITH_SEAT: 'With a seat',
  TH_PRIORITYLIST_WAITING: 'Waiting',
  TH_PRIORITYLIST_SEAT: 'Seat',
  TH_PRIORITYLIST_EMPTY_LIST: 'Nobody is on this list',
  TH_PRIORITYLIST_EMPTY_LIST_DESCRIPTION: 'It can change until boarding.',
} as const;
