import { memo } from 'react';
import type { FlexStyle } from 'react-native';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { FlightTravelComponent } from './FlightTravelComponent';
import { LegEnd } from './LegEnd';
import type { InfoLegProps } from './useReravoZozController';
import { useReravoZozController } from './useReravoZozController';

/** When and where a leg starts and ends, and what lies between. */
export function ReravoZozInfoLegComponent(props: InfoLegProps) {
  const block = useReravoZozController(props);
  if (!block) return null;
  const { horizontalSpacing = 0, testID } = props;
  const { flightNumbers, words } = block;
  return (
    <Columns $spacing={horizontalSpacing} testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <ContainerHour align="flex-start" colWidth={1.3}>
        <LegEnd words={words.departure} isDeparture />
      </ContainerHour>
      <FlightTravelContainer colWidth={1}>
        <Caption text={words.duration} />
        <FlightTravelComponent />
        <Caption text={words.stops} />
        <Caption text={flightNumbers} />
      </FlightTravelContainer>
      <ContainerHour align="flex-end" colWidth={1.3}>
        <LegEnd words={words.arrival} isDeparture={false} shift={words.dayShift} />
      </ContainerHour>
    </Columns>
  );
}

/** When and where a leg starts and ends, in large letters: one end above the other. */
function ReravoZozInfoLegBigScreen(props: InfoLegProps) {
  const block = useReravoZozController(props);
  if (!block) return null;
  const { horizontalSpacing = 0, testID } = props;
  const { flightNumbers, words } = block;
  const between = [words.duration, words.stops, flightNumbers].filter(Boolean).join(' · ');
  return (
    <Rows $spacing={horizontalSpacing} testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <ColumnWrapper>
        <LegEnd words={words.departure} isDeparture isLarge />
      </ColumnWrapper>
      <Caption text={between} />
      <ColumnWrapper>
        <LegEnd words={words.arrival} isDeparture={false} shift={words.dayShift} isLarge />
      </ColumnWrapper>
    </Rows>
  );
}

export const MemoizedReravoZozInfoLeg = memo(ReravoZozInfoLegComponent);
export const MemoizedReravoZozInfoLegBigScreen = memo(ReravoZozInfoLegBigScreen);

const Caption = ({ text }: { text: string }) =>
  text !== '' && <TextBase copyID={asIs(text)} textType="caption1" fontColor="TextSeconday" align="center" />;

const Columns = styled.View<{ $spacing: number }>`
  flex-direction: row;
  padding: 0 ${({ $spacing }) => $spacing * GAP_SIZE}px;
`;

const Rows = styled.View<{ $spacing: number }>`
  gap: ${GAP_SIZE}px;
  align-items: flex-start;
  padding: 0 ${({ $spacing }) => $spacing * GAP_SIZE}px;
`;

const ColumnWrapper = styled.View<{ colWidth?: number }>`
  flex: ${({ colWidth }) => colWidth ?? 'none'};
`;

const ContainerHour = styled.View<{ align: FlexStyle['alignItems']; colWidth: number }>`
  flex: ${({ colWidth }) => colWidth};
  align-items: ${({ align }) => align};
  justify-content: center;
`;

const FlightTravelContainer = styled.View<{ colWidth: number }>`
  flex: ${({ colWidth }) => colWidth};
  align-items: center;
  justify-content: center;
  padding: 0 6px;
`;
