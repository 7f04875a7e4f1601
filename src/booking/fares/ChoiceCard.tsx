import type { PropsWithChildren, ReactNode } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { cardFrame } from '@/design-system/components/selection/chosen';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';

interface ChoiceCardProps {
  icon?: ReactNode;
  title: string;
  /** What choosing it changes of the price: "+$900". */
  total: string;
  isDisabled: boolean;
  isSelected: boolean;
  onPress: () => void;
  /** A band from edge to edge under its children. */
  foot?: ReactNode;
  testID: string;
}

/** A fare or a cabin to choose, as one of a radio group. */
export function ChoiceCard(props: PropsWithChildren<ChoiceCardProps>) {
  const { children, foot, icon, isDisabled, isSelected, onPress, testID, title, total } = props;
  return (
    <Frame
      role="radio"
      aria-checked={isSelected}
      testID={testID}
      disabled={isDisabled}
      onPress={onPress}
      $isDisabled={isDisabled}
      $isSelected={isSelected}
    >
      <Body>
        <Head>
          <Name>
            {icon}
            <Title copyID={asIs(title)} textType="title3" />
          </Name>
          {isDisabled ? (
            <TextBase copyID="BKN_SELECT_FARE_NOT_AVAILABLE" />
          ) : (
            <TextBase copyID={asIs(total)} textType="title4" hasEqualFigures />
          )}
        </Head>
        {children}
      </Body>
      {foot}
    </Frame>
  );
}

const Frame = styled(Touchable)<{ $isDisabled: boolean; $isSelected: boolean }>`
  overflow: hidden;
  border-width: 2px;
  ${cardGround}
  border-color: ${({ theme, $isSelected }) => cardFrame(theme, $isSelected)};
  opacity: ${({ $isDisabled }) => ($isDisabled ? 0.6 : 1)};
`;

const Body = styled.View`
  gap: 12px;
  padding: 14px;
`;

/** In large letters the price goes below the name. */
const Head = styled.View`
  flex-flow: row wrap;
  align-items: center;
  gap: 4px 12px;
`;

const Name = styled.View`
  flex: 1 0 auto;
  max-width: 100%;
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const Title = styled(TextBase)`
  flex-shrink: 1;
`;
