/*
 * Names the fields a mapped object must hold before a transform returns it. The check runs after
 * mapping, so the names are those of the request, such as `telephone` where a form says `phone`.
 */
import { aFlag, aRecord, aText } from '@/core/validation/expected';

// A second guard behind the forms' own rules: what an object is useless without.

export const passportSchema = aRecord({ number: aText });
export const visaSchema = aRecord({ visaNumber: aText });
export const residenceSchema = aRecord({ residenceDocumentNumber: aText });
export const personalPreferencesSchema = aRecord({ wheelchair: aFlag });
export const aboutMeSchema = aRecord({ countryOfResidence: aText });
export const contactSchema = aRecord({ countryCode: aText, phoneNumber: aText });
/**
 * No field is demanded, because a form that clears a number must pass as well.
 */
export const secureInfoAddressSchema = aRecord({});
export const emergencyContactSchema = aRecord({ firstName: aText, telephone: aText });
export const newDestinationAddressSchema = aRecord({ city: aText, countryCode: aText, street: aText });
