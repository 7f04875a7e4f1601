/*
 * Renders one row of title text above a flight, picking the wording and the alignment from two
 * flags. It holds no state, and the same test id marks the row and is used to look up its label.
 */
import styled from 'styled-components/native';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';

interface IropsTitleProps {
  isRecommendedFlightView?: boolean;
  isRecommendedFlightViewRT?: boolean;
  /** Units of 8. */
  horizontalSpacing?: number;
  testID?: string;
}

/** Says over a flight that it is the one the traveller had. */
export function ReravoZozIropsTitle({
  horizontalSpacing,
  isRecommendedFlightView = false,
  isRecommendedFlightViewRT = false,
  testID,
}: IropsTitleProps) {
  // Either flag selects the trip wording, but the RT flag alone decides the alignment: with just
  // isRecommendedFlightView set, the trip title stays on the left.
  const isTrip = isRecommendedFlightView || isRecommendedFlightViewRT;
  return (
    <LayoutRowContainer
      alignItems="center"
      horizontalSpacing={horizontalSpacing}
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
    >
      <ReravoZozTitleIrops>
        <TextBase
          copyID={isTrip ? 'IROPS_FLIGHT_OPTIONS_TITLE_ORIGINAL_TRIP' : 'IROPS_ORIGINAL_FLIGHT_TITLE'}
          textType="callout1"
          align={isRecommendedFlightViewRT ? 'center' : 'left'}
        />
        <SpacerStyled />
      </ReravoZozTitleIrops>
    </LayoutRowContainer>
  );
}

/**
 * Fills the row, because centred text needs the spare width to be centred in.
 */
const ReravoZozTitleIrops = styled.View`
  flex: 1;
`;
