import { CheckinBoundary } from '@/checkin/navigation/CheckinBoundary';
import type { ModalProps } from '@/core/navigation/registry';
import { CHECKIN } from '@/telemetry/screens/boundaries';
import { PassWithBanner } from './PassWithBanner';

/** The pass as the bar opens it. A download of its own: at the gate nobody waits for the rest of check-in. */
export default function PersistedPass({ persisted }: ModalProps<'BOARDING_PASS_PERSIST'>) {
  return (
    <CheckinBoundary
      boundaryType={CHECKIN.BOARDING_PASS}
      trip={{ lastName: persisted.currentLastName, reservationCode: persisted.currentPnrCode }}
    >
      <PassWithBanner persisted={persisted} />
    </CheckinBoundary>
  );
}
