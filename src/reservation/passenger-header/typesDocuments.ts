/** The kinds of document that check-in asks for, each with a form of its own. */
export const TypesDocuments = {
  BASIC_DETAILS: 'BASIC_DETAILS',
  DESTINATION: 'DESTINATION',
  EMERGENCY_CONTACT: 'EMERGENCY_CONTACT',
  PASSPORT: 'PASSPORT',
  RESIDENCE: 'RESIDENCE',
  STAY_AND_RETURN: 'STAY_AND_RETURN',
  VISA: 'VISA',
  VISA_OR_RSDN: 'VISA_OR_RSDN',
  RESIDENCE_ADRESS: 'RESIDENCE_ADRESS',
  DESTINATION_ADRESS: 'DESTINATION_ADRESS',
  TYPE_OF_STAY_HAVANA: 'TYPE_OF_STAY_HAVANA',
  /** Also the name of a destination's web form in the airline's list of missing forms. */
  IMMIGRATION: 'e-Ticket',
} as const;

export type TypesDocuments = (typeof TypesDocuments)[keyof typeof TypesDocuments];

/** The screens besides the forms that are about one passenger. */
export const PassengerHeaderTitle = { EDIT_BAG: 'EDIT_BAG', CARRY_ON: 'CARRY_ON' } as const;

export type PassengerHeaderTitle = keyof typeof PassengerHeaderTitle;
