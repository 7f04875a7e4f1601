import { Fragment } from 'react';
import styled from 'styled-components/native';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import type { ColorToken } from '@/design-system/theme/themes';
import { SegmentPill } from './SegmentPill';
import type { PillTab } from './useSegmentPillTogglesController';
import { shouldShowSeparator, useSegmentPillTogglesController } from './useSegmentPillTogglesController';

interface SegmentPillTogglesProps {
  tabs: PillTab[];
  outline?: boolean;
  colorBorder?: ColorToken<'Elements'>;
  isModal?: boolean;
  numberOfLines?: number;
  testID?: string;
}

/**
 * A row of pills. Each press flips its own pill; for exactly one active pill give each a `handlePress` and new
 * `tabs` after the press.
 */
export function SegmentPillToggles({
  tabs,
  outline = false,
  colorBorder,
  isModal,
  numberOfLines,
  testID,
}: SegmentPillTogglesProps) {
  const { activeIndex, segmentToggles, handlePress } = useSegmentPillTogglesController(tabs);
  return (
    <Container
      role="group"
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      $isOutlined={outline}
      $border={colorBorder}
    >
      {segmentToggles.map((pill, index) => (
        <Fragment key={index}>
          <SubContainer>
            <SegmentPill
              {...pill}
              handlePress={pill.handlePress ?? handlePress}
              isModal={isModal}
              numberOfLines={numberOfLines}
            />
          </SubContainer>
          <Separator $isVisible={shouldShowSeparator(segmentToggles.length, index, activeIndex)} />
        </Fragment>
      ))}
    </Container>
  );
}

const Container = styled.View<{ $isOutlined: boolean; $border?: ColorToken<'Elements'> }>`
  flex-direction: row;
  flex-shrink: 1;
  width: 100%;
  border-radius: ${({ $isOutlined }) => ($isOutlined ? 4 : 2)}px;
  ${({ theme, $isOutlined, $border }) => {
    const { Background, Elements } = theme.colors;
    const atRest = $isOutlined ? Elements.BoarderForm : Background.Background1;
    return `
      border: 1px solid ${$border ? Elements[$border] : atRest};
      background-color: ${$isOutlined ? 'transparent' : Background.Background1};
    `;
  }}
`;

const SubContainer = styled.View`
  flex: 1;
  flex-direction: row;
  padding: 2px;
`;

const Separator = styled.View<{ $isVisible: boolean }>`
  align-self: center;
  width: 1px;
  height: 10px;
  background-color: ${({ theme, $isVisible }) =>
    $isVisible ? theme.colors.Elements.DivideInPage : 'transparent'};
`;
