import { rootNavigation } from './rootNavigation';
import { RootStackScreens } from './routes';

const OUTSIDE: readonly string[] = [
  RootStackScreens.BOTTOM_TABS,
  RootStackScreens.MODAL,
  RootStackScreens.TRAVEL_HUB_STACK,
];

/**
 * The flow whose payment is on its way, or stands there as confirmed or in doubt: its first route of the root stack. The
 * payment may have one of its own, and be over before its confirmation.
 */
let flow = '';
/** As its lock is named. */
let purchase = '';

const openRoutes = () => rootNavigation()?.openRoutes() ?? [];

/** Without an id, whether anything is. */
export const isInPayment = (id = purchase): boolean =>
  id === purchase && openRoutes().some(({ key }) => key === flow);

/** The payments tell when that begins and ends. */
export function notePayment(id: string, isHeld: boolean): void {
  if (isHeld && isInPayment()) return;
  purchase = id;
  flow = (isHeld && openRoutes().find(({ name }) => !OUTSIDE.includes(name))?.key) || '';
}

/** For what would take away what a payment works with: does it at once, or else as soon as its flow has been left. */
export function afterPayment(work: () => void): void {
  if (isInPayment()) rootNavigation()?.whenLeft(flow, work);
  else work();
}
