import type { PropsWithChildren } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import CustomIcon from '@/icons/CustomIcon';

/** More dashes than the highest row has room for; the rest is cut off. */
const DASHES = Array.from({ length: 40 }, (_, index) => index);

const Dashes = ({ top }: { top: number }) => (
  <DashedLine $top={top}>
    {DASHES.map((dash) => (
      <Dash key={dash} />
    ))}
  </DashedLine>
);

const STOP_TOP = 6;

/** A row beside the line that runs from the start of a flight to its end. */
export function TimelineRow({ children, mark }: PropsWithChildren<{ mark: 'start' | 'way' | 'end' }>) {
  const { colors } = useTheme();
  return (
    <Row>
      <Rail aria-hidden $isCentred={mark === 'way'}>
        {mark !== 'end' && <Dashes top={mark === 'start' ? STOP_TOP : 0} />}
        {mark !== 'way' && <Stop />}
        {mark === 'way' && (
          <Plane>
            <CustomIcon name="SystemStayPlane16" color={colors.Text.TextSeconday} />
          </Plane>
        )}
      </Rail>
      {children}
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  gap: ${GAP_SIZE}px;
`;

const Rail = styled.View<{ $isCentred: boolean }>`
  align-items: center;
  justify-content: ${({ $isCentred }) => ($isCentred ? 'center' : 'flex-start')};
  width: 16px;
`;

const DashedLine = styled.View<{ $top: number }>`
  position: absolute;
  top: ${({ $top }) => $top}px;
  bottom: 0;
  overflow: hidden;
`;

const Dash = styled.View`
  width: 1px;
  height: 4px;
  margin-bottom: 3px;
  background-color: ${({ theme }) => theme.colors.Elements.BoarderForm};
`;

const Stop = styled.View`
  width: 9px;
  height: 9px;
  /* Level with the airport's code. */
  margin-top: ${STOP_TOP}px;
  border: 2px solid ${({ theme }) => theme.colors.Text.TextPrimary};
  border-radius: 5px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Plane = styled.View`
  padding: 2px 0;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
  transform: rotate(90deg);
`;
