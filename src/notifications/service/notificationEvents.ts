import type { NotificationEvent } from '@/platform/notificationTypes';

type Handler = (event: NotificationEvent) => void;

const waiting: NotificationEvent[] = [];
let serve: Handler | undefined;

/** Takes every event of the device. One that comes before the app can act on it, as a tap that starts it, waits. */
export function androidNotificationTap(event: NotificationEvent): void {
  if (serve) serve(event);
  else waiting.push(event);
}

/** Hands over each event once, those that waited first; gives the function that ends it. */
export function serveNotificationEvents(handler: Handler): () => void {
  serve = handler;
  for (const event of waiting.splice(0)) handler(event);
  return () => {
    serve = undefined;
  };
}
