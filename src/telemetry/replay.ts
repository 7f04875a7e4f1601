import { isProduction } from '@/core/config/environment';
import type { EventParameters } from '@/platform/vendors';
import { vendors } from '@/platform/vendors';
import { startTelemetry } from './start';

/** The link to the session's recording, or "EMPTY" when there is none. */
export async function getFullStorySessionURL(): Promise<string> {
  const url = await vendors.replay.getCurrentSessionURL();
  return typeof url === 'string' && url !== '' ? url : 'EMPTY';
}

/** Marks a moment in the session's recording. */
export const sendFullStoryEvent = (name: string, properties: EventParameters): Promise<void> =>
  startTelemetry(name, () => vendors.replay.event(name, { ...properties, isProdApp: isProduction() }));

/** Writes a line into the log beside the session's recording. */
export const logFullStoryMessage = (message: string, level = 0): void => {
  startTelemetry('replay log', () => vendors.replay.log(level, message));
};
