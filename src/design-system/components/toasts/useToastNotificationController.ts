/*
 * Fills in the defaults of a toast's card and hands its remaining props through unchanged. It
 * keeps no state, and both handlers are made anew on each call.
 */
import type { ToastCard } from './toast';

export interface ToastNotificationProps extends ToastCard {
  id?: number | string;
  /** Runs with the card's id when its close control is pressed. */
  onPressClose?: (id: number | string) => void;
  testID?: string;
}

/**
 * A default replaces only a missing or undefined prop, so a null passes through as it is.
 */
export function useToastNotificationController({
  headerTextType = 'body2',
  id = '',
  isLeftIconCentered = false,
  isRemoveIconCentered = false,
  labelTextType = 'callout1',
  leftIconType = 'arrow-right',
  position = 'top',
  shouldCenterElementshorizontally = false,
  showRemove = false,
  textType1 = 'footnote',
  textType2 = 'callout1',
  type = 'info',
  onPressClose,
  onPressLabel,
  ...others
}: ToastNotificationProps) {
  return {
    ...others,
    headerTextType,
    id,
    isLeftIconCentered,
    isRemoveIconCentered,
    labelTextType,
    leftIconType,
    position,
    shouldCenterElementshorizontally,
    showRemove,
    textType1,
    textType2,
    type,
    handleOnPressClose: (pressedId: number | string) => onPressClose?.(pressedId),
    // Drops whatever the press passes, so `onPressLabel` runs without arguments, or not at all
    // when absent.
    handleOnPressLabel: () => onPressLabel?.(),
  };
}
