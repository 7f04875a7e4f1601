import { onlineManager } from '@tanstack/react-query';
import { AppState } from 'react-native';
import { localAddress } from '@/core/config/localAddress';
import { BASEURL, ConfigManager } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aList, aRecord } from '@/core/validation/expected';
import { textOf } from '../centre/Notifications';
import NotificationManager from './NotificationManager';

// No push service reaches a working copy. It fetches what `POST /control/push` of the local back end has queued.

const ASK_EVERY_MS = 3000;

const takePushes = service({
  name: 'testPushes',
  family: BASEURL.MYTRIPS,
  method: 'POST',
  path: 'tc/push/take',
  expects: aList(aRecord({})),
  event: null,
});

const show = (payload: Record<string, unknown>) =>
  NotificationManager.displayNotification({
    id: textOf(payload.id),
    title: textOf(payload.title),
    body: textOf(payload.body),
    android: { data: payload },
    ios: { userInfo: payload },
  });

/** Only the local back end has them: the airline's own is never asked. */
const isLocal = (): boolean => ConfigManager.getURL(BASEURL.MYTRIPS) === localAddress(BASEURL.MYTRIPS);

/** Shows each queued payload as the device would show a push; gives the function that ends it. */
export function receiveTestPushes(): () => void {
  if (!isLocal()) return () => undefined;
  let timer: ReturnType<typeof setTimeout>;
  let isOver = false;

  async function ask(): Promise<void> {
    try {
      if (onlineManager.isOnline() && AppState.currentState !== 'background')
        (await takePushes()).forEach(show);
    } catch {
      // The local back end may be starting; the next question comes soon.
    }
    if (!isOver) timer = setTimeout(ask, ASK_EVERY_MS);
  }

  timer = setTimeout(ask, ASK_EVERY_MS);
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}
