import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { CachedImage } from '@/design-system/components/images/CachedImage';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { DiscountBadge } from './DiscountBadge';

interface OfferCardProps {
  width: number;
  isLarge?: boolean;
  /** Address of a picture; while it is missing, or has not come, the destination is drawn. */
  picture: string;
  /** Code of the destination to draw. */
  airport: string;
  badge?: string;
  /** Address of a small picture beside the badge. */
  icon?: string;
  title: string;
  /** A quiet line under the title. */
  detail?: Copy;
  detailOptions?: CopyOptions;
  /** The price, and what else stands at the foot. */
  children?: ReactNode;
  /** Without it the card only tells. */
  onPress?: () => void;
}

/** A picture of somewhere to go, with what it costs to get there. */
export function OfferCard({
  airport,
  badge,
  children,
  detail,
  detailOptions,
  icon,
  isLarge = false,
  onPress,
  picture,
  title,
  width,
}: OfferCardProps) {
  const size = { width, height: isLarge ? 176 : 112 };
  return (
    <Card disabled={!onPress} role={onPress ? 'button' : 'group'} onPress={onPress} style={{ width }}>
      <Picture style={size}>
        <Landscape airport={airport} {...size} />
        {picture !== '' && (
          <Photograph source={{ uri: picture }} hasIndicator={false} resizeMode="cover" style={size} />
        )}
        <Corner>
          {badge ? <DiscountBadge>{badge}</DiscountBadge> : <View />}
          {!!icon && <CachedImage source={{ uri: icon }} resizeMode="contain" style={ICON} />}
        </Corner>
      </Picture>
      <Words $isLarge={isLarge}>
        <TextBase
          copyID={asIs(title)}
          textType={isLarge ? 'title4' : 'headline'}
          numberOfLines={2}
          maxFontScaling={1.5}
        />
        {!!detail && <TextBase copyID={detail} copyIDOptions={detailOptions} fontColor="TextSeconday" />}
        {children}
      </Words>
    </Card>
  );
}

const Card = styled(Touchable)`
  flex-grow: 1;
  overflow: hidden;
  ${cardGround}
`;

const Picture = styled.View`
  overflow: hidden;
`;

const Photograph = styled(CachedImage)`
  position: absolute;
`;

const ICON = { width: 32, height: 32 };

const Corner = styled.View`
  position: absolute;
  top: 12px;
  left: 12px;
  right: 12px;
  flex-direction: row;
  align-items: flex-start;
  justify-content: space-between;
`;

const Words = styled.View<{ $isLarge: boolean }>`
  gap: 4px;
  padding: ${({ $isLarge }) => ($isLarge ? 16 : 12)}px;
`;
