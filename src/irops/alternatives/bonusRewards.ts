import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { IropsActionsRemark } from '../rules/remarks';

/** Whether the member gets points for a changed flight: once for each, which a remark in the reservation tells. */
export const isElegibleForBARM = (
  { remarks }: Pick<FlightDetail, 'remarks'>,
  isLoggedIn: boolean,
  enableBonusRewards: boolean,
): boolean =>
  isLoggedIn && enableBonusRewards && !remarks.some(({ text }) => text.includes(IropsActionsRemark.BZQRWD));
