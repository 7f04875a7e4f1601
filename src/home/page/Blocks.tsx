import { useIsFocused } from '@react-navigation/native';
import type { RefObject } from 'react';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { View } from 'react-native';
import { LazyPart } from '@/design-system/components/screens/LazyScreen';
import { untouched } from '@/design-system/components/skeletons/untouched';
import type { HomeBlock } from '../blocks';
import { homeBlocks } from '../blocks';
import { useNearestTrip } from '../trip/useNearestTrip';

/** So long the blocks wait for each other once their code is there, to come into sight together. */
const TOGETHER = 700;

/** On a slow network nobody waits for the last piece of code. */
const LONGEST_LOAD = 4000;

/** So long the blocks wait for each other after a change of trip: they are loaded by then, and only ask about it. */
const TOGETHER_AGAIN = 600;

const GAP = 24;

const NAMES = homeBlocks.map(({ name }) => name);

interface Arrangement {
  order: readonly string[];
  /** The blocks that have been let in; the others have nothing to show, or came too late for the first look. */
  shown: readonly string[];
}

/**
 * Lets a late block in: at its place, unless that would move one that is in sight; then it goes under all of those.
 * `heights` are of all that have something to show, and `sight` is how much of the column is in sight.
 */
export function letIn(
  arrangement: Arrangement,
  name: string,
  heights: ReadonlyMap<string, number>,
  sight: number,
): Arrangement {
  const { order, shown } = arrangement;
  if (shown.includes(name)) return arrangement;
  // The tops are added up here, as blocks that were let in a moment ago have not been laid out yet.
  let top = 0;
  let last = -1;
  order.forEach((other, index) => {
    const height = shown.includes(other) ? heights.get(other) : undefined;
    if (height === undefined) return;
    if (top < sight) last = index;
    top += GAP + height;
  });
  return {
    order:
      last > order.indexOf(name)
        ? [...order.slice(0, last + 1).filter((other) => other !== name), name, ...order.slice(last + 1)]
        : order,
    shown: [...shown, name],
  };
}

interface BlocksProps {
  /** Where the part of the page that is in sight ends, in points from its top. */
  endOfSight: RefObject<number>;
}

/**
 * Everything under the header. A block that comes late takes its place under those that are in sight, so that none of
 * them moves; all are in their order again when the traveller comes back to the page.
 */
export default function Blocks({ endOfSight }: BlocksProps) {
  const [{ order, shown }, setArrangement] = useState<Arrangement>({ order: NAMES, shown: [] });
  // Most blocks are about the trip. For another one they are laid out anew, as what they had to say before would jump.
  const trip = useNearestTrip()?.reservation.reservationCode ?? '';
  const [openFor, setOpenFor] = useState<string>();
  const isOpen = openFor === trip;
  const isFocused = useIsFocused();
  const top = useRef(0);
  const heights = useRef(new Map<string, number>());
  // A view may tell its size by a function from before the blocks were let in, so that one reads it here.
  const isLettingIn = useRef(false);

  // On a slow phone loading the blocks takes longest: what came first would push the trip's own blocks down.
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    const start = (): void => setIsLoaded(true);
    const timer = setTimeout(start, LONGEST_LOAD);
    Promise.allSettled(homeBlocks.map(({ load }) => load())).then(start);
    return () => clearTimeout(timer);
  }, []);

  const hasBeenOpen = openFor !== undefined;
  useEffect(() => {
    if (!isLoaded || isOpen || !isFocused) return;
    const timer = setTimeout(() => setOpenFor(trip), hasBeenOpen ? TOGETHER_AGAIN : TOGETHER);
    return () => clearTimeout(timer);
  }, [hasBeenOpen, isFocused, isLoaded, isOpen, trip]);

  const arrange = useEffectEvent(() => setArrangement({ order: NAMES, shown: [...heights.current.keys()] }));
  useLayoutEffect(() => {
    isLettingIn.current = isOpen;
    if (isOpen && isFocused) arrange();
  }, [isFocused, isOpen]);

  const noteHeight = (name: string, height: number): void => {
    if (height === 0) {
      heights.current.delete(name);
      return;
    }
    heights.current.set(name, height);
    if (!isLettingIn.current) return;
    setArrangement((before) => letIn(before, name, heights.current, endOfSight.current - top.current));
  };

  return (
    <View
      onLayout={({ nativeEvent }) => {
        if (isFocused) top.current = nativeEvent.layout.y;
      }}
    >
      {order.map((name) => {
        const block = homeBlocks.find((each) => each.name === name);
        return (
          block && (
            <Block
              key={name}
              {...block}
              isFocused={isFocused}
              isLetIn={isOpen && shown.includes(name)}
              onHeight={(height) => noteHeight(name, height)}
            />
          )
        );
      })}
    </View>
  );
}

interface BlockProps extends HomeBlock {
  isFocused: boolean;
  isLetIn: boolean;
  /** Told 0 while the block has nothing to show. */
  onHeight: (height: number) => void;
}

function Block({ isFocused, isLetIn, load, name, onHeight }: BlockProps) {
  const [hasContent, setHasContent] = useState(false);
  const noteHeight = ({ nativeEvent }: LayoutChangeEvent): void => {
    const { height } = nativeEvent.layout;
    // On a hidden page nothing has a size.
    if (height === 0 && !isFocused) return;
    setHasContent(height > 0);
    onHeight(height);
  };
  const isShown = hasContent && isLetIn;
  const isHeldBack = hasContent && !isLetIn;
  return (
    <View
      aria-hidden={isHeldBack}
      style={[isShown ? { paddingTop: GAP } : HELD_BACK, isHeldBack && untouched]}
    >
      <View onLayout={noteHeight} style={!isShown && OF_ITS_OWN_HEIGHT}>
        <LazyPart name={name} load={load} />
      </View>
    </View>
  );
}

const HELD_BACK = { height: 0, overflow: 'hidden' } as const;

/** On phones a view that lies in one without height has none itself, and would never be let in. */
const OF_ITS_OWN_HEIGHT = { position: 'absolute', left: 0, right: 0 } as const;
