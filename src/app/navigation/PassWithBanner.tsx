import { BoardingPassReview } from '@/checkin/boarding-pass/BoardingPassReview';
import type { PassNames } from '@/checkin/routes';
import { LazyPart } from '@/design-system/components/screens/LazyScreen';
import { CHECKIN } from '@/telemetry/screens/boundaries';

const loadBanner = () => import('@/irops/banner/IropsDisclaimer');

interface Trip {
  lastName: string;
  reservationCode: string;
  isPersistBP: boolean;
}

/** A download of its own: no pass waits for it. */
const Banner = (trip: Trip) => (
  <LazyPart name="IropsDisclaimer" load={loadBanner} props={{ ...trip, screen: CHECKIN.BOARDING_PASS }} />
);

/** The boarding pass, with the way on where its flight is disrupted. */
export const PassWithBanner = ({ persisted }: { persisted?: PassNames }) => (
  <BoardingPassReview persisted={persisted} IropsDisclaimer={Banner} />
);
