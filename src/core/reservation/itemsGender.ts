/** The genders of the profile's forms: the letter of a document, and the word that the profile service keeps. */
export const itemsGender = [
  { label: 'F', value: 'Female' },
  { label: 'M', value: 'Male' },
  { label: 'X', value: 'Unspecified' },
];
