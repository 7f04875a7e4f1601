import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { useFlightDetailModal } from '@/reservation/flight-details/flightDetailModal';

/** Opens the details of a flight on offer; those of a disruption's alternative have the button that takes it. */
export function useLegDetails() {
  const { showModalFlightDetail } = useFlightDetailModal();
  return ({ leg, legCode }: LegEntry, { isAlternative = false, legNumber }: Settings = {}): void =>
    // A route takes plain records only.
    showModalFlightDetail(
      legCode,
      legNumber,
      isAlternative,
      true,
      true,
      true,
      JSON.parse(JSON.stringify(leg)),
    );
}

interface Settings {
  isAlternative?: boolean;
  /** 1 for the way out, 2 for the way back. */
  legNumber?: number;
}
