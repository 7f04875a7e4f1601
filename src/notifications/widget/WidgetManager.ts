import { isIOS } from '@/platform/device';
import { ZqLiveActivity, ZqWidgets } from '@/platform/widgets';

const WIDGET_FLIGHT_ANDROID = 'FlightStatusWidget';

/** Draws a widget. One that fails stays as it was, and no screen hears of it. */
export async function drawOutside(draw: () => Promise<void>): Promise<void> {
  try {
    await draw();
  } catch (error) {
    console.warn('A widget was not updated', error);
  }
}

async function showLiveActivity(isOn: boolean): Promise<void> {
  if (!isIOS || !(await ZqLiveActivity.isAvailable())) return;
  if (isOn) ZqLiveActivity.startActivity();
  else ZqLiveActivity.endActivity();
}

const updateFlightWidget = (payload: object): Promise<void> =>
  drawOutside(async () => {
    if (!isIOS) return ZqWidgets.updateWidgetAndroidNew(WIDGET_FLIGHT_ANDROID, payload);
    await ZqWidgets.updateWidgetData(payload);
    await showLiveActivity(true);
  });

const reset = (): Promise<void> =>
  drawOutside(async () => {
    if (!isIOS) return ZqWidgets.deleteWidgetAndroidNew(WIDGET_FLIGHT_ANDROID);
    await ZqWidgets.eraseWidgetData();
    await showLiveActivity(false);
  });

function track(payload: object | null, resetWhenNull = false): void {
  if (payload) updateFlightWidget(payload);
  else if (resetWhenNull) reset();
}

/** The home screen's flight widget, and on an iPhone the live activity that follows it. */
export const WidgetManager = {
  track,
  /** Without a payload the widget is emptied. */
  update: async (payload: object | null): Promise<void> => track(payload, true),
  reset,
  showLiveActivity,
  updateFlightWidget,
  updateFlightStatusWidget: (status: object): Promise<void> =>
    drawOutside(async () => (isIOS ? ZqWidgets.updateFLightStatus(status) : undefined)),
};
