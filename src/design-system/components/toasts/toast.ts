import type { Copy, CopyOptions } from '@/core/copy/translate';
import type { TextType } from '@/design-system/theme/typography';
import type { ToastIconType } from './ToastIcon';

/** What a card shows and how it is laid out. */
export interface ToastCard {
  type?: 'info' | 'error';
  position?: 'top' | 'bottom';
  /** Icon on the left; none unless given. */
  iconType?: ToastIconType;
  isLeftIconCentered?: boolean;
  headerText?: Copy | '';
  headerTextType?: TextType;
  text1?: Copy | '';
  textType1?: TextType;
  /** The usual place of the message. */
  text2?: Copy | '';
  textType2?: TextType;
  /** Values for the placeholders of all texts of the card. */
  copyIDOptions?: CopyOptions;
  /** What the traveller can press below the message. */
  label?: Copy | '';
  labelTextType?: TextType;
  /** Icon after the label. */
  leftIconType?: ToastIconType;
  onPressLabel?: () => void;
  /** Shows the control that closes the toast. */
  showRemove?: boolean;
  isRemoveIconCentered?: boolean;
  shouldCenterElementshorizontally?: boolean;
  /** Every toast has the same shape: these three change nothing. */
  hasBorderRadius?: boolean;
  hasHorizontalMargin?: boolean;
  width?: number;
}

interface ToastPlace {
  /** Points between the top of the screen and a toast at the top; without it all toasts stand above the footer. */
  customContainerMarginTop?: number;
  /** Points between the bottom of the screen and a toast at the bottom; it never covers the footer. */
  customContainerMarginBottom?: number;
}

/** What a screen says about the toast it asks for. */
export interface ToastOptions extends ToastCard, ToastPlace {
  /** Whether the toast goes by itself; it does unless told otherwise. */
  autoHide?: boolean;
  /** News that nobody waits for: it is left out while another toast is on show. */
  givesWay?: boolean;
  /** Seconds until then, 5 unless given. */
  visibilityTime?: number;
}

/** A toast on show. */
export interface ToastRecord extends ToastCard, ToastPlace {
  id: number;
}
