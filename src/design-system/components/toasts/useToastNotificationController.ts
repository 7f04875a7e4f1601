import type { ToastCard } from './toast';
import { useAnnouncement } from './useAnnouncement';

export interface ToastNotificationProps extends ToastCard {
  id?: number | string;
  /** Runs with the card's id when its close control is pressed. */
  onPressClose?: (id: number | string) => void;
  testID?: string;
}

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
  useAnnouncement([others.headerText, others.text1, others.text2], others.copyIDOptions);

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
    handleOnPressLabel: () => onPressLabel?.(),
  };
}
