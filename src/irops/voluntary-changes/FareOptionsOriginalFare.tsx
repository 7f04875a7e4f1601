/*
 * Wraps a fare card in a coloured frame with a tag on top when it is the traveller's present fare,
 * and otherwise hands the card back untouched.
 */
import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';

interface OriginalFareProps extends PropsWithChildren {
  isFareOptionsOriginalFare: boolean;
  testID?: string;
}

/** Marks the fare that the traveller has now; any other card stays as it is. */
export function FareOptionsOriginalFare({ children, isFareOptionsOriginalFare, testID }: OriginalFareProps) {
  // The testID sits on the frame alone, so a card that is returned here carries none from this
  // component.
  if (!isFareOptionsOriginalFare) return children;
  return (
    <Frame testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <Tag>
        <TextBase copyID="IROPS_FARE_OPTIONS_TRIP" textType="caption2" fontColor="TextInverse" />
      </Tag>
      <Border>{children}</Border>
    </Frame>
  );
}

const Frame = styled.View`
  width: 100%;
`;

const Tag = styled.View`
  padding: 3px 16px;
  border-top-left-radius: 4px;
  border-top-right-radius: 4px;
  background-color: ${({ theme }) => theme.colors.Elements.UIRoseAX};
`;

/**
 * Rounds the lower corners only: the tag above has the upper ones, and together they read as one
 * shape.
 */
const Border = styled.View`
  border: 1px solid ${({ theme }) => theme.colors.Lines.LineRose};
  border-bottom-left-radius: 4px;
  border-bottom-right-radius: 4px;
`;
