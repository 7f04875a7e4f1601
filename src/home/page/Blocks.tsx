import { useIsFocused } from '@react-navigation/native';
import type { RefObject } from 'react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { View } from 'react-native';
import { LazyPart } from '@/design-system/components/screens/LazyScreen';
import { untouched } from '@/design-system/components/skeletons/untouched';
import type { HomeBlock } from '../blocks';
import { homeBlocks } from '../blocks';

/** So long the blocks wait for each other, to come into sight together. */
const TOGETHER = 1000;

const GAP = 24;

interface BlocksProps {
  /** Where the part of the page that is in sight ends, in points from its top. */
  endOfSight: RefObject<number>;
}

/** Everything under the header. A block that comes late never moves another that is in sight. */
export default function Blocks({ endOfSight }: BlocksProps) {
  const [isOpen, setIsOpen] = useState(false);
  const top = useRef(0);
  const shown = useRef(new Map<string, number>());

  useEffect(() => {
    const timer = setTimeout(() => setIsOpen(true), TOGETHER);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
      }}
    >
      {homeBlocks.map((block, index) => (
        <Block
          key={block.name}
          {...block}
          isOpen={isOpen}
          movesNothing={() =>
            homeBlocks.slice(index + 1).every(({ name }) => {
              const place = shown.current.get(name);
              return place === undefined || top.current + place >= endOfSight.current;
            })
          }
          onPlace={(place) => {
            if (place === null) shown.current.delete(block.name);
            else shown.current.set(block.name, place);
          }}
        />
      ))}
    </View>
  );
}

interface BlockProps extends HomeBlock {
  isOpen: boolean;
  /** Nothing that is in sight stands under the block. */
  movesNothing: () => boolean;
  /** Where the block stands, or null while it does not show. */
  onPlace: (place: number | null) => void;
}

function Block({ isOpen, load, movesNothing, name, onPlace }: BlockProps) {
  const [hasContent, setHasContent] = useState(false);
  const [isLetIn, setIsLetIn] = useState(false);
  const isFocused = useIsFocused();

  // At first, and whenever the traveller comes back to the page: nobody has aimed at anything on it yet.
  const letIn = useEffectEvent(() => setIsLetIn(hasContent));
  useEffect(() => {
    if (isOpen && isFocused) letIn();
  }, [isFocused, isOpen]);

  const noteContent = ({ nativeEvent }: LayoutChangeEvent): void => {
    const hasSome = nativeEvent.layout.height > 0;
    setHasContent(hasSome);
    if (isOpen && hasSome && movesNothing()) setIsLetIn(true);
  };

  const isShown = hasContent && isLetIn;
  const isHeldBack = hasContent && !isLetIn;
  return (
    <View
      aria-hidden={isHeldBack}
      style={[isShown ? { paddingTop: GAP } : HELD_BACK, isHeldBack && untouched]}
      onLayout={({ nativeEvent }) => onPlace(isShown ? nativeEvent.layout.y : null)}
    >
      <View onLayout={noteContent}>
        <LazyPart name={name} load={load} />
      </View>
    </View>
  );
}

const HELD_BACK = { height: 0, overflow: 'hidden' } as const;
