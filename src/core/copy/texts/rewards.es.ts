import type { rewardsEn } from './rewards.en';

export const rewardsEs: Record<keyof typeof rewardsEn, string> = {};
