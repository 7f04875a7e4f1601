import { toneOfStep } from '@/reservation/leg-card/stepWords';
import type { TripState } from '@/reservation/model/tripState';

/** Whether partners may offer anything: not with a flight that is cancelled, unpaid, denied or about to board. */
export const isOpenToPartners = ({ isOver, legs }: TripState, isRefunded: boolean): boolean =>
  !isOver && !isRefunded && !legs.some(({ step }) => step && toneOfStep(step) === 'urgent');
