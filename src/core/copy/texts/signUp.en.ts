/**
 * Holds the English texts for joining the loyalty programme, from form labels and consents to the
 * welcome once the account exists. SURNAME is the second last name here and LAST_NAME the first,
 * so NO_SURNAME suits people who have just one. The step numbers are typed into the two step
 * descriptions, so adding a step means rewording both. The European notice carries bold tags and
 * line breaks that whatever draws it has to interpret. WELCOME_DESC speaks of 'this number' and
 * needs the member number on screen, while WELCOME_LOG_IN doesn't. Apostrophes are curly, because
 * a straight one would end the single-quoted string.
 */
export const signUpEn = {
  // The forms
  ZQR_ACCOUNT_ABOUT_YOU: 'About you',
  ZQR_ACCOUNT_CONFIRM_PASSWORD: 'Confirm password',
  ZQR_ACCOUNT_COUNTRY: 'Country of residence',
  ZQR_ACCOUNT_DATE_OF_BIRTH: 'Date of birth',
  ZQR_ACCOUNT_EMAIL: 'Email',
  ZQR_ACCOUNT_FIRST_NAME: 'First name',
  ZQR_ACCOUNT_GENDER: 'Gender',
  ZQR_ACCOUNT_HAS_MIDDLE_NAME: 'I have a middle name',
  ZQR_ACCOUNT_HOW_TO_REACH: 'How to reach you',
  ZQR_ACCOUNT_LAST_NAME: 'Last name',
  ZQR_ACCOUNT_MIDDLE_NAME: 'Middle name',
  ZQR_ACCOUNT_NO_SURNAME: 'I have only one last name',
  ZQR_ACCOUNT_PASSWORD_NOT_MATCH: 'Enter the same password again',
  ZQR_ACCOUNT_PROVIDE_GENDER: 'Choose your gender',
  ZQR_ACCOUNT_SECRETS: 'PIN and password',
  ZQR_ACCOUNT_SURNAME: 'Second last name',
  ZQR_2_STEPS_CHECK_DATA: 'Check your details',
  ZQR_2_STEPS_CONTACT: 'Contact and more',
  ZQR_2_STEPS_FIRST: 'Who’s joining?',
  ZQR_2_STEPS_FIRST_DESC: 'Step 1 of 2. Enter your name as it appears on your ID.',
  ZQR_2_STEPS_LOG_IN: 'Already a member? Log in',
  ZQR_2_STEPS_OPEN: 'Quick sign-up',
  ZQR_2_STEPS_OPEN_DESC: 'In a hurry? Join in two short steps.',
  ZQR_2_STEPS_PASSWORD: 'Choose a password',
  ZQR_2_STEPS_REVIEW_EDIT: 'Edit',
  ZQR_2_STEPS_SAVE: 'Save changes',
  ZQR_2_STEPS_SECOND: 'Almost there',
  ZQR_2_STEPS_SECOND_DESC: 'Step 2 of 2. Check your details and choose a password.',

  // Consents
  GENERAL_TERMS_AND_CONDITIONS_AGREE_CONTINUE: 'Agree and continue',
  ZQR_ENROLLMENT_ACCEPT_EUROPEAN: 'I accept the privacy notice for Europe',
  ZQR_ENROLLMENT_ACCEPT_PRIVACY: 'I accept the privacy notice',
  ZQR_ENROLLMENT_ACCEPT_TERMS: 'I accept the terms and conditions',
  ZQR_ENROLLMENT_PRIVACY: 'Privacy notice',
  ZQR_ENROLLMENT_READ: 'Read',
  ZQR_EUROPEAN_PRIVACY_DESC:
    '<bold>Your data leaves Europe</bold>\nWe process it in Mexico to run your account.\n\n<bold>Your rights</bold>\nYou can also ask for a copy to take elsewhere, withdraw your consent, and complain to your data protection authority.',
  ZQR_PROFILE_PRIVACY_NOTICE: 'Privacy notice for Europe',
  ZQR_PROFILE_TERMS_AND_CONDITIONS: 'Terms and conditions',

  // The new account
  ZQR_ENROLLMENT_2_STEPS_ACCOUNT_CREATED: 'Account created',
  ZQR_ENROLLMENT_2_STEPS_ASOCIATION_NO_SUCCESS:
    'We couldn’t add your member number {{FFNnumber}} to your trip. You can claim its points on our website after you fly.',
  ZQR_ENROLLMENT_COPIED: 'Member number copied',
  ZQR_ENROLLMENT_COPY: 'Copy member number',
  ZQR_ENROLLMENT_CREATE_ACCOUNT: 'Create my account',
  ZQR_ENROLLMENT_LOGGING_IN: 'Logging you in…',
  ZQR_ENROLLMENT_NOT_CONFIRMED:
    'We couldn’t confirm your account. If trying again doesn’t work, it may exist already: log in with your email and password.',
  ZQR_ENROLLMENT_WELCOME: 'Welcome, {{name}}',
  ZQR_ENROLLMENT_WELCOME_DESC:
    'You’re a Zenqora Rewards member. Add this number to your trips to earn points.',
  ZQR_ENROLLMENT_WELCOME_LOG_IN: 'You’re a Zenqora Rewards member. Log in with your email and password.',

  // Genders
  CKI_GENDER_FEMALE: 'Female',
  CKI_GENDER_MALE: 'Male',
  CKI_GENDER_UNSPECIFIED: 'Unspecified',
} as const;
