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

/** So long the blocks wait for each other, to come into sight together. */
const TOGETHER = 1000;

/** The same with another trip: by then all are loaded, and only ask about it. */
const TOGETHER_AGAIN = 600;

const GAP = 24;

const NAMES = homeBlocks.map(({ name }) => name);

interface Arrangement {
  order: readonly string[];
  /** Those that have been let in; the others have nothing to show, or came too late for the first look. */
  shown: readonly string[];
}

/** The block stays at its place, unless that would move one that is in sight: then it goes under all of those. */
export function letIn(
  arrangement: Arrangement,
  name: string,
  isInSight: (other: string) => boolean,
): Arrangement {
  const { order, shown } = arrangement;
  if (shown.includes(name)) return arrangement;
  const last = order.findLastIndex((other) => shown.includes(other) && isInSight(other));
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
  const places = useRef(new Map<string, number>());
  const filled = useRef(new Set<string>());
  // A view may tell its size by a function from before the blocks were let in, so that one reads it here.
  const isLettingIn = useRef(false);

  const hasBeenOpen = openFor !== undefined;
  useEffect(() => {
    if (isOpen || !isFocused) return;
    const timer = setTimeout(() => setOpenFor(trip), hasBeenOpen ? TOGETHER_AGAIN : TOGETHER);
    return () => clearTimeout(timer);
  }, [hasBeenOpen, isFocused, isOpen, trip]);

  const arrange = useEffectEvent(() => setArrangement({ order: NAMES, shown: [...filled.current] }));
  useLayoutEffect(() => {
    isLettingIn.current = isOpen;
    if (isOpen && isFocused) arrange();
  }, [isFocused, isOpen]);

  const noteContent = (name: string, hasContent: boolean): void => {
    if (!hasContent) {
      filled.current.delete(name);
      return;
    }
    filled.current.add(name);
    if (!isLettingIn.current) return;
    const isInSight = (other: string): boolean =>
      filled.current.has(other) && top.current + (places.current.get(other) ?? 0) < endOfSight.current;
    setArrangement((before) => letIn(before, name, isInSight));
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
              onContent={(hasContent) => noteContent(name, hasContent)}
              onPlace={(place) => places.current.set(name, place)}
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
  /** Told whether the block has anything to show. */
  onContent: (hasContent: boolean) => void;
  onPlace: (place: number) => void;
}

function Block({ isFocused, isLetIn, load, name, onContent, onPlace }: BlockProps) {
  const [hasContent, setHasContent] = useState(false);
  const noteContent = ({ nativeEvent }: LayoutChangeEvent): void => {
    const hasSome = nativeEvent.layout.height > 0;
    // On a hidden page nothing has a size.
    if (!hasSome && !isFocused) return;
    setHasContent(hasSome);
    onContent(hasSome);
  };
  const isHeldBack = hasContent && !isLetIn;
  return (
    <View
      aria-hidden={isHeldBack}
      style={[hasContent && isLetIn ? { paddingTop: GAP } : HELD_BACK, isHeldBack && untouched]}
      onLayout={({ nativeEvent }) => isFocused && onPlace(nativeEvent.layout.y)}
    >
      <View onLayout={noteContent}>
        <LazyPart name={name} load={load} />
      </View>
    </View>
  );
}

const HELD_BACK = { height: 0, overflow: 'hidden' } as const;
