/*
 * Draws the coloured strips that a leg card can carry above its body. Both share the same inner
 * row and differ in background and text; only the best-match strip lets its caller replace the
 * title. The card puts them outside its padded body, so they span its full width.
 */
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';

/**
 * The id also feeds `getTextLabel`, which supplies the accessibility label of the strip.
 */
interface StripProps {
  testID?: string;
}

/** The strip over the flight that suits the traveller best. */
export function ReravoZozIropsContainer({
  testID,
  title = 'IROPS_BEST_MATCH_BOX',
}: StripProps & { title?: Copy }) {
  return (
    <ReravoZozContainerIrops testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <StripRow>
        <TextBase copyID={title} textType="footnote" />
      </StripRow>
    </ReravoZozContainerIrops>
  );
}

/** The strip over the flight that a traveller was given in place of a disrupted one. */
export function ReravoZozIropsNewFlightAssigned({ testID }: StripProps) {
  return (
    <ReravoZozContainerIropsAsigned testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <StripRow>
        <TextBase copyID="IROPS_NEW_FLIGHT_SUCCESS" textType="footnote" fontColor="TextReversed" />
      </StripRow>
    </ReravoZozContainerIropsAsigned>
  );
}

/**
 * The padding sits in this inner row, which keeps the text of both strips equally indented while
 * the colour reaches the edges.
 */
const StripRow = styled.View`
  padding: 8px 16px;
`;

const ReravoZozContainerIrops = styled.View`
  background-color: ${({ theme }) => theme.colors.MAIN_BACKGROUNDS.SECONDARY};
`;

/**
 * The success colour is paired with reversed text in the strip above; change one and the other has
 * to stay readable on it.
 */
const ReravoZozContainerIropsAsigned = styled.View`
  background-color: ${({ theme }) => theme.colors.Helpers.Success};
`;
