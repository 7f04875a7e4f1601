import type { Attributes } from '@/platform/vendors';
import { recordReplayedEvent } from '../monitoring';
import { FLOW } from './boundaries';
import { CustomEvents } from './customEvents';

export interface ScreenView {
  boundaryType: string;
  currentFlight?: { lastName?: string; reservationCode?: string } | null;
  customAttributes?: Attributes;
  flow?: string;
}

const viewAttributes = (view: ScreenView, fullstory: string): Attributes => ({
  boundaryType: view.boundaryType,
  eventPerView: 'true',
  flow: view.flow ?? FLOW.TRAVEL_HUB,
  fullstory,
  lastName: view.currentFlight?.lastName || '-',
  reservationCode: view.currentFlight?.reservationCode || '-',
  ...view.customAttributes,
});

/** Records that a screen of a trip feature is shown. The profile screens have a view event of their own. */
export const succesRateViewCustomEvent = (view: ScreenView): Promise<void> =>
  recordReplayedEvent(CustomEvents.APP_VIEWS, view.boundaryType, (replayLink) =>
    viewAttributes(view, replayLink),
  );
