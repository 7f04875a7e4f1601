import { vendorLog } from '@/platform/vendorLog';

/** The attributes of what monitoring was told under a name, such as that of a service. */
export const recordedAs = (name: string) =>
  vendorLog
    .of('monitoring', 'recordCustomEvent')
    .filter(({ args }) => args[1] === name)
    .map(({ args }) => args[2]);
