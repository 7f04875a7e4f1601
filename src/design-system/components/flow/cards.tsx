import type { PropsWithChildren } from 'react';
import { Children, Fragment, isValidElement } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';

// What the steps of a flow are laid out with.

/** A card of rows with a line between them, under its heading if it has one. */
export function CardList({
  children,
  heading,
  testID,
}: PropsWithChildren<{ heading?: Copy; testID?: string }>) {
  const rows = Children.toArray(children).filter(isValidElement);
  if (rows.length === 0) return null;
  return (
    <Column $gap={8} testID={testID}>
      {heading && <TextBase copyID={heading} textType="title4" role="heading" />}
      <Rows>
        {rows.map((row, index) => (
          <Fragment key={row.key}>
            {index > 0 && <Divider />}
            {row}
          </Fragment>
        ))}
      </Rows>
    </Column>
  );
}

export const Card = styled.View`
  padding: 16px;
  ${cardGround}
`;

const Rows = styled(Card)`
  padding: 0 16px;
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

export const Column = styled.View<{ $gap?: number }>`
  gap: ${({ $gap = 0 }) => $gap}px;
`;

/** One line of a card. */
export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 16px 0;
`;

/** The texts of a row, which take the width that is left. */
export const Texts = styled.View`
  flex: 1;
  gap: 2px;
`;
