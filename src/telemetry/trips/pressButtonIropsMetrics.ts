/*
 * Turns the press of a button into a flat set of text attributes and records it. The caller's
 * object goes through the exported function to recordReplayedEvent, whose callback receives a
 * replay link and calls attributesOf. There, missing values become a dash or a default, so the
 * event carries the same keys whatever the caller knows.
 */
import type { Attributes } from '@/platform/vendors';
import { recordReplayedEvent } from '../monitoring';
import { getIropsType } from '../requests/attributes';
import { CustomEvents, CustomEventsTypes } from '../screens/customEvents';

export interface PressedButton {
  buttonLabel?: string;
  flow?: string;
  screen?: string;
  /** "voluntary" or "involuntary". */
  exchanges?: string;
  changeFareFamily?: boolean;
  newFareFamily?: string;
  /**
   * A dash is passed on as it is, while a missing value is sent as "false".
   */
  involuntaryExchange?: boolean | '-';
  isCanceled?: boolean;
  isDelayed?: boolean;
  isEarly?: boolean;
  isCommercialWindow?: boolean;
  isOperativeWindow?: boolean;
  isDomestic?: boolean;
  isEligibleToRefund?: boolean;
  isNativeRefundFlow?: boolean;
  redirectRefundsToWeb?: boolean;
  lastName?: string;
  reservationCode?: string;
  transactionId?: string;
  reason?: string;
  value?: string | number;
}

/**
 * Compares with undefined and the empty string instead of testing for truth, so false and 0 are
 * sent as "false" and "0", not as a dash.
 */
const textOf = (value: string | number | boolean | undefined): string =>
  value === undefined || value === '' ? '-' : String(value);

function attributesOf(button: PressedButton, fullstoryUrl: string): Attributes {
  const { isCommercialWindow } = button;
  // Stays undefined when the window is unknown, since negating undefined would claim "true". An
  // explicit isOperativeWindow wins over this value; with isCommercialWindow true and nothing else
  // given, isOperativeWindow is sent as "false".
  const isOperative = isCommercialWindow === undefined ? undefined : !isCommercialWindow;
  return {
    buttonLabel: textOf(button.buttonLabel),
    changeFareFamily: textOf(button.changeFareFamily ?? false),
    exchanges: button.exchanges || 'involuntary',
    flow: textOf(button.flow),
    fullstoryUrl,
    involuntaryExchange: textOf(button.involuntaryExchange ?? false),
    iropsType: getIropsType(isCommercialWindow),
    isCanceled: textOf(button.isCanceled),
    isCommercialWindow: textOf(isCommercialWindow),
    isDelayed: textOf(button.isDelayed),
    isDomestic: textOf(button.isDomestic),
    isEarly: textOf(button.isEarly),
    isEligibleToRefund: textOf(button.isEligibleToRefund),
    isNativeRefundFlow: textOf(button.isNativeRefundFlow),
    isOperativeWindow: textOf(button.isOperativeWindow ?? isOperative),
    lastName: textOf(button.lastName),
    newFareFamily: textOf(button.newFareFamily),
    reason: textOf(button.reason),
    redirectRefundsToWeb: textOf(button.redirectRefundsToWeb),
    reservationCode: textOf(button.reservationCode),
    screen: textOf(button.screen),
    transactionId: textOf(button.transactionId),
    value: textOf(button.value),
  };
}

/** Records the press of a button that leads into the change of a trip, with how the trip stands. */
export const pressButtonIropsMetrics = (button: PressedButton): Promise<void> =>
  recordReplayedEvent(CustomEvents.PRESS_BUTTON, CustomEventsTypes.PRESS_BUTTON_IROPS, (replayLink) =>
    attributesOf(button, replayLink),
  );
