import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { Checkbox } from './Checkbox';

interface ConsentBoxProps {
  /** The field of the form. */
  name: string;
  copyID: CopyId;
  /** What is consented to. */
  title: CopyId;
  onRead: () => void;
}

/** A consent, and beside it the way to its text: within the box an iPhone's screen reader couldn't press either. */
export function ConsentBox({ onRead, title, ...box }: ConsentBoxProps) {
  const translateNow = useTranslate();
  return (
    <Row>
      <Box>
        <Checkbox {...box} />
      </Box>
      <Read aria-label={`${translateNow('ZQR_ENROLLMENT_READ')}: ${translateNow(title)}`} onPress={onRead}>
        <TextBase copyID="ZQR_ENROLLMENT_READ" textType="footnote" fontColor="CTATextLinks" />
      </Read>
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: flex-start;
  gap: ${GAP_SIZE}px;
`;

const Box = styled.View`
  flex: 1;
`;

const Read = styled(Touchable)`
  align-items: flex-end;
  justify-content: center;
`;
