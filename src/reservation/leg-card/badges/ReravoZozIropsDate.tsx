import styled from 'styled-components/native';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { formatDateReravoZoz, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';

interface IropsDateProps {
  /** As booked. */
  departureDate: string;
  hasDelayDeparture: boolean;
  /** The card shows the original flight of a disruption. */
  isIropsFlow?: boolean;
  isRecommendedFlightView?: boolean;
  /** Units of 8. */
  horizontalSpacing?: number;
  testID?: string;
}

/** When a flight was to leave; struck through where the card shows its new departure. */
export function ReravoZozIropsDate({
  departureDate,
  hasDelayDeparture,
  horizontalSpacing,
  isIropsFlow = false,
  isRecommendedFlightView = false,
  testID,
}: IropsDateProps) {
  const isValid = isRecommendedFlightView || (hasDelayDeparture && isIropsFlow);
  return (
    <LayoutRowContainer
      alignItems="flex-end"
      horizontalSpacing={horizontalSpacing}
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
    >
      <ReravoZozDateIrops $isLower={isRecommendedFlightView}>
        <SpacerStyled />
        <TextBase
          textType={isRecommendedFlightView ? 'footnote' : 'callout1'}
          fontColor={isRecommendedFlightView ? 'TextPrimary' : 'TextSeconday'}
          textDecorationLine={isValid ? 'none' : 'line-through'}
          hasEqualFigures
        >
          {/* The key has the date written anew in another language. */}
          <DateTime key={useLanguageCode()} dateTime={departureDate} />
        </TextBase>
      </ReravoZozDateIrops>
    </LayoutRowContainer>
  );
}

const DateTime = ({ dateTime }: { dateTime: string }) =>
  `${formatDateReravoZoz(dateTime)} ${timeFormatReravoZoz(dateTime)}`;

const ReravoZozDateIrops = styled.View<{ $isLower: boolean }>`
  margin-top: ${({ $isLower }) => ($isLower ? 2 : 0)}px;
`;
