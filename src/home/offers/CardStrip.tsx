import type { ReactElement } from 'react';
import { ScrollView, View } from 'react-native';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { useFrame } from '@/platform/frame';

interface CardStripProps {
  cards: { key: string; draw: (width: number) => ReactElement }[];
}

const GAP = 12;
const WIDTH = 240;

/** Cards side by side that run off the edge of the screen, so that the next one can be seen coming. */
export function CardStrip({ cards }: CardStripProps) {
  const fullWidth = useFrame().width - 2 * HORIZONTAL_PADDING;
  const width = cards.length === 1 ? fullWidth : WIDTH;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ marginHorizontal: -HORIZONTAL_PADDING }}
      contentContainerStyle={{ gap: GAP, paddingHorizontal: HORIZONTAL_PADDING }}
    >
      {cards.map(({ draw, key }) => (
        <View key={key}>{draw(width)}</View>
      ))}
    </ScrollView>
  );
}
