/**
 * Maps copy ids to English trip texts; the Spanish table takes its key type from these ids.
 */
export const tripsEn = {
  // Adding and recovering trips
  TH_ADD_TRIP_ERROR_TITLE: 'We can’t find this trip',
  TH_ADD_TRIP_ERROR: 'There is no reservation with this information. Check the information and try again.',
  TH_MYTRIPS_RECOVER_TRIPS: 'Your saved trips are in My trips',
  TH_REFRESH_LAST_UPDATED: 'Last updated: {{lastUpdated}}',
} as const;
