/*
 * Draws one benefit as a card with its title, description and icon, and lays a thin bar over the
 * card's foot whose filled part shows the percentage given. From 80 percent on, a small label with
 * a pointer is put above the card, in the same colour as the bar.
 */
import styled, { useTheme } from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Card } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { SvgIconCached } from '@/reservation/leg-card/fare-family/SvgIconCached';
import { RewardsFloat } from './RewardsFloat';

interface CardBenefitFloatProps {
  title: string;
  description: string;
  /** A picture of the CMS. */
  icon: string;
  /** How much of the way to the benefit is done, in percent. */
  graphPercentage: number;
  nextTierColor: string;
}

/** The percentage from which on "almost there" is true. */
const ALMOST = 80;

/** A benefit of the next level, over a thin track of the way there. */
export function CardBenefitFloat(benefit: CardBenefitFloatProps) {
  // The bar is capped at 100, so 130 still draws a full track, while `RewardsFloat` gets the
  // figure uncapped.
  const { description, graphPercentage, icon, nextTierColor, title } = benefit;
  const { TextSeconday } = useTheme().colors.Text;
  return (
    <Wrapper>
      {graphPercentage >= ALMOST && <RewardsFloat color={nextTierColor} percentage={graphPercentage} />}
      <BenefitCardContent>
        <Texts>
          <TextBase copyID={asIs(title)} textType="body2" />
          <TextBase copyID={asIs(description)} fontColor="TextSeconday" />
        </Texts>
        <SvgIconCached image={icon} width={28} height={28} color={TextSeconday} />
      </BenefitCardContent>
      <FloatTrackerContainer aria-hidden>
        <FloatTracker
          style={{ width: `${Math.min(graphPercentage, 100)}%`, backgroundColor: nextTierColor }}
        />
      </FloatTrackerContainer>
    </Wrapper>
  );
}

/**
 * A React Native view is positioned relatively by default, so the absolute track below takes its
 * place and width from this box.
 */
const Wrapper = styled.View``;

const BenefitCardContent = styled(Card)`
  flex-direction: row;
  align-items: center;
  gap: 16px;
`;

const Texts = styled.View`
  flex: 1;
  gap: 2px;
`;

/**
 * Takes no room in the flow. The hidden overflow clips the square ends of the fill to the rounded
 * lower corners.
 */
const FloatTrackerContainer = styled.View`
  position: absolute;
  bottom: 0;
  left: 0;
  overflow: hidden;
  width: 100%;
  height: 4px;
  border-bottom-right-radius: ${CORNER_RADIUS}px;
  border-bottom-left-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const FloatTracker = styled.View`
  height: 100%;
`;
