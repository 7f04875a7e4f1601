import * as library from 'libphonenumber-js/min';

/** The phone-number library; a phone has it in its bundle. */
export const loadPhoneLibrary = async (): Promise<typeof library> => library;
