import type { ReactElement } from 'react';
import { Fragment } from 'react';
import { View } from 'react-native';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { AnimatedCarousel } from '@/loyalty/widgets/carousel/AnimatedCarousel';

interface CardStripProps {
  cards: { key: string; draw: (width: number) => ReactElement }[];
}

const ALL_COLUMNS = 12;

/** Cards side by side that run off the edge of the screen, so that the next one can be seen coming. */
export const CardStrip = ({ cards }: CardStripProps) => (
  <View style={{ marginHorizontal: -HORIZONTAL_PADDING }}>
    <AnimatedCarousel
      dataList={cards}
      optsSimple={{
        gapBetweenCards: 12,
        numberOfCols: cards.length === 1 ? ALL_COLUMNS : 9,
        paddingHorizontal: HORIZONTAL_PADDING,
      }}
      renderCard={({ draw, key }, width) => <Fragment key={key}>{draw(width)}</Fragment>}
    />
  </View>
);
