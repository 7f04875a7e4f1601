import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';

/** A tab whose feature is still to come says so under its title. A way on stands at the foot, within a thumb's reach. */
export const TabToCome = ({ children, title }: PropsWithChildren<{ title: CopyId }>) => (
  <Body>
    <Words>
      <TextBase copyID={title} textType="largeTitle3" role="heading" />
      <TextBase copyID="GLOBAL_SCREEN_NOT_AVAILABLE" textType="body1" fontColor="TextSeconday" />
    </Words>
    {children}
  </Body>
);

const Body = styled.View`
  flex: 1;
  justify-content: space-between;
  padding: ${VERTICAL_PADDING}px ${HORIZONTAL_PADDING}px;
`;

const Words = styled.View`
  gap: 8px;
`;
