/** In points, from the top left corner of what both stand in. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface TooltipPlace {
  left: number;
  top: number;
  /** Of the arrow's left corner, from the bubble's edge. */
  arrowLeft: number;
  isAbove: boolean;
}

/** Between the bubble and the trigger, and to the sides of the screen. */
const MARGIN = 10;
const ADJUSTMENT = 25;

/** Below the trigger where there is room, else above it; one that is aligned to the right always stands above. */
export function placeTooltip(
  trigger: Box,
  bubble: Pick<Box, 'width' | 'height'>,
  frame: Pick<Box, 'width' | 'height'>,
  alignRight = false,
): TooltipPlace {
  const centre = trigger.x + trigger.width / 2;
  const wanted = alignRight ? centre + ADJUSTMENT : centre - bubble.width / 2 - ADJUSTMENT;
  const left = Math.max(Math.min(wanted, frame.width - bubble.width - MARGIN), MARGIN);
  const below = trigger.y + trigger.height + MARGIN;
  const isAbove = alignRight || below + bubble.height + MARGIN > frame.height;
  return {
    left,
    top: isAbove ? trigger.y - bubble.height - MARGIN : below,
    arrowLeft: centre - left - MARGIN,
    isAbove,
  };
}
