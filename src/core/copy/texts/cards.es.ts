/*
 * An empty Spanish table whose key type comes from `cardsEn`.
 */
import type { cardsEn } from './cards.en';

export const cardsEs: Record<keyof typeof cardsEn, string> = {};
