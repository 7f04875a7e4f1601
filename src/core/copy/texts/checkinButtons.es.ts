/*
 * An empty Spanish table that follows the keys of `checkinButtonsEn`.
 */
import type { checkinButtonsEn } from './checkinButtons.en';

export const checkinButtonsEs: Record<keyof typeof checkinButtonsEn, string> = {};
