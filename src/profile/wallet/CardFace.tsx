/*
 * Draws a saved card as the picture of a card: icon and default badge on top, the number in the
 * middle, holder and expiry at the bottom. It keeps no state and fetches nothing, so a caller
 * changes the picture by passing another ShownCard. Number, holder and expiry are masked one by
 * one, and the whole face carries the replay class for masking too; a new text with card data
 * needs the same marks.
 */
import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';
import { Texts } from '@/design-system/components/flow/cards';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ColorPalette } from '@/design-system/theme/ColorPalette';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { CardIcon, QuietBadge } from '@/payments/cards/list/cardLooks';
import type { ShownCard } from './shownCard';
import { expiryLabel, maskedLabel } from './shownCard';

/** A saved card, drawn as a card; it is dark in both themes. */
export const CardFace = ({ card, testID }: { card: ShownCard; testID?: string }) => (
  <ThemeScope name="dark">
    <Face testID={testID} {...replayProps({ fsClass: fsClassValues.fsMask })}>
      <Ground
        colors={[ColorPalette.Blue___150, ColorPalette.Blue___230]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
      />
      <Line>
        <CardIcon cardType={card.cardType} />
        {card.defaultPayment && <QuietBadge copyID="ZQR_WALLET_DEFAULT" />}
      </Line>
      <TextBase textType="title1Semibold" hasEqualFigures isMasked>
        {maskedLabel(card)}
      </TextBase>
      <Line>
        <Texts>
          <TextBase textType="footnote" isMasked>
            {card.cardHolderName}
          </TextBase>
        </Texts>
        <TextBase textType="footnote" hasEqualFigures isMasked>
          {expiryLabel(card)}
        </TextBase>
      </Line>
    </Face>
  </ThemeScope>
);

/**
 * The hidden overflow cuts the square corners of Ground to the rounded ones of the face.
 */
const Face = styled.View`
  justify-content: space-between;
  gap: 16px;
  min-height: 190px;
  padding: 24px;
  overflow: hidden;
  border-radius: 12px;
`;

/**
 * Taken out of the layout, so the gap and spacing of Face ignore it. It has to stay the first
 * child: later siblings are painted over it.
 */
const Ground = styled(LinearGradient)`
  position: absolute;
  inset: 0;
`;

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 16px;
`;
