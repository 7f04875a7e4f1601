import styled from 'styled-components/native';
import { TextBase } from '@/design-system/components/text/TextBase';

interface ProgressRowProps {
  label: string;
  /** The figures in words. */
  value: string;
  /** Leaves the bar out where there is nothing to reach. */
  percentage?: number;
  color: string;
}

/** How far something has come: its name, its figures and a bar. */
export function ProgressRow({ color, label, percentage, value }: ProgressRowProps) {
  return (
    <Column>
      <Line>
        <Label textType="body1">{label}</Label>
        <TextBase textType="body2" fontColor="TextSeconday" hasEqualFigures>
          {value}
        </TextBase>
      </Line>
      {percentage !== undefined && <ProgressBar color={color} label={label} percentage={percentage} />}
    </Column>
  );
}

export function ProgressBar({
  color,
  label,
  percentage,
}: Pick<ProgressRowProps, 'color' | 'label'> & { percentage: number }) {
  const filled = Math.min(Math.max(percentage, 0), 100);
  return (
    <Track
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(filled)}
    >
      <Fill style={{ width: `${filled}%`, backgroundColor: color }} />
    </Track>
  );
}

const Column = styled.View`
  gap: 8px;
`;

/* The figures go below a name that leaves them no room. */
const Line = styled.View`
  flex-flow: row wrap;
  align-items: baseline;
  column-gap: 16px;
`;

const Label = styled(TextBase)`
  flex: 1 0 auto;
  max-width: 100%;
`;

const Track = styled.View`
  overflow: hidden;
  height: 6px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Fill = styled.View`
  height: 100%;
  border-radius: 3px;
`;
