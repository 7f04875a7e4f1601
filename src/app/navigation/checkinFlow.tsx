import { BoardingPassRouter } from '@/checkin/navigation/BoardingPassRouter';
import { CheckinBoundary } from '@/checkin/navigation/CheckinBoundary';
import type { ModalProps } from '@/core/navigation/registry';
import { CHECKIN } from '@/telemetry/screens/boundaries';
import Stack from './CheckinStack';
import { PassWithBanner } from './PassWithBanner';

/** The pass as the bar opens it. */
const PersistedPass = ({ persisted }: ModalProps<'BOARDING_PASS_PERSIST'>) => (
  <CheckinBoundary
    boundaryType={CHECKIN.BOARDING_PASS}
    trip={{ lastName: persisted.currentLastName, reservationCode: persisted.currentPnrCode }}
  >
    <PassWithBanner persisted={persisted} />
  </CheckinBoundary>
);

/** The stack of check-in and the boarding pass, which are one download. Only `fromCheckinFlow` imports this file. */
export const checkinFlow = { BoardingPassRouter, PersistedPass, Stack };
