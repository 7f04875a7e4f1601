import styled, { css } from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { UNKNOWN } from '@/core/text/signs';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextType } from '@/design-system/theme/typography';
import type { SeatLook } from './useSeatNumberItemController';
import { useSeatNumberItemController } from './useSeatNumberItemController';

interface SeatNumberItemProps extends SeatLook {
  /** "NA" stands for no seat. */
  seatNumber: string;
  textType?: TextType;
  testID?: string;
}

/** A seat's code in the colour of its section. */
export function SeatNumberItem({ seatNumber, textType = 'callout1', testID, ...look }: SeatNumberItemProps) {
  const { backgroundColor, borderColor, isDisabled, textColor } = useSeatNumberItemController(look);
  return (
    <SeatNumberItemRow aria-disabled={isDisabled} testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <SeatNumberItemContainer $fill={backgroundColor} $border={borderColor}>
        <TextBase
          copyID={asIs(seatNumber === 'NA' ? UNKNOWN : seatNumber)}
          textType={textType}
          fontColor={textColor}
          maxFontScaling={1.15}
        />
      </SeatNumberItemContainer>
    </SeatNumberItemRow>
  );
}

const SeatNumberItemRow = styled.View``;

const SeatNumberItemContainer = styled.View<{ $fill: string; $border: string }>`
  align-items: center;
  justify-content: center;
  /* Grows with a long code in large text. */
  min-width: 32px;
  height: 32px;
  border: 1px solid ${({ $border }) => $border};
  border-radius: 4px;
  ${({ $fill }) => $fill !== '' && css`background-color: ${$fill};`}
`;
