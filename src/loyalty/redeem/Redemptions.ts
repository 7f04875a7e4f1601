import type { IconName } from '@/icons/iconNames';
import { redemptionBenefitOf } from '../common/redemptionBenefit';
import type { RedemptionsRecord, RewardCard } from './fetchRedemptions';
import { getIcon } from './vocabulary';

/** A reward that points can buy. */
export interface RedeemCard extends Omit<RewardCard, 'icon'> {
  icon: IconName;
  /** Whether the balance is enough for it. */
  isWithinReach: boolean;
}

/** What a balance can buy, and how far it is from the next goals. */
export class Redemptions {
  readonly accountBalance: number;
  private readonly cards: readonly RewardCard[];
  private readonly goals: readonly number[];

  constructor(record: RedemptionsRecord, accountBalance: number) {
    this.accountBalance = accountBalance;
    this.cards = record.cards;
    this.goals = [...record.goals].sort((one, other) => one - other);
  }

  /** First what the balance reaches, then the rest, the cheapest first; rewards for a trip only on request. */
  getRedemptionsSorted(withTripRewards: boolean): RedeemCard[] {
    return this.cards
      .filter((card) => withTripRewards || !redemptionBenefitOf(card.actionType))
      .map((card) => ({
        ...card,
        icon: getIcon(card.icon),
        isWithinReach: card.points <= this.accountBalance,
      }))
      .sort(
        (one, other) => Number(other.isWithinReach) - Number(one.isWithinReach) || one.points - other.points,
      );
  }

  /** The amounts on the progress bar, which stand at equal distances; the last one is its end. */
  getGoalBenefits(): number[] {
    return [...this.goals];
  }

  /** How much of the bar a balance fills, from 0 to 100. */
  calculatePercentage(goals: readonly number[], balance: number): number {
    const next = goals.findIndex((goal) => goal > balance);
    if (next < 0) return goals.length > 0 ? 100 : 0;
    const from = goals[next - 1] ?? 0;
    const way = (goals[next] ?? 0) - from;
    return ((next + Math.max(balance - from, 0) / way) / goals.length) * 100;
  }

  /** Points missing to the next goal; 0 beyond the last. */
  getNextRedemptionDifference(): number {
    const next = this.goals.find((goal) => goal > this.accountBalance);
    return next === undefined ? 0 : next - this.accountBalance;
  }

  hasMoreThanMaxPoints(): boolean {
    const last = this.goals.at(-1);
    return last !== undefined && this.accountBalance > last;
  }
}
