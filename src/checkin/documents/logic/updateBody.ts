interface Phone {
  countryCode: number;
  number: string;
  type: string;
}

interface Identity {
  birthDate: string;
  expirationDate: string;
  gender: string;
  issueCountry: string;
  nationality: string;
  number: string;
}

interface TravelerNumber {
  code: string;
  country: string;
  number: string;
}

/** What the airline is told about one passenger. Dates are YYYY-MM-DD, countries three letters, a gender is one. */
export interface PassengerUpdate {
  email?: string[];
  /** Some senders call the calling code `country`. */
  phone?: (Phone & { country?: number | string })[];
  birthDate?: string;
  gender?: string;
  ffNumber?: string;
  ffProgram?: string;
  redress?: { country: string; number: string };
  ktn?: TravelerNumber;
  ctn?: TravelerNumber;
  nationality?: string;
  passport?: Identity & { passportScanned: boolean };
  /** On a partner's leg; the airline's own takes `residenceAddress`. */
  countryOfResidence?: string;
  residenceAddress?: { country: string };
  visa?: {
    applicableCountryCode: string;
    birthPlace: string;
    expirationDate: string;
    number: string;
    visaScanned?: boolean;
  };
  permanentResidentCard?: Identity & { residentScanned: boolean };
  timaticRQ?: { returnDate: string; stayType: string };
  destinationAddress?: { city: string; country: string; state: string; street: string; zipCode: string };
  taok?: { isUSPerson: boolean; selectionOption: string };
  emergencyContact?: { fullName: string; phoneNumber: Phone; relation: string };
}

/** By name number. */
export type PassengerUpdates = Record<string, PassengerUpdate>;
