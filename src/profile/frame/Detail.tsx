import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { TextBase } from '@/design-system/components/text/TextBase';

/** Something that is stored and cannot be changed here, under its label. */
export function Detail({ children, label, value }: PropsWithChildren<{ label: Copy; value: string }>) {
  return (
    <Lines>
      <TextBase copyID={label} textType="caption1" fontColor="TextSeconday" />
      <TextBase textType="body2" isMasked>
        {value || '–'}
      </TextBase>
      {children}
    </Lines>
  );
}

const Lines = styled.View`
  gap: 2px;
`;
