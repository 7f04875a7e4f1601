import { onlineManager } from '@tanstack/react-query';
import { AppState } from 'react-native';
import { BASEURL } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aList, aRecord } from '@/core/validation/expected';
import { textOf } from '../centre/Notifications';
import NotificationManager from './NotificationManager';

// Outside a release no push service reaches the app. It fetches what `POST /control/push` has queued instead.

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

/** Shows each queued payload as the device would show a push; gives the function that ends it. */
export function receiveTestPushes(): () => void {
  let timer: ReturnType<typeof setTimeout>;
  let isOver = false;

  async function ask(): Promise<void> {
    try {
      if (onlineManager.isOnline() && AppState.currentState !== 'background')
        (await takePushes()).forEach(show);
    } catch (error) {
      // Only the local back end knows this address.
      if ((error as { status?: number }).status === 404) return;
    }
    if (!isOver) timer = setTimeout(ask, ASK_EVERY_MS);
  }

  timer = setTimeout(ask, ASK_EVERY_MS);
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}
