import { recordCustomEvent } from '../monitoring';

/** The flow that a count event comes from. */
export const CountEventFlowType = { Profile: 'ZQR', ReravoZoz: 'MYB', Booking: 'BKN' } as const;

interface CountEvent {
  accountNumber?: string | null;
  eventName?: string;
  flow?: (typeof CountEventFlowType)[keyof typeof CountEventFlowType];
  tier?: string | null;
}

/** Counts how often members use something, such as the address search. */
export const countEvent = ({ accountNumber, eventName, flow, tier }: CountEvent): void =>
  recordCustomEvent('zqProfileCountEvent', 'countEvent', {
    accountNumber: accountNumber ?? '',
    eventName: eventName ?? '',
    flow: flow ?? '',
    tier: tier ?? '',
  });
