import type { FlexStyle } from 'react-native';
import styled, { css } from 'styled-components/native';
import { getAccessibilityLabel } from '@/design-system/components/testing/testIds';

/** Sizes are in points. */
interface DividerGeneralProps {
  backgroundColor?: string;
  flex?: number;
  flexDirection?: FlexStyle['flexDirection'];
  marginVertical?: number;
  marginTop?: number;
  marginBottom?: number;
  paddingVertical?: number;
  testID?: string;
}

/** The line between the parts of a page. */
export default function DividerGeneral({ paddingVertical, testID, ...line }: DividerGeneralProps) {
  return (
    <Frame
      testID={testID}
      accessibilityLabel={getAccessibilityLabel(testID)}
      $paddingVertical={paddingVertical}
    >
      <Line $look={line} />
    </Frame>
  );
}

const Frame = styled.View<{ $paddingVertical?: number }>`
  width: 100%;
  ${({ $paddingVertical }) => $paddingVertical !== undefined && css`padding: ${$paddingVertical}px 0;`}
`;

const Line = styled.View<{ $look: DividerGeneralProps }>`
  width: 100%;
  /* Whatever its flex, it stays a line. */
  min-height: 1px;
  max-height: 1px;
  background-color: ${({ theme, $look }) => $look.backgroundColor ?? theme.colors.DIVIDER.GREY};
  flex: ${({ $look }) => $look.flex ?? 1};
  ${({ $look }) => $look.flexDirection && css`flex-direction: ${$look.flexDirection};`}
  ${({ $look: { marginVertical, marginTop = marginVertical } }) =>
    Boolean(marginTop) && css`margin-top: ${marginTop}px;`}
  ${({ $look: { marginVertical, marginBottom = marginVertical } }) =>
    Boolean(marginBottom) && css`margin-bottom: ${marginBottom}px;`}
`;
