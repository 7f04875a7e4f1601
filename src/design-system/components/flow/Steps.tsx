import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { HORIZONTAL_PADDING } from '../layout/grid';

/** The bars under a flow's header: how far the traveller has come. */
export function Steps({ step, total }: { step: number; total: number }) {
  const translate = useTranslate();
  const steps = Array.from({ length: total }, (_, index) => index + 1);
  return (
    <Bars accessible role="img" aria-label={translate('GENERAL_STEP_OF', { step, total })}>
      {steps.map((each) => (
        <Bar key={each} $isReached={each <= step} />
      ))}
    </Bars>
  );
}

const Bars = styled.View`
  flex-direction: row;
  gap: 4px;
  padding: 0 ${HORIZONTAL_PADDING}px 8px;
`;

const Bar = styled.View<{ $isReached: boolean }>`
  flex: 1;
  height: 3px;
  border-radius: 2px;
  background-color: ${({ theme: { colors }, $isReached }) =>
    $isReached ? colors.CTAs.CTAFilled : colors.Elements.DivideInPage};
`;
