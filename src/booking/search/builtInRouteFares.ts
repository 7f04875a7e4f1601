/*
 * Holds two fixed fare tables and unfolds one of them into the shape of a RouteFares answer. The
 * flag isNewBF picks the table and is passed on in the result. Each compact row becomes a branded
 * fare, with its last column split into three booleans.
 */
import type { RouteFares } from '../model/searchAnswer';

/** Who can buy it: R anybody, W for points, C a company. */
type Row = [position: number, brandId: string, fareFamily: string, fareType: string, soldTo: string];

/**
 * The order of the keys matters: cabins are numbered from 1 as they stand here, so ECONOMY gets 1,
 * ZQ_PLUS 2 and BUSINESS 3. The fares' own positions do not start again in each cabin. In both
 * tables a row without R has an empty fare type.
 */
const OLDER: Record<string, Row[]> = {
  ECONOMY: [
    [1, 'BA', 'BASIC', 'BASIC', 'R'],
    [2, 'CL', 'CLASSIC', 'CLASSIC', 'R'],
    [3, 'CF', 'CLASSIC_FLEX', 'FLEX', 'RW'],
    [4, 'CR', 'CLASSIC_REWARDS', '', 'W'],
    [5, 'CC', 'CLASSIC_CORPORATE', '', 'C'],
    [6, 'CX', 'CLASSIC_CORPORATE_FLEX', '', 'C'],
  ],
  ZQ_PLUS: [
    [7, 'ZP', 'ZQPLUS', 'CLASSIC', 'R'],
    [8, 'ZF', 'ZQPLUS_FLEX', 'FLEX', 'RW'],
  ],
  BUSINESS: [
    [9, 'SU', 'SUMMIT', 'CLASSIC', 'R'],
    [10, 'SF', 'SUMMIT_FLEX', 'FLEX', 'RW'],
    [11, 'SR', 'SUMMIT_REWARDS', '', 'W'],
    [12, 'ON', 'DEVUZUDOZ', 'CLASSIC', 'RW'],
    [13, 'OF', 'VOVEVEDEZ_UZOZ', 'FLEX', 'RW'],
  ],
};

/**
 * A brand can occur in both tables at another position, as CR does with 4 above and 5 here, so a
 * position means something only together with isNewBF. The letters combine: 'RW' for MB sets
 * isRevenueFare and isRewardsFare to true and isCorporateFare to false.
 */
const NEWER: Record<string, Row[]> = {
  MAIN: [
    [1, 'ML', 'MAIN_LIGHT', 'LIGHT', 'R'],
    [2, 'MB', 'MAIN_BASIC', 'BASIC', 'RW'],
    [3, 'MC', 'MAIN_CLASSIC', 'CLASSIC', 'RW'],
    [4, 'MF', 'MAIN_FLEX', 'FLEX', 'RW'],
    [5, 'CR', 'CLASSIC_REWARDS', '', 'W'],
    [6, 'CC', 'CLASSIC_CORPORATE', '', 'C'],
    [7, 'CX', 'CLASSIC_CORPORATE_FLEX', '', 'C'],
  ],
  ZQ_PLUS: [
    [8, 'ZB', 'ZQPLUS_BASIC', 'BASIC', 'RW'],
    [10, 'ZC', 'ZQPLUS_CLASSIC', 'CLASSIC', 'RW'],
    [11, 'ZF', 'ZQPLUS_FLEX', 'FLEX', 'RW'],
  ],
  BUSINESS: [
    [12, 'SB', 'SUMMIT_BASIC', 'BASIC', 'RW'],
    [13, 'SC', 'SUMMIT_CLASSIC', 'CLASSIC', 'RW'],
    [14, 'SF', 'SUMMIT_FLEX', 'FLEX', 'RW'],
    [15, 'SR', 'SUMMIT_REWARDS', '', 'W'],
    [16, 'OB', 'DEVUZUDOZ_BASIC', 'BASIC', 'RW'],
    [17, 'OC', 'DEVUZUDOZ_CLASSIC', 'CLASSIC', 'RW'],
    [18, 'OF', 'VOVEVEDEZ_UZOZ', 'FLEX', 'RW'],
  ],
};

/** The fares of a route as the app knows them by itself, for when the service cannot say. */
export const builtInRouteFares = (isNewBF: boolean): RouteFares => ({
  isNewBF,
  cabins: Object.entries(isNewBF ? NEWER : OLDER).map(([cabinName, rows], index) => ({
    position: index + 1,
    cabinName,
    brandedFares: rows.map(([position, brandId, fareFamily, fareType, soldTo]) => ({
      position,
      brandId,
      fareFamily,
      fareType,
      isRevenueFare: soldTo.includes('R'),
      isRewardsFare: soldTo.includes('W'),
      isCorporateFare: soldTo.includes('C'),
    })),
  })),
});
