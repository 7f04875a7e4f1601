import type { activityEn } from './activity.en';

export const activityEs: Record<keyof typeof activityEn, string> = {};
