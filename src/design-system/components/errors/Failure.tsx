import type { FlexStyle } from 'react-native';
import styled, { css, useTheme } from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import type { TextBaseProps } from '@/design-system/components/text/TextBase';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextColor } from '@/design-system/components/text/textColor';
import CustomIcon from '@/icons/CustomIcon';

interface FailureProps {
  text?: Copy;
  textColor?: TextColor;
  align?: TextBaseProps['align'] | '';
  alignItems?: FlexStyle['alignItems'];
  /** Around icon and text, in units of 8. */
  paddingText?: number | string;
  iconColor?: string;
  /** In percent of the width; it takes the icon out of the row with the text. */
  marginLeftIcon?: number;
  /** In whole units of 8. */
  marginTopIcon?: number | string;
  border?: boolean;
  color?: string;
  /** In points; as high as the text without it, and never less. */
  height?: number | string;
  testID?: string;
}

/** Takes the place of a card or a section that did not load. */
export function Failure({
  text = 'TH_ERROR_UNABLE_TO_LOAD_INFO',
  textColor = 'TextSeconday',
  align,
  alignItems = 'center',
  paddingText = 0,
  iconColor,
  marginLeftIcon,
  marginTopIcon = 0,
  border = false,
  color,
  height,
  testID,
}: FailureProps) {
  const { colors } = useTheme();
  const isIconApart = marginLeftIcon !== undefined;
  const icon = (
    <IconBox $left={marginLeftIcon ?? 0} $top={Math.trunc(Number(marginTopIcon)) * GAP_SIZE}>
      <CustomIcon name="SystemControlsAlert24" color={iconColor ?? colors.Text.TextSeconday} />
    </IconBox>
  );

  return (
    <Box
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      $color={color}
      $hasBorder={border}
      $height={height}
    >
      {isIconApart && icon}
      <Row $alignItems={alignItems} $padding={Number(paddingText) * GAP_SIZE}>
        {!isIconApart && icon}
        <Message copyID={text} textType="callout1" fontColor={textColor} align={align || 'center'} />
      </Row>
    </Box>
  );
}

const Box = styled.View<{ $color?: string; $hasBorder: boolean; $height?: number | string }>`
  align-items: center;
  justify-content: center;
  border: 0.5px solid ${({ theme, $hasBorder }) => ($hasBorder ? theme.colors.REWARDS.BORDER_CARDS : 'transparent')};
  border-radius: 4px;
  background-color: ${({ theme, $color }) => $color ?? theme.colors.Background.Background1};
  ${({ $height }) => $height !== undefined && css`min-height: ${Number($height)}px;`}
`;

const Row = styled.View<{ $alignItems: FlexStyle['alignItems']; $padding: number }>`
  flex-direction: row;
  align-items: ${({ $alignItems }) => $alignItems};
  justify-content: center;
  width: 97%;
  padding: ${({ $padding }) => $padding}px;
`;

const IconBox = styled.View<{ $left: number; $top: number }>`
  justify-content: center;
  margin: ${({ $top, $left }) => `${$top}px 4px 0 ${$left}%`};
`;

const Message = styled(TextBase)`
  flex-shrink: 1;
`;
