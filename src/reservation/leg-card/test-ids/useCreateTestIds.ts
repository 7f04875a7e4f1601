/*
 * Reads the login state and the current flight, turns them and the given tier into fixed words,
 * and returns these along with a function that puts the chosen ones into the name part of an
 * automated id.
 */
import { useAppSelector } from '@/core/store/hooks';
import { useFlightDetail } from '../../data/useFlightDetail';
import type { ComponentKind } from './generateAutomatedID';
import { generateAutomatedID } from './generateAutomatedID';

interface TestIdParts {
  screen: string;
  component: ComponentKind;
  prefixText?: string;
  text?: string;
  withSessionId?: boolean;
  withFligthId?: boolean;
  withTierId?: boolean;
}

const LOWER_TIERS: readonly string[] = ['CLASSIC', 'GOLD', 'SILVER'];

/** Builds test ids that tell for whom a component is shown; `englishTier` is the member's loyalty tier. */
// Kept, though nothing uses it yet.
export function useCreateTestIds(englishTier = '') {
  const isLoggedIn = useAppSelector((state) => state.profileSlice.isLogeedIn);
  const { currentFlight } = useFlightDetail();
  // Any text outside the list, including the empty default or a tier in small letters, counts as
  // PlatTitPh.
  const tierID = LOWER_TIERS.includes(englishTier) ? 'ClasGoldSilv' : 'PlatTitPh';
  const sessionID = isLoggedIn ? `LoggedIn${tierID}` : 'Notloggedin';
  const flightID = currentFlight.typeReservation ? 'With' : 'Without';

  const createTestID = ({
    component,
    prefixText = '',
    screen,
    text = '',
    withFligthId = false,
    withSessionId = false,
    withTierId = false,
  }: TestIdParts): string => {
    // The order is fixed: session, flight, tier. A logged-in GOLD member with session and tier
    // both asked for gets LoggedInClasGoldSilvClasGoldSilv.
    const about = [withSessionId && sessionID, withFligthId && flightID, withTierId && tierID];
    return generateAutomatedID(screen, component, [prefixText, ...about.filter(Boolean), text].join(''));
  };
  return { createTestID, flightID, sessionID, tierID };
}
