/**
 * Starts a piece of telemetry. Building and sending both run inside the guard: whatever fails there leaves one
 * line in the console and never reaches the traveller. The promise never rejects, and next to nobody waits for it.
 */
export async function startTelemetry(name: string, work: () => unknown): Promise<void> {
  try {
    await work();
  } catch (error) {
    console.warn(`Telemetry lost "${name}"`, error);
  }
}
