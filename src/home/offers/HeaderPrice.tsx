import styled from 'styled-components/native';
import { CachedImage } from '@/design-system/components/images/CachedImage';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { OfferedDestination } from '../perso/usePerso';

interface HeaderPriceProps {
  item: Pick<OfferedDestination, 'textFrom'>;
  /** What the offer cost before; empty unless that was more. */
  appPrice: string;
  /** What the offer costs now; empty if nobody knows. */
  minimAppPrice: string;
  /** Address of a picture that stands beside the price. */
  iconPromotion?: string;
  isLoading: boolean;
}

/** The price of the offer at the head of Home. */
export function HeaderPrice({ appPrice, iconPromotion, isLoading, item, minimAppPrice }: HeaderPriceProps) {
  if (isLoading) return <Skeleton width={168} height={HEIGHT} />;
  if (!minimAppPrice) return null;
  return (
    <Row>
      <Prices>
        <Line>
          {item.textFrom !== '' && (
            <TextBase textType="callout1" fontColor="TextSeconday">
              {item.textFrom}
            </TextBase>
          )}
          {appPrice !== '' && (
            <TextBase textType="callout1" fontColor="TextSeconday" textDecorationLine="line-through">
              {appPrice}
            </TextBase>
          )}
        </Line>
        <TextBase textType="largeTitle4" hasEqualFigures maxFontScaling={1.5}>
          {minimAppPrice}
        </TextBase>
      </Prices>
      {!!iconPromotion && (
        <CachedImage source={{ uri: iconPromotion }} resizeMode="contain" style={{ width: 40, height: 40 }} />
      )}
    </Row>
  );
}

/** Height of the two lines with the price. */
const HEIGHT = 52;

const Row = styled.View`
  max-width: 100%;
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const Prices = styled.View`
  flex-shrink: 1;
`;

const Line = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  column-gap: 6px;
`;
