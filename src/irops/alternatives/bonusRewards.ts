import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { IropsActionsRemark } from '../rules/remarks';

/** Members get points for a flight that was changed for them; once, which a remark in the reservation tells. */
export const isElegibleForBARM = (
  { remarks }: Pick<FlightDetail, 'remarks'>,
  isLoggedIn: boolean,
  enableBonusRewards: boolean,
): boolean =>
  isLoggedIn && enableBonusRewards && !remarks.some(({ text }) => text.includes(IropsActionsRemark.BZQRWD));
