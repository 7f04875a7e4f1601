export interface ClockOnGroundProps {
  isDark: boolean;
}

export interface ClockOnPictureProps {
  isScrolled: boolean;
}

// Android's status bar lies above the app (`BelowStatusBar`), and a browser has none.

export const ClockOnGround = (_: ClockOnGroundProps) => null;

export const ClockOnPicture = (_: ClockOnPictureProps) => null;
