/** The reasons for which the login and code services refuse. */
export const Reasons = {
  /** A wrong password, an unknown account or a wrong answer to the identity question. */
  WRONG_LOGIN: 'ERR.UB.LOGIN.INVALID_CREDENTIALS',
  NOT_ACTIVE: 'ERR.UB.LOGIN.USER_NOTACTIVE',
  NOT_AVAILABLE: 'ERR.UC.LOGIN.SERVICE_NOTAVAILABLE',
  STEP_UP: 'ERR.UB.LOGIN.TMX_OTP_AUTH',
  WRONG_CODE: 'ERR.UC.OTP.INVALID_CODE',
  LATE_CODE: 'ERR.UC.OTP.EXPIRED_CODE',
  UNKNOWN_ACCOUNT: 'ERR.UC.OTP.ACCOUNT_NOT_FOUND',
  EMAIL_REGISTERED: 'ERR.UC.ENROLLMENT.EMAIL_REGISTERED',
} as const;

/** The outcomes of a login's fraud screening; the reason of such a refusal contains the word. */
export const TypeOfRisk = {
  REJECT: 'REJECT',
  BLOCKED: 'BLOCKED',
  CRIS_VALIDATION_FAILED: 'CRIS_VALIDATION_FAILED',
} as const;

export const riskOf = (reason = '') => Object.values(TypeOfRisk).find((risk) => reason.includes(risk));

/** The stored login is no good any more: asking again with it is of no use. */
export const isCredentialError = (reason = ''): boolean =>
  [Reasons.WRONG_LOGIN, Reasons.NOT_ACTIVE].some((known) => reason.includes(known));
