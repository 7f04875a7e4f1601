import type * as Log from './vendorLog';

/** A release keeps no log of what the vendors are told. */
export const logVendorCall: typeof Log.logVendorCall = () => undefined;

export const vendorLog: typeof Log.vendorLog = { all: () => [], of: () => [], clear: () => undefined };
