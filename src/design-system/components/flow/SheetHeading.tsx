import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import CustomIcon from '@/icons/CustomIcon';
import { useOwnClose } from '@/platform/reader';
import { Touchable } from '../buttons/Touchable';
import { TextBase } from '../text/TextBase';

interface SheetHeadingProps {
  /** Stands before the title. */
  icon?: ReactNode;
  title: Copy;
  detail?: Copy;
  onClose: () => void;
}

/** The title of a sheet, and the cross that closes it. */
export function SheetHeading({ detail, icon, onClose, title }: SheetHeadingProps) {
  const translateNow = useTranslate();
  useOwnClose(true);
  return (
    <Line>
      {icon}
      <Words>
        <TextBase copyID={title} textType="title3" role="heading" />
        {!!detail && <TextBase copyID={detail} fontColor="TextSeconday" />}
      </Words>
      <Cross aria-label={translateNow('GENERAL_CLOSE')} onPress={onClose}>
        <CustomIcon name="SystemControlsClose24" />
      </Cross>
    </Line>
  );
}

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const Words = styled.View`
  flex: 1;
`;

/** Its icon, not its edge, is in line with what stands below. */
const Cross = styled(Touchable)`
  align-items: center;
  align-self: flex-start;
  justify-content: center;
  margin-right: -10px;
`;
