/*
 * Sends boarding pass data, labels and fare colours to the native widgets. `passWidget` builds the
 * same update and clean pair for both layouts, which differ in widget name and native function.
 * Colours take a separate path: `updateColors` derives two darker shades from the fare's colour
 * and sends one set to the widgets and the pill. Every native call runs inside `drawOutside`, so a
 * failed one is logged and not thrown.
 */
import { translate } from '@/core/copy/translate';
import { copyIdByFareFamily } from '@/core/reservation/fareFamilyNames';
import { isIOS } from '@/platform/device';
import { ZqWidgets } from '@/platform/widgets';
import { ColorUtil } from './ColorUtil';
import { labelsOf } from './labels';
import { drawOutside } from './WidgetManager';

const boardingPassAll = 'BOARDING_PASS_ALL';

const labels = () =>
  labelsOf({
    TH_WIDGET_BOARDING_PASS: 'TH_WIDGET_BOARDING_PASS',
    TH_WIDGET_BOARDING_PASS_DATE: 'TH_WIDGET_BOARDING_PASS_DATE',
    TH_WIDGET_BOARDING_PASS_FARE: 'TH_WIDGET_BOARDING_PASS_FARE',
    TH_WIDGET_BOARDING_PASS_GATE: 'TH_WIDGET_BOARDING_PASS_GATE',
    TH_WIDGET_BOARDING_PASS_GROUP: 'TH_WIDGET_BOARDING_PASS_GROUP',
    TH_WIDGET_BOARDING_PASS_SEAT: 'TH_WIDGET_BOARDING_PASS_SEAT',
    TH_WIDGET_BOARDING_PASS_TIME: 'TH_WIDGET_BOARDING_PASS_TIME',
    TH_WIDGET_BOARDING_PASS_ZONE: 'TH_WIDGET_BOARDING_PASS_GROUP',
    TH_WIDGET_VIEW_BOARDING_PASS: 'TH_WIDGET_VIEW_BOARDING_PASS',
  });

/**
 * `send` fixes the signature: any native function passed in must accept a name, a payload or null,
 * and labels or null.
 */
const passWidget = (widgetName: string, send: typeof ZqWidgets.updateWidgetAndroid2Columns) => ({
  widgetName,
  update: (flights: readonly object[]) => drawOutside(() => send(widgetName, { flights }, labels())),
  // Null for both payload and labels is what tells emptying from an update with an empty list of
  // flights.
  clean: () => drawOutside(() => send(widgetName, null, null)),
});

/** Dresses Android's widgets and the pill in the colour of the fare. */
function updateColors(brandedFare?: { color?: string } | null, fareFamily?: string | null): void {
  const name = copyIdByFareFamily(fareFamily);
  const bgColor = brandedFare?.color ?? '';
  const rgb = ColorUtil.hexToRgb(bgColor);
  // Without a known fare name or a colour of six hex digits nothing is sent, so the earlier
  // colours stay.
  if (!name || !rgb || isIOS) return;
  // Mixing with 0, which is black, scales each channel by 1 - alpha: #6496C8 becomes #5a87b4 at
  // 0.1 and #5078a0 at 0.2.
  const darker = (alpha: number): string => ColorUtil.rgbToHex(ColorUtil.opacityRGB(rgb, alpha, 0));
  const colors = [
    {
      backgroundColors: {
        bgColor,
        bgColorElements: darker(0.1),
        bgColorActionable: darker(0.2),
        fare: translate(name),
      },
    },
  ];
  // Wrapped separately, so a failure here does not keep the pill from its colours.
  drawOutside(() => ZqWidgets.updateColorWidgetBoarding(boardingPassAll, colors));
  drawOutside(() => ZqWidgets.updateColorBoardingPill(colors));
}

/** The boarding pass on Android's home screen. */
export const BoardinPassWidgetV2 = {
  ...passWidget('boardingPassWidgetV2', ZqWidgets.updateWidgetBoardingPassAndroidV2),
  updateColors,
};

/** The boarding pass on Android's home screen, two columns wide. */
export const BoardinPassWidget2Columns = passWidget('widget2Columns', ZqWidgets.updateWidgetAndroid2Columns);
