import type { IconName } from '@/icons/iconNames';

/** "SUMMITLIGHT" and "SUMMIT_LIGHT" are two families. */
const SEATS = new Map<string, IconName>([
  ['BASIC', 'SystemSeatsLock48'],
  ['CLASSIC', 'SystemSeatsCheck48'],
  ['CLASSIC_FLEX', 'SystemSeatsCheck48'],
  ['CLASSIC_REWARDS', 'SystemSeatsCheck48'],
  ['ZQPLUS', 'SystemSeatsPlus48'],
  ['ZQPLUS_FLEX', 'SystemSeatsPlus48'],
  ['SUMMIT', 'SystemSeatsCrown48'],
  ['SUMMIT_FLEX', 'SystemSeatsCrown48'],
  ['SUMMIT_REWARDS', 'SystemSeatsCrown48'],
  ['DEVUZUDOZ', 'SystemSeatsDevuzudoz48'],
  ['VOVEVEDEZ_UZOZ', 'SystemSeatsDevuzudoz48'],
  ['SUMMITLIGHT', 'SystemSeatsStar48'],
  ['SUMMITLIGHT_FLEX', 'SystemSeatsStar48'],
  ['SUMMIT_LIGHT', 'SystemSeatSummitCrown'],
  ['SUMMIT_CLASSIC', 'SystemSeatSummitCrown'],
  ['SUMMIT_PROFLEX', 'SystemSeatSummitCrown'],
]);

/** The seat that stands for a fare family; a plain one for staff travel and for codes that the app does not know. */
export const iconFareFamily = (fareFamily: string): IconName => SEATS.get(fareFamily) ?? 'SystemSeatsPlain48';
