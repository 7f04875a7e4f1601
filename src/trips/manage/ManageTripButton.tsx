import type { ReactElement } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { DISABLED_OPACITY } from '@/design-system/theme/looks';

interface ManageTripButtonProps {
  icon: ReactElement;
  title: CopyId;
  isDisabled: boolean;
  redirectToFlow: () => void;
  testID?: string;
}

/** One way into managing the trip. */
export const ManageTripButton = ({
  icon,
  isDisabled,
  redirectToFlow,
  testID,
  title,
}: ManageTripButtonProps) => (
  <Tile
    disabled={isDisabled}
    onPress={redirectToFlow}
    testID={testID}
    accessibilityLabel={getTextLabel(testID)}
    $isDisabled={isDisabled}
  >
    <LayoutRowContainer alignItems="center" gap={1}>
      {icon}
      <Title copyID={title} textType="footnote" />
    </LayoutRowContainer>
  </Tile>
);

const Tile = styled(Touchable)<{ $isDisabled: boolean }>`
  flex-grow: 1;
  justify-content: center;
  min-height: 60px;
  padding: 12px;
  ${cardGround}
  opacity: ${({ $isDisabled }) => ($isDisabled ? DISABLED_OPACITY : 1)};
`;

const Title = styled(TextBase)`
  flex-shrink: 1;
`;
