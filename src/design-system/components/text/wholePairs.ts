/** What belongs to a number and stands behind it: "$320 MXN", "25 kg", "17 ene", "2 passengers". */
const BEHIND = /(\d(?= (?:[a-z]{1,4}|[A-Z]{3})\b)|\b\d{1,2}(?= [a-z]{5,10}\b)) /g;

/**
 * What stands before it: "Jan 17", "ZQ 47", "•••• 2222", "+52 55…", "may 1991", "17, 2027", "ending in 1234", "Terminal 2",
 * "passenger 2?".
 */
const BEFORE =
  /(•|\bZQ|\b[A-Z][a-z]{2}|\+\d{1,3}|\b[a-z]{2,3}(?= \d{4}\b)|\d,(?= \d{4}\b)|\w(?= \d{1,2}(?:\s·|\?|$))) (?=\d)/g;

/** Holds each number together with what belongs to it. */
export const wholePairs = (text: string): string =>
  text.replace(BEHIND, '$1\u00a0').replace(BEFORE, '$1\u00a0');
