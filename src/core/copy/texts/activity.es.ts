import type { activityEn } from './activity.en';

export const activityEs: Record<keyof typeof activityEn, string> = {
  // The co-brand cards
  ZQR_COBRAND_PROMO_SLIDES: 'Lo que una tarjeta hace por ti',
};
