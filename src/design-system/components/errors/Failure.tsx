import type { FlexStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import type { TextBaseProps } from '@/design-system/components/text/TextBase';
import type { TextColor } from '@/design-system/components/text/textColor';
import CustomIcon from '@/icons/CustomIcon';
import { SectionNotLoaded } from './SectionNotLoaded';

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
  retry?: () => unknown;
  testID?: string;
}

/** A `SectionNotLoaded` whose looks can be set one by one; new code takes that one. */
export function Failure({
  text,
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
  retry,
  testID,
}: FailureProps) {
  const { colors } = useTheme();
  const icon = (
    <IconBox $left={marginLeftIcon ?? 0} $top={Math.trunc(Number(marginTopIcon)) * GAP_SIZE}>
      <CustomIcon name="SystemControlsAlert24" color={iconColor ?? colors.Text.TextSeconday} />
    </IconBox>
  );
  const isIconApart = marginLeftIcon !== undefined;
  return (
    <SectionNotLoaded
      text={text}
      retry={retry}
      testID={testID}
      look={{
        box: {
          backgroundColor: color ?? colors.Background.Background1,
          borderColor: border ? colors.REWARDS.BORDER_CARDS : 'transparent',
          minHeight: height === undefined ? undefined : Number(height),
        },
        row: { alignItems, gap: 0, padding: Number(paddingText) * GAP_SIZE },
        icon: isIconApart ? null : icon,
        before: isIconApart ? icon : null,
        words: { align: align || 'center', fontColor: textColor },
      }}
    />
  );
}

const IconBox = styled.View<{ $left: number; $top: number }>`
  justify-content: center;
  margin: ${({ $top, $left }) => `${$top}px 4px 0 ${$left}%`};
`;
