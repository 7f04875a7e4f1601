/** Vouchers that were granted, are left and were used. */
export interface VoucherCounter {
  granted: number;
  left: number;
  used: number;
}

/** Whether the editors' counter is a number of vouchers, and not a word. */
export const isNumericProfit = (profitCounter: string): boolean => /^-?\d+(\.\d+)?$/.test(profitCounter);

/** What has become of a benefit's vouchers; nothing where none are counted. */
export function voucherCounterOf(
  left: number | null | undefined,
  profitCounter = '',
): VoucherCounter | undefined {
  if (left === null || left === undefined) return undefined;
  const total = Number.parseInt(profitCounter, 10);
  // More may be left than the editors speak of.
  const granted = total >= left ? total : left;
  return { granted, left, used: granted - left };
}
