export const activityEn = {
  // The co-brand cards
  ZQR_COBRAND_PROMO_SLIDES: 'What a card does for you',
} as const;
