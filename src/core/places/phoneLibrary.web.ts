/** The phone-number library. It knows every country's numbers, so a browser fetches it when it is first asked. */
export const loadPhoneLibrary = (): Promise<typeof import('libphonenumber-js/min')> =>
  import('libphonenumber-js/min');
