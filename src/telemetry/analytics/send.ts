import type { EventParameters } from '@/platform/vendors';
import { vendors } from '@/platform/vendors';
import { redactAttributes } from '../requests/redact';
import { startTelemetry } from '../start';

const FAILED = 'Error to register firebase event: ';

const messageOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));

const send = async (name: string, parameters: EventParameters): Promise<void> =>
  vendors.analytics.logEvent(name, redactAttributes(parameters));

/** Sends an analytics event; a failure is nobody's business. */
export async function logEvent(name: string, parameters: EventParameters): Promise<void> {
  await send(name, parameters).catch(() => undefined);
}

/** Sends an analytics event and rejects when that fails. Who does not wait for it uses `startFirebaseEvent`. */
export async function logFirebaseEvent(name: string, parameters: EventParameters): Promise<void> {
  try {
    await send(name, parameters);
  } catch (error) {
    console.log(FAILED + messageOf(error));
    throw error;
  }
}

/** Builds and sends an analytics event inside the guard; a failure leaves its line in the console and no more. */
export const startFirebaseEvent = (name: string, build: () => EventParameters): Promise<void> =>
  startTelemetry(name, () => {
    const parameters = build();
    return logFirebaseEvent(name, parameters).catch(() => undefined);
  });

/** Builds and sends an analytics event inside the guard; a failure to send is not even worth a line in the console. */
export const startEvent = (name: string, build: () => EventParameters): Promise<void> =>
  startTelemetry(name, () => logEvent(name, build()));

async function attempt(work: () => Promise<void>): Promise<void> {
  try {
    await work();
  } catch (error) {
    console.error(FAILED + messageOf(error));
  }
}

export const setUserProperties = (properties: Record<string, string>): Promise<void> =>
  attempt(() => vendors.analytics.setUserProperties(properties));

/** The member's account number; the empty text once nobody is logged in. */
export const setFirebaseUserId = (id: string): Promise<void> =>
  attempt(() => vendors.analytics.setUserId(id));
