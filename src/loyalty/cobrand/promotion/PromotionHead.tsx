/*
 * Lays out a promotion's label and title with the card's picture at their side. It draws only what
 * it is given, so full promotions and plain objects with the same three fields both work. An empty
 * label or an undefined image is left out, while the title is drawn in any case.
 */
import { Image } from 'react-native';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Row, Texts } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { Promotion } from './promotions';

/**
 * Kept to three fields so that callers without a `Promotion` can use the head too, for example
 * with `image: undefined` when the picture is shown elsewhere.
 */
type Shown = Pick<Promotion, 'copyLabel' | 'image' | 'title'>;

/** The card's face beside what the promotion is about. */
export const PromotionHead = ({ promotion: { copyLabel, image, title } }: { promotion: Shown }) => (
  <Head>
    <Texts>
      {copyLabel !== '' && <TextBase copyID={asIs(copyLabel)} textType="caption2" fontColor="TextSeconday" />}
      <TextBase copyID={asIs(title)} textType="title4" role="heading" />
    </Texts>
    {image !== undefined && <ImageStyled source={image} resizeMode="contain" aria-hidden />}
  </Head>
);

/**
 * Takes away the padding of `Row`, as the surrounding card or sheet sets the distance to its
 * edges.
 */
const Head = styled(Row)`
  padding: 0;
`;

/** Lying and standing cards fit into the same square. */
const ImageStyled = styled(Image)`
  width: 80px;
  height: 80px;
`;
