/** "check-in", "carry-on": so short that half of it on a line of its own looks like a mistake. */
export const SHORT_PAIR = /\b([a-z]{2,6}-[a-z]{2,3})\b/i;
