const ICON_WIDTH = 28;
const GAP = 8;
/** Border, paddings and the space before the first icon. */
const AROUND = 34;

interface InputWidth {
  containerWidth: number;
  showRemove: boolean;
  showEye: boolean;
  hasIcon: boolean;
}

/** The width that a field leaves to its label and its text. */
export function useInputWidth({ containerWidth, showRemove, showEye, hasIcon }: InputWidth) {
  const icons = [showRemove, showEye, hasIcon].filter(Boolean).length;
  return { inputMaxWidth: containerWidth - ICON_WIDTH * icons - GAP * (icons - 1) - AROUND };
}
