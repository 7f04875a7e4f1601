export const recoveryEn = {
  // The question of a login by e-mail address
  ZQR_LOGIN_ADD_DOB: 'Your day of birth',
  ZQR_LOGIN_ADD_MONTH_BIRTHDAY: 'Your month of birth',
  ZQR_LOGIN_ADD_PATERNAL: 'Your first last name',
  ZQR_LOGIN_ADD_YEAR_BIRTHDAY: 'Your year of birth',
} as const;
