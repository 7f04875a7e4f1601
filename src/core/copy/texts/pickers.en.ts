/**
 * Holds the English labels and messages for choosing a phone code, a nationality or an address,
 * and sets the keys for the Spanish table. The address search has three ways to end without a
 * result, each with its own text: nothing matched, the search itself failed, or a suggestion was
 * chosen but its details did not load. Only the last one asks the user to choose again, and all
 * three offer typing the address instead, so the manual entry fields have to stay reachable from
 * each of them.
 */
export const pickersEn = {
  // Phone numbers, countries and states
  GENERAL_PASSENGERINFO_CODE: 'Code',
  GENERAL_PASSENGERINFO_PHONE: 'Phone number',
  GENERAL_PICKER_NATIONALITY: 'Nationality',
  GENERAL_PICKER_NO_MATCH: 'Nothing by that name. Check the spelling.',
  GENERAL_PICKER_SEARCH: 'Search by name',

  // The address search
  ZQR_AUTOCOMPLETE_APARTMENT: 'Apartment or suite (optional)',
  ZQR_AUTOCOMPLETE_BILLING_ADDRESS: 'Billing address',
  ZQR_AUTOCOMPLETE_CITY: 'City',
  ZQR_AUTOCOMPLETE_DETAILS_ERROR: 'We couldn’t load that address. Choose it again or enter it yourself.',
  ZQR_AUTOCOMPLETE_EMPTY: 'We didn’t find that address. Check it or enter it yourself.',
  ZQR_AUTOCOMPLETE_ENTER_MANUALLY: 'Enter the address myself',
  ZQR_AUTOCOMPLETE_ERROR: 'We can’t search right now. You can enter the address yourself.',
  ZQR_AUTOCOMPLETE_HINT: 'Start typing and we’ll suggest addresses.',
  ZQR_AUTOCOMPLETE_INPUT_PLACEHOLDER: 'Search for the address',
  ZQR_AUTOCOMPLETE_SEARCHING: 'Searching…',
  ZQR_AUTOCOMPLETE_STATE: 'State',
  ZQR_AUTOCOMPLETE_STREET: 'Street and number',
  ZQR_AUTOCOMPLETE_TITLE: 'Find an address',
  ZQR_AUTOCOMPLETE_ZIP: 'Postal code',
} as const;
