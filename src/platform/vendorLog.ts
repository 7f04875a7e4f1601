/** One call that the app made to an outside vendor, as a test or a person reads it back. */
interface VendorCall {
  vendor: string;
  call: string;
  args: readonly unknown[];
  at: number;
}

const LIMIT = 2000;
const calls: VendorCall[] = [];

export function logVendorCall(vendor: string, call: string, ...args: unknown[]): void {
  calls.push({ vendor, call, args, at: Date.now() });
  if (calls.length > LIMIT) calls.splice(0, calls.length - LIMIT);
}

/** What was handed to the vendors since the start or the last `clear`; `telemetry` in the browser's console. */
export const vendorLog = {
  all: (): readonly VendorCall[] => calls,
  of: (vendor: string, call?: string): readonly VendorCall[] =>
    calls.filter((entry) => entry.vendor === vendor && (call === undefined || entry.call === call)),
  clear: (): void => {
    calls.length = 0;
  },
};
