/** What a new password must fulfil, in the order in which forms list it. */
export const passwordCriteria: readonly RegExp[] = [
  /^(?=.*\d).{8,25}$/,
  /^(?=.*[A-Z])/,
  /^(?=.*[a-z])/,
  /^(?=.*[0-9])/,
  /^[a-zA-Z0-9 ]+$/,
];

/** The digits run up or down one by one. */
export const isConsecutive = (pin: string): boolean =>
  [1, -1].some((step) =>
    [...pin].slice(1).every((digit, position) => Number(digit) - Number(pin[position]) === step),
  );

/** What a new PIN must fulfil, in the order in which forms list it. */
export const pinCriteria: readonly ((pin: string) => boolean)[] = [
  (pin) => /^\d{4}$/.test(pin),
  (pin) => /^[1-9]/.test(pin),
  (pin) => !isConsecutive(pin),
  (pin) => pin !== '' && !/(.)\1/.test(pin),
];
