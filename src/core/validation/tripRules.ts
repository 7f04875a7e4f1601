import { atMost, optional, pattern, required } from './fieldRule';
import { regExps } from './regExps';

/** A last name as people write it; the reservation is found with or without its accents. */
const WRITTEN_NAME = /^[A-Za-zÀ-ÖØ-öø-ÿ][A-Za-zÀ-ÖØ-öø-ÿ' .-]*$/;

export const lastNameValidationsAddTripForm = required(
  'GENERAL_FORM_RESERVATION_LAST_NAME',
  atMost(50, 'GENERAL_FORM_RESERVATION_LAST_NAME'),
  pattern(WRITTEN_NAME, 'GENERAL_FORM_RESERVATION_LAST_NAME'),
);

/** A reservation code or a ticket number. */
export const pnrCodeValidations = required(
  'GENERAL_FORM_RESERVATION_CODE',
  pattern(regExps.RESERVATION_CODE, 'GENERAL_FORM_RESERVATION_CODE'),
);

/** What is typed to find an airport. */
export const searchValidation = optional(
  atMost(50, 'CKI_VALIDATION_INPUT_MUST_NOT_EXCEED_50'),
  pattern(regExps.AIRPORT_NAME, 'CKI_VALIDATION_INPUT_SPECIAL_CHARACTERS'),
);

export const departureDate = required('CKI_CHECK_IN_EMPTY');

export const flightNumber = required(
  'GENERAL_FORM_FLIGHT_NUMBER',
  atMost(4, 'GENERAL_FORM_FLIGHT_NUMBER'),
  pattern(regExps.NUMBER, 'GENERAL_FORM_FLIGHT_NUMBER'),
);

export const departureAirport = required('GENERAL_FORM_AIRPORT');
export const arrivalAirport = required('GENERAL_FORM_AIRPORT');
