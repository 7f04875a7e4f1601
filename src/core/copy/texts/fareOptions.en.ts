/**
 * Supplies the English wording for choosing a fare on a new flight: names, descriptions, buttons
 * and benefits. Each benefit has a _NOT twin for a fare without it, and that twin may say what
 * happens instead, as 'Seat assigned at check-in' does. Checked bags follow the i18next naming for
 * plurals, so with weightKg 23 a count of 1 reads '1 checked bag, up to 23 kg' and 2 reads '2
 * checked bags, up to 23 kg each'. Some wording stands under two keys, such as 'Our business
 * cabin' for the modal and for the fare list, so a change of words must reach both.
 */
export const fareOptionsEn = {
  // The fares of a flight that a traveller changes to
  IROPS_FARE_OPTIONS_TITLE: 'Choose your fare',
  IROPS_FARE_OPTIONS_HEADER: 'Fares for your new flight',
  IROPS_FLIGHT_OPTIONS_REQUEST_CONTENT: 'Open a fare to see what it includes and what the change costs.',
  IROPS_FARE_OPTIONS_TRIP: 'Your current fare',
  IROPS_FARE_OPTIONS_UPGRADE_KEPT: 'Your upgrade comes along: you keep Summit on {{flights}}',
  IROPS_FARE_OPTIONS_CHANGE: 'Change fee',
  IROPS_CONFIRMATION_NEW_FLIGHT: 'New flight',

  // Names
  GENERAL_BRANDED_FARES_MAIN_CLASSIC: 'Classic',
  GENERAL_BRANDED_FARES_MAIN_FLEX: 'Flex',
  GENERAL_BRANDED_FARES_ZQPLUS_CLASSIC: 'ZQ Plus Classic',
  GENERAL_BRANDED_FARES_ZQPLUS_FLEX: 'ZQ Plus Flex',
  GENERAL_BRANDED_FARES_SUMMIT_CLASSIC: 'Summit Classic',
  GENERAL_BRANDED_FARES_SUMMIT_FLEX: 'Summit Flex',
  GENERAL_BRANDED_FARES_DEVUZUDOZ_CLASSIC: 'Summit One Classic',
  GENERAL_BRANDED_FARES_VOVEVEDEZ_UZOZ: 'Summit One Flex',
  IROPS_FARE_OPTIONS_FEE_HEADER_CLASSIC: 'Classic',
  IROPS_FARE_OPTIONS_FEE_HEADER_CLASSIC_FLEX: 'Flex',
  IROPS_FARE_OPTIONS_FEE_HEADER_ZQ_PLUS: 'ZQ Plus',
  IROPS_FARE_OPTIONS_FEE_HEADER_ZQ_PLUS_FLEX: 'ZQ Plus Flex',
  IROPS_FARE_OPTIONS_FEE_HEADER_SUMMIT: 'Summit',
  IROPS_FARE_OPTIONS_FEE_HEASER_SUMMIT_FLEX: 'Summit Flex',
  CKI_FARE_FAMILY_DEVUZUDOZ_FARE: 'Summit One',
  CKI_FARE_FAMILY_VOVEVEDEZ_UZOZ_FARE: 'Summit One Flex',

  // Descriptions
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_MAIN_CLASSIC: 'Your seat in the main cabin',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_MAIN_FLEX:
    'The main cabin, with the freedom to change your plans',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_ZQPLUS_CLASSIC: 'More legroom, at the front of the cabin',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_ZQPLUS_FLEX:
    'More legroom, with the freedom to change your plans',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_CLASSIC: 'Our business cabin',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_FLEX:
    'Our business cabin, with the freedom to change your plans',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_ONE_CLASSIC: 'A seat that turns into a bed',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_ONE_FLEX:
    'A seat that turns into a bed, with the freedom to change your plans',
  IROPS_FARE_OPTIONS_DESCRIPTION_CLASSIC: 'Your seat in the main cabin',
  IROPS_FARE_OPTIONS_DESCRIPTION_SUMMIT: 'Our business cabin',
  IROPS_FARE_OPTIONS_DESCRIPTION_ZQPLUS: 'More legroom, at the front of the cabin',

  // Buttons
  IROPS_FARE_OPTIONS_FEE_SELECT_CLASSIC: 'Choose Classic',
  IROPS_FARE_OPTIONS_FEE_SELECT_MAIN_CLASSIC: 'Choose Classic',
  IROPS_FARE_OPTIONS_FEE_SELECT_MAIN_FLEX: 'Choose Flex',
  IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT: 'Choose Summit',
  IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT_CLASSIC: 'Choose Summit Classic',
  IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT_ONE: 'Choose Summit One',
  IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT_ONE_CLASSIC: 'Choose Summit One Classic',
  IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT_ONE_FLEX: 'Choose Summit One Flex',
  IROPS_FARE_OPTIONS_FEE_SELECT_ZQPLUS_CLASSIC: 'Choose ZQ Plus Classic',
  IROPS_FARE_OPTIONS_FEE_SELECT_ZQ_PLUS: 'Choose ZQ Plus',
  IROPS_FARE_OPTIONS_SELECT_CLASSIC_FLEX: 'Choose Flex',
  IROPS_FARE_OPTIONS_SELECT_SUMMIT_FLEX: 'Choose Summit Flex',
  IROPS_FARE_OPTIONS_SELECT_ZQPLUS_FLEX: 'Choose ZQ Plus Flex',

  // What a fare includes, and what it does not
  IROPS_FARE_BENEFIT_CARRY_ON: 'Carry-on, up to {{weightKg}} kg',
  IROPS_FARE_BENEFIT_CARRY_ON_NOT: 'No carry-on',
  IROPS_FARE_BENEFIT_CHECKED_BAG: '1 checked bag, up to {{weightKg}} kg',
  IROPS_FARE_BENEFIT_CHECKED_BAG_plural: '{{count}} checked bags, up to {{weightKg}} kg each',
  IROPS_FARE_BENEFIT_CHECKED_BAG_NOT: 'No checked bag',
  IROPS_FARE_BENEFIT_SEAT: 'Choose your seat',
  IROPS_FARE_BENEFIT_SEAT_NOT: 'Seat assigned at check-in',
  IROPS_FARE_BENEFIT_CHANGES: 'Changes allowed',
  IROPS_FARE_BENEFIT_CHANGES_NOT: 'No changes',
  IROPS_FARE_BENEFIT_REFUNDS: 'Refunds allowed',
  IROPS_FARE_BENEFIT_REFUNDS_NOT: 'No refunds',
  IROPS_FARE_BENEFIT_PRIORITY: 'Priority check-in and boarding',
  IROPS_FARE_BENEFIT_PRIORITY_NOT: 'No priority check-in or boarding',
} as const;
