export const pickersEn = {
  // Phone numbers, countries and states
  GENERAL_PASSENGERINFO_CODE: 'Code',
  GENERAL_PASSENGERINFO_PHONE: 'Phone number',
  GENERAL_PICKER_NATIONALITY: 'Nationality',
  GENERAL_PICKER_NO_MATCH: 'Nothing by that name. Check the spelling.',
  GENERAL_PICKER_SEARCH: 'Search by name',
} as const;
