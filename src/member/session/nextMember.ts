import { afterPayment } from '@/core/navigation/paymentFlow';
import { readState } from '@/core/store/access';
import { storedToken } from './storedLogin';

/** Asks whether the trips on the device stay, and resolves with the answer. The trips lie above, so the roof hands it over. */
type AskAboutTrips = () => Promise<void>;

let askAboutTrips: AskAboutTrips = async () => undefined;

export const provideTripQuestion = (ask: AskAboutTrips): void => {
  askAboutTrips = ask;
};

let isAsking = false;

/** Somebody has logged in and is being asked: no earlier login may be taken up in their place. */
export const isNextMemberComing = (): boolean => isAsking;

/** Whether the last session here was another member's and nobody logged out of it. While the store is silent, it may be. */
async function comesAfterAnother(accountNumber: string): Promise<boolean> {
  const stored = await storedToken.ask().catch(() => undefined);
  const { isLoginUnread, lapsedMember } = readState().profileSlice;
  const last = lapsedMember || stored?.accountNumber;
  return last ? last !== accountNumber : isLoginUnread;
}

/**
 * To be waited for before a member is logged in: what a logout would have asked the one before is asked now, and what
 * that one is paying for is paid first.
 */
export async function makeWayFor(accountNumber: string): Promise<void> {
  if (!(await comesAfterAnother(accountNumber))) return;
  await new Promise<void>((resolve) => afterPayment(resolve));
  isAsking = true;
  await askAboutTrips().finally(() => {
    isAsking = false;
  });
}
