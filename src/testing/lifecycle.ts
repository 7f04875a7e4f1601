import { focusManager, notifyManager } from '@tanstack/react-query';
import { act, cleanupAsync } from '@testing-library/react-native';
import { modalContents } from '@/app/modals/contents';
import { startStore, store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import { followLanguage } from '@/core/copy/followLanguage';
import { provideModalContents } from '@/core/navigation/modalContents';
import { discardLogins } from '@/member/session/manager/loginsUnderWay';
import { endPause } from '@/member/session/manager/pause';
import { provideMemberSession } from '@/member/session/memberSession';
import { freeTodosMutex } from '@/member/session/todosMutex';
import { forgetPayments } from '@/payments/checkout/paymentState';
import { vendorLog } from '@/platform/vendorLog';
import { openCharges } from '@/reservation/data/openCharges';
import { forgetUnheard } from '@/reservation/data/tripListeners';
import { written } from '@/reservation/services/written';
import { cutLine, openLine, renewBackend } from './backend';
import { closeAlerts, renewDevice } from './device';
import { renewNotifications } from './notifications';
import { queriesWithoutOwner } from './owners';
import { clearLongTimers, realTimeout } from './timers';

// What the cache tells is on the screen at once, so that a test never reads the state before it.
notifyManager.setNotifyFunction((notify) => {
  act(notify);
});

/** Lets everything go on that waits for no time. */
export const settle = async (): Promise<void> =>
  act(() => new Promise<void>((resolve) => realTimeout(resolve, 0)));

const atStop: (() => Promise<void>)[] = [];

/** Work that has to end before the next start. */
export const whenStopped = (finish: () => Promise<void>): void => void atStop.push(finish);

/** The app's memory as it is at a start: nothing but what the store reads back from the device. */
export async function start(): Promise<void> {
  openLine();
  // The one before may have been closed from the background, where a failed request waits with its next try.
  focusManager.setFocused(undefined);
  startStore();
  await new Promise<void>((resolve) => {
    store.subscribe(() => store.getState().isRestored && resolve());
  });
  followLanguage(store)();
  provideModalContents(modalContents);
}

/** Ends the app with all that it was doing. */
export async function stop(): Promise<void> {
  await cleanupAsync();
  discardLogins();
  freeTodosMutex();
  endPause();
  cutLine();
  await settle();
  for (const finish of atStop.splice(0)) await finish();
  queryClient.clear();
  forgetPayments();
  openCharges.replace(new Map());
  written.replace(new Set());
  forgetUnheard();
  provideMemberSession(null);
  closeAlerts();
}

export async function beforeEachTest(): Promise<void> {
  renewBackend();
  await renewDevice();
  renewNotifications();
  await start();
  vendorLog.clear();
}

export async function afterEachTest(): Promise<void> {
  const unowned = queriesWithoutOwner();
  await stop();
  jest.useRealTimers();
  clearLongTimers();
  if (unowned.length > 0)
    throw new Error(`Whose data is it? These queries don’t say so in their \`meta\`: ${unowned.join(' ')}`);
}
