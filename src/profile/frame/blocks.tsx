/*
 * Holds the building blocks of form content: a titled group, two vertical stacks with different
 * gaps, and a card.
 */
import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';

/** What belongs together under a heading. */
export function Group({
  children,
  testID,
  title,
  titleTestID,
}: PropsWithChildren<{ title: Copy; testID?: string; titleTestID?: string }>) {
  // `testID` marks the whole group and `titleTestID` its heading alone.
  return (
    <Stack testID={testID}>
      <TextBase copyID={title} textType="title4" role="heading" testID={titleTestID} />
      {children}
    </Stack>
  );
}

export const Stack = styled.View`
  gap: ${GAP_SIZE}px;
`;

export const Fields = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;

/**
 * Padding and gap are equal, so rows stand as far from the edge as from each other.
 */
export const Card = styled.View`
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  ${cardGround}
`;
