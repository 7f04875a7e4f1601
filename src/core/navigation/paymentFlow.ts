import { rootNavigation } from './rootNavigation';
import { RootStackScreens } from './routes';

/** The flow whose payment is on its way, or stands there as confirmed or in doubt: its route of the root stack. */
let flow = '';

const openRoutes = () => rootNavigation()?.openRoutes() ?? [];

export const isInPayment = (): boolean => openRoutes().some(({ key }) => key === flow);

/** The payments tell when that begins and ends. */
export function notePayment(isHeld: boolean): void {
  if (isHeld && isInPayment()) return;
  const front = openRoutes()
    .filter(({ name }) => name !== RootStackScreens.MODAL)
    .at(-1);
  flow = isHeld && front && front.name !== RootStackScreens.BOTTOM_TABS ? front.key : '';
}

/** For what would take away what a payment works with: does it at once, or else as soon as its flow has been left. */
export function afterPayment(work: () => void): void {
  if (isInPayment()) rootNavigation()?.whenLeft(flow, work);
  else work();
}
