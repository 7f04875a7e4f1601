import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { TextBase } from '@/design-system/components/text/TextBase';

/** One state of a component with its name above it. */
export function Sample({ name, children }: PropsWithChildren<{ name: string }>) {
  return (
    <Frame>
      <TextBase copyID={asIs(name)} textType="caption1" fontColor="TextSeconday" />
      {children}
    </Frame>
  );
}

const Frame = styled.View`
  gap: 8px;
`;
