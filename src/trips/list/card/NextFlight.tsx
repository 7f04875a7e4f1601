import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { LegEnds } from '@/reservation/leg-card/flight/LegEnds';
import type { LegWords } from '@/reservation/leg-card/legWords';

/** When and where the traveller flies next; large letters stand one end above the other. */
export const NextFlight = ({ next }: { next: LegWords }) => (
  <LegEnds words={next} isBrief isStacked={useIsStacked()} />
);
