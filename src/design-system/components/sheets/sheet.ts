import type { ReactElement, ReactNode, Ref } from 'react';

/** Points, or percent of what the sheet may cover. */
export type SheetHeight = number | `${number}%`;

/** What every kind of sheet can be told. */
export interface SheetLook {
  /** Without it the sheet is as high as its content, which scrolls once it is too long for the screen. */
  height?: SheetHeight;
  /** Stands at the top edge; the sheet is dragged by it. */
  handle?: ReactElement;
  backgroundColor: string;
  /** Its content covers the sheet to the lower edge, and keeps clear of the phone's bar by itself. */
  reachesBottom?: boolean;
  /** Points at the top that the sheet never covers. */
  topInset?: number;
  /** Whether a press beside the sheet closes it. */
  pressBehavior?: 'close' | 'none';
  enablePanDownToClose?: boolean;
  /** Whether the sheet can be dragged by its content too. */
  enableContentPanningGesture?: boolean;
  /** Told 0 when the sheet opens, -1 when it is closed. */
  onChange?: (index: number) => void;
  accessibilityLabel?: string;
  testID?: string;
}

export interface SheetControls {
  expand: () => void;
  close: () => void;
}

/** A sheet within a screen. */
export interface BottomSheetProps extends SheetLook {
  ref?: Ref<SheetControls>;
  /** Where it starts: 0 open, -1 closed. */
  index?: number;
  children: ReactNode;
}

export interface SheetModalControls {
  /** Opens the sheet; its content receives the data. */
  present: (data?: object) => void;
  dismiss: () => void;
}

/** What becomes of an open sheet when another one is presented: it goes, or it waits below. */
export type StackBehavior = 'replace' | 'push';

/** A sheet above everything. */
export interface SheetModalProps extends SheetLook {
  ref?: Ref<SheetModalControls>;
  stackBehavior?: StackBehavior;
  children: (data?: object) => ReactNode;
}
