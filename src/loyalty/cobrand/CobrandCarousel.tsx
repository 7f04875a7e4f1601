/*
 * Shows each co-brand card with its name, anniversary and picture, and tells the parent which one
 * has been swiped to. Several cards go through the animated carousel, which hands each item its
 * width. A single card is drawn directly, without a width and without any report to the parent.
 */
import { Image } from 'react-native';
import styled from 'styled-components/native';
import type { PatternTable } from '@/core/dates/wallClock';
import { localLabel } from '@/core/dates/wallClock';
import { Card } from '@/design-system/components/flow/cards';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { AnimatedCarousel } from '../widgets/carousel/AnimatedCarousel';
import type { CobrandCardRecord } from './data/cardsWithBenefits';
import { getCobrandCardImage } from './pictures/cardPictures';

interface CobrandCarouselProps {
  data: CobrandCardRecord[];
  /** Told of the card on show. */
  onChangeItem: (index: number) => void;
}

/** The member's cards; one that is alone has nothing to swipe to. */
export function CobrandCarousel({ data, onChangeItem }: CobrandCarouselProps) {
  // Taking two is enough to tell a lone card from several. An empty list doesn't count as alone
  // and goes on to the carousel.
  const [first, second] = data;
  if (first && !second) return <CobrandCarouselItem data={first} />;
  return (
    <Edges>
      <AnimatedCarousel
        dataList={data}
        optsCompareLevels={{
          gapBetweenCards: GAP_SIZE,
          nextCardVisiblePercent: 10,
          paddingHorizontal: HORIZONTAL_PADDING,
        }}
        renderCard={(card, width) => <CobrandCarouselItem data={card} width={width} />}
        onChangeItem={onChangeItem}
      />
    </Edges>
  );
}

/** How an anniversary is written: without its year. */
export const DAY_OF_YEAR: PatternTable = { en: 'MMMM D', es: 'D [de] MMMM' };

function CobrandCarouselItem({ data, width }: { data: CobrandCardRecord; width?: number }) {
  // The fifth of March reads "March 5" in English and "5 de marzo" in Spanish. An empty label
  // leaves the whole line out, so no text appears with a gap for the date.
  const anniversary = localLabel(data.anniversaryDate, DAY_OF_YEAR);
  const picture = getCobrandCardImage(data.cardId);
  return (
    <CobrandCarouselItemContainer style={{ width }}>
      <CardInfoContainer>
        <TextBase textType="title4">{data.cardName}</TextBase>
        {anniversary !== '' && (
          <TextBase
            copyID="ZQR_COBRAND_ANNIVERSARY"
            copyIDOptions={{ date: anniversary }}
            fontColor="TextSeconday"
          />
        )}
      </CardInfoContainer>
      {picture !== undefined && <ImageStyled source={picture} resizeMode="contain" aria-hidden />}
    </CobrandCarouselItemContainer>
  );
}

/**
 * The negative margin cancels the padding of the surrounding screen, so that the next card can
 * show up to the edge. The carousel gets the same `HORIZONTAL_PADDING` to put it back inside; the
 * two must change together.
 */
const Edges = styled.View`
  margin: 0 -${HORIZONTAL_PADDING}px;
`;

const CobrandCarouselItemContainer = styled(Card)`
  flex-flow: row;
  flex-grow: 1;
  align-items: center;
  gap: 16px;
`;

/**
 * Takes the width that the picture leaves, so a long card name wraps instead of pushing the
 * picture out.
 */
const CardInfoContainer = styled.View`
  flex: 1;
  gap: 4px;
`;

/** Lying and standing cards fit into the same square. */
const ImageStyled = styled(Image)`
  width: 80px;
  height: 80px;
`;
