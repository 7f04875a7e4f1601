import type { IconName } from '@/icons/iconNames';
import type { Transaction } from './fetchActivity';

/** What a movement was, as a drawing; a gift brings neither points nor flights. */
export function getIcon({
  qualificablePoints,
  segmentsEarned,
  zqPoints,
}: Pick<Transaction, 'qualificablePoints' | 'segmentsEarned' | 'zqPoints'>): {
  icon: IconName;
  isGift: boolean;
} {
  const isGift = zqPoints === 0 && qualificablePoints === 0 && segmentsEarned === 0;
  if (isGift) return { icon: 'LoyaltyGift24', isGift };
  if (qualificablePoints) return { icon: 'SystemQualifyingPoints24', isGift };
  const hasCome = (zqPoints ?? 0) > 0;
  return { icon: hasCome ? 'SystemCicledGreenArrowUp24' : 'SystemCicledRedArrowDown24', isGift };
}

export interface ActivityTransaction extends Transaction, ReturnType<typeof getIcon> {}

/** A line of the list: the title of a month, or one of its movements. */
export type ActivityRow =
  | { key: string; month: string }
  | { key: string; month?: undefined; movement: ActivityTransaction; isFirst: boolean; isLast: boolean };

/** The newest first, under the title of their month. */
export function rowsOf(transactions: readonly Transaction[]): ActivityRow[] {
  const sorted = [...transactions].sort((a, b) => Number(a.date < b.date) - Number(a.date > b.date));
  const monthAt = (index: number): string | undefined => sorted[index]?.date.slice(0, 7);
  return sorted.flatMap((transaction, index): ActivityRow[] => {
    const month = monthAt(index) ?? '';
    const isFirst = month !== monthAt(index - 1);
    const row = {
      key: `${index}-${transaction.id ?? ''}`,
      movement: { ...transaction, ...getIcon(transaction) },
      isFirst,
      isLast: month !== monthAt(index + 1),
    };
    return isFirst ? [{ key: month, month }, row] : [row];
  });
}
