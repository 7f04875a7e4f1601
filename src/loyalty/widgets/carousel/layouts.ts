import { getTotalWidthByCols } from '@/design-system/components/layout/grid';

/** How a card moves while the list passes the given offsets; between them in proportion, beyond them not at all. */
interface Motion {
  offsets: number[];
  shift: number[];
  scale?: number[];
}

export interface Page {
  /** Where the page begins in the list. */
  offset: number;
  width: number;
  paddingLeft?: number;
  paddingRight?: number;
  paddingVertical?: number;
  motion?: Motion;
}

/** Where each card lies in a list of a given width; nothing is measured. */
export interface CarouselLayout {
  cardWidth: number;
  pages: Page[];
  /** The offsets at which the list comes to rest, in turn. */
  restAt: number[];
  /** Whether the list rests at whole pages only. */
  isPaged: boolean;
  /** How far from the edge a card rests. */
  restingPlace: number;
  decelerationRate: 'normal' | 'fast';
  initialScrollIndex: number;
}

interface Paddings {
  gapBetweenCards?: number;
  initialScrollIndex?: number;
  paddingHorizontal?: number;
  paddingVertical?: number;
}

export interface CompareLevelsOptions extends Paddings {
  /** How much of the next card is in view, in percent. */
  nextCardVisiblePercent?: number;
}

export interface SimpleOptions extends Paddings {
  /** How many cards a swipe passes. */
  cardsPerScroll?: number;
  /** Width of a card on the grid. */
  numberOfCols?: number;
  /** How much of the card before stays in view. */
  prevCardVisibleCols?: number;
}

export interface DefaultOptions {
  mode?: 'normal' | 'horizontal-center' | 'horizontal-left';
  /** How small the cards beside the one in view are drawn, as a share of their size. */
  scaleFactor?: number;
  /** How far the cards beside the one in view lie from their place, in percent of the page. */
  scaleTranslateX?: number;
}

const SIDE = 24;

/** One card on each page, with an end of the card before and the beginning of the next. */
export function compareLevelsLayout(
  count: number,
  options: CompareLevelsOptions,
  room: number,
): CarouselLayout {
  const {
    gapBetweenCards: gap = 0,
    initialScrollIndex = 0,
    nextCardVisiblePercent = 50,
    paddingHorizontal: side = 0,
    paddingVertical,
  } = options;
  const previous = Math.max(side - gap, 0);
  const taken = Math.max(side + gap, previous + 2 * gap);
  const cardWidth = 2 * Math.round((room - taken) / (2 + nextCardVisiblePercent / 50));

  const last = count - 1;
  const lastWidth = cardWidth + side;
  const step = cardWidth + gap;
  // The pages are wider than the cards stand apart, so each is drawn nearer to the one before it. At its end the list
  // cannot scroll by a whole page, and the last card rests at the other side.
  const end = (last - 1) * room + lastWidth;
  const endOfCards = Math.max(side + last * step + lastWidth - room, 0);
  const offsets = [...new Set([0, (last - 1) * room, end])];
  const shiftAt = (index: number, at: number): number =>
    side + index * (step - room) + at - (at === end ? endOfCards : (at / room) * step);

  return {
    cardWidth,
    decelerationRate: 'normal',
    initialScrollIndex,
    isPaged: true,
    restingPlace: 0,
    restAt: Array.from({ length: count }, (_, index) => Math.max(Math.min(index * room, end), 0)),
    pages: Array.from({ length: count }, (_, index) => ({
      offset: index * room,
      width: index === last ? lastWidth : room,
      paddingVertical,
      ...(last > 0
        ? { motion: { offsets, shift: offsets.map((at) => shiftAt(index, at)) } }
        : { paddingLeft: side }),
    })),
  };
}

/** Cards of so many columns side by side. */
export function simpleLayout(count: number, options: SimpleOptions, room: number): CarouselLayout {
  const {
    cardsPerScroll = 1,
    gapBetweenCards: gap = 0,
    initialScrollIndex = 0,
    numberOfCols = 12,
    paddingHorizontal: side = 0,
    paddingVertical,
    prevCardVisibleCols = 0,
  } = options;
  const widthOf = (columns: number): number => getTotalWidthByCols(columns, { left: 0, right: 0 }, room);
  const cardWidth = widthOf(numberOfCols);
  const before = prevCardVisibleCols > 0 ? widthOf(prevCardVisibleCols) + gap : side;
  const pages = Array.from({ length: count }, (_, index) => {
    const paddingLeft = index === 0 ? side : 0;
    const paddingRight = index === count - 1 ? side : gap;
    return {
      offset: index === 0 ? 0 : side + index * (cardWidth + gap),
      width: paddingLeft + cardWidth + paddingRight,
      paddingLeft,
      paddingRight,
      paddingVertical,
    };
  });
  const { offset, width } = pages.at(-1) ?? { offset: 0, width: 0 };
  const end = Math.max(offset + width - room, 0);
  const stops = pages.filter((_, index) => index % cardsPerScroll === 0);
  return {
    cardWidth,
    decelerationRate: 'fast',
    initialScrollIndex: Math.floor(initialScrollIndex / cardsPerScroll),
    isPaged: false,
    pages,
    restingPlace: before,
    // The last cards may come into view together.
    restAt: [...new Set(stops.map((page) => Math.min(Math.max(page.offset - before, 0), end)))],
  };
}

/** Pages of one width, whose cards may shrink and slide as they leave the middle. */
export function defaultLayout(count: number, options: DefaultOptions, width: number): CarouselLayout {
  const { mode = 'normal', scaleFactor, scaleTranslateX = 0 } = options;
  const part = scaleTranslateX / 100;
  const shifts = {
    normal: [1, 0, 1],
    'horizontal-center': [-width * part, 0, width * part],
    'horizontal-left': [-width * part, 0, (width - 2 * SIDE) * part],
  };
  const shift = part ? shifts[mode] : shifts.normal;
  const scale = [scaleFactor || 1, 1, scaleFactor || 1];
  const padding = mode === 'horizontal-left' ? SIDE : 0;
  return {
    cardWidth: width - 2 * padding,
    decelerationRate: 'normal',
    initialScrollIndex: 0,
    isPaged: true,
    restingPlace: 0,
    restAt: Array.from({ length: count }, (_, index) => index * width),
    pages: Array.from({ length: count }, (_, index) => ({
      offset: index * width,
      width,
      paddingLeft: padding,
      paddingRight: padding,
      paddingVertical: padding,
      motion: { offsets: [(index - 1) * width, index * width, (index + 1) * width], shift, scale },
    })),
  };
}
