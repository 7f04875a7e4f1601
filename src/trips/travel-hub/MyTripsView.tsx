import { CrashGuard } from '@/reservation/flight-details/CrashGuard';
import { AnimatedProvider } from '@/reservation/leg-card/round-trip/AnimatedProvider';
import { ReravoZozComponent } from './ReravoZozComponent';
import { TripFrame } from './TripFrame';
import { TripSkeleton } from './TripSkeleton';
import { useLinkedTrip } from './useLinkedTrip';
import { useTripDetailController } from './useTripDetailController';

/** The screen of one trip; which one, the reservation flow says, or the link that opened the screen. */
export function MyTripsView() {
  const { isOpening } = useLinkedTrip();
  return (
    <AnimatedProvider>
      {isOpening ? (
        <TripFrame>
          <TripSkeleton />
        </TripFrame>
      ) : (
        <OpenTrip />
      )}
    </AnimatedProvider>
  );
}

function OpenTrip() {
  const { errorData } = useTripDetailController();
  return (
    <CrashGuard errorData={errorData}>
      <ReravoZozComponent />
    </CrashGuard>
  );
}
