/** Phone fields of the app's forms: the calling codes are picked, the numbers typed. */
export const PhoneNumberProps = {
  contactCountryCode: 'contactCountryCode',
  contactNumber: 'contactNumber',
  emergencyCountryCode: 'emergencyCountryCode',
  emergencyNumber: 'emergencyNumber',
  phone: 'phone',
} as const;

/** Kinds of fields with a validation of their own, by the name that forms give them. */
export const InputValidateField = {
  email: 'email',
  ffn: 'ffn',
  password: 'password',
} as const;
