import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

interface UnavailableContentProps {
  text: Copy;
  /** Such as "40px". */
  paddingVertical?: string;
  testID?: string;
}

/** Stands in the place of something that could not be loaded, and says so. */
export const UnavailableContent = ({ paddingVertical = '0px', testID, text }: UnavailableContentProps) => (
  <Notice $padding={paddingVertical} testID={testID} accessibilityLabel={getTextLabel(testID)}>
    <CustomIcon name="SystemControlsAlert16" />
    <Words copyID={text} textType="callout1" fontColor="TextSeconday" />
  </Notice>
);

const Notice = styled.View<{ $padding: string }>`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: ${GAP_SIZE}px;
  padding: ${({ $padding }) => $padding} 0;
`;

const Words = styled(TextBase)`
  flex-shrink: 1;
`;
