/*
 * Logs the continue, back and success steps of a cabin upgrade through one shared builder. A call
 * sends one event per segment: the trip's fields go on each, the segment's own become custom
 * attributes, with both indexes turned into text. `Promise.allSettled` keeps one failed event from
 * rejecting the batch.
 */
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { logReravoZozEvent } from '@/telemetry/screens/tripHubEvent';
import { startTelemetry } from '@/telemetry/start';

interface Upgrades {
  lastName?: string;
  reservationCode: string;
  transactionId: string;
  /**
   * An empty list logs no event.
   */
  segments: ReturnType<FlightDetail['getSegmentSelectedToUpgrade']>;
}

/** One event for each flight. No traveller waits for them. */
const eventsNamed =
  (name: string) =>
  ({ segments, ...trip }: Upgrades): Promise<void> =>
    startTelemetry(name, () =>
      Promise.allSettled(
        segments.map(({ legIndex, segmentIndex, ...segment }) =>
          logReravoZozEvent({
            ...trip,
            name,
            customAttributes: {
              ...segment,
              legIndex: String(legIndex),
              segmentIndex: String(segmentIndex),
            },
          }),
        ),
      ),
    );

export const logUpgradeContinueEvent = eventsNamed('upgrade_continue');
export const logUpgradeBackEvent = eventsNamed('upgrade_back');
export const logUpgradeSuccessEvent = eventsNamed('upgrade_success');
