export interface DotConfig {
  color: string;
  /** On each side along the strip. */
  margin: number;
  opacity: number;
  /** Height and corner radius. */
  size: number;
  /** Width, where it is not the size. */
  with?: number;
  borderColor?: string;
  borderWidth?: number;
}

/** So many dots on each side of the window; rings are listed from the window outwards. */
interface DecreasingDot {
  config: DotConfig;
  quantity: number;
}

export interface DotLooks {
  /** How many dots the window holds. */
  maxIndicators: number;
  activeIndicatorConfig: DotConfig;
  inactiveIndicatorConfig: DotConfig;
  decreasingDots: DecreasingDot[];
}

export interface CarouselState {
  currentIndex: number;
  /** The place of the current dot in the window, from 1. */
  state: number;
}

export const calculateDotSize = ({ size, margin }: DotConfig): number => size + 2 * margin;

export const calculateDecreasingDotSize = ({ config, quantity }: DecreasingDot): number =>
  calculateDotSize(config) * 2 * quantity;

export const calculateIndicatorDotSize = (
  maxIndicators: number,
  active: DotConfig,
  inactive: DotConfig,
): number => calculateDotSize(active) + calculateDotSize(inactive) * (maxIndicators - 1);

/** The length of so many dots beside the window; those beyond the last ring are as small as it. */
export function calculateOffsetSize(rings: DecreasingDot[], count: number): number {
  let length = 0;
  for (let distance = 1; distance <= count; distance++) {
    const config = ringAt(rings, distance);
    if (config) length += calculateDotSize(config);
  }
  return length;
}

function ringAt(rings: DecreasingDot[], distance: number): DotConfig | undefined {
  let reach = 0;
  const ring = rings.find(({ quantity }) => {
    reach += quantity;
    return distance <= reach;
  });
  return (ring ?? rings.at(-1))?.config;
}

export function getDotStyle(
  looks: DotLooks,
  index: number,
  { currentIndex, state }: CarouselState,
): DotConfig {
  if (index === currentIndex) return looks.activeIndicatorConfig;
  const first = currentIndex - (state - 1);
  const distance = Math.max(first - index, index - (first + looks.maxIndicators - 1));
  return (distance > 0 && ringAt(looks.decreasingDots, distance)) || looks.inactiveIndicatorConfig;
}

export interface Strip extends CarouselState {
  /** How far it is scrolled. */
  offset: number;
}

/** The current dot moves within the window, and pushes it along at its ends. */
export function moveWindow(strip: Strip, index: number, { maxIndicators, decreasingDots }: DotLooks): Strip {
  const step = index - strip.currentIndex;
  const place = strip.state + step;
  const state = Math.max(1, Math.min(place, maxIndicators));
  const passed = step > 0 ? index - maxIndicators + 1 : index;
  const offset = state === place ? strip.offset : calculateOffsetSize(decreasingDots, passed);
  return { currentIndex: index, state, offset };
}
