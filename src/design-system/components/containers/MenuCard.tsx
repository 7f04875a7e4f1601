import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { cardGround } from '../../theme/cardGround';
import { Touchable } from '../buttons/Touchable';
import { TextBase } from '../text/TextBase';

/** Rows that belong together. */
export const MenuCard = styled.View`
  overflow: hidden;
  ${cardGround}
`;

interface MenuRowProps {
  title: Copy;
  left?: ReactNode;
  right?: ReactNode;
  onPress: () => void;
  /** Set for one choice of several: whether it is the chosen one. */
  isChosen?: boolean;
}

/** A row that leads somewhere, or one choice of several. */
export function MenuRow({ title, left, right, onPress, isChosen }: MenuRowProps) {
  const choice = isChosen === undefined ? undefined : ({ role: 'radio', 'aria-checked': isChosen } as const);
  return (
    <Row onPress={onPress} {...choice}>
      {left}
      <Label copyID={title} textType={isChosen ? 'body2' : 'body1'} />
      {right}
    </Row>
  );
}

const Row = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  min-height: 56px;
  padding: 8px 16px;
`;

const Label = styled(TextBase)`
  flex: 1;
`;
