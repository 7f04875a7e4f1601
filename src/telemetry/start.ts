/**
 * Starts a piece of telemetry without waiting for it. Building and sending both run inside the guard: whatever
 * fails there leaves one line in the console and never reaches the traveller.
 */
export function startTelemetry(name: string, work: () => unknown): void {
  const report = (error: unknown): void => console.warn(`Telemetry lost "${name}"`, error);
  try {
    Promise.resolve(work()).catch(report);
  } catch (error) {
    report(error);
  }
}
