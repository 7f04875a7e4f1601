import styled, { useTheme } from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextColor } from '@/design-system/components/text/textColor';
import { getTextColor } from '@/design-system/components/text/textColor';
import type { ColorToken, ThemeTree } from '@/design-system/theme/themes';
import CustomIcon from '@/icons/CustomIcon';

type Fill = ColorToken<'REWARDS'> | ColorToken<'Badge'>;

interface BadgeProps {
  copyID?: Copy;
  copyIDOptions?: CopyOptions;
  /** Follows the copy. */
  additionalText?: string;
  backgroundColor?: Fill;
  fontColor?: TextColor | '';
  iconName?: string;
  withBorder?: boolean;
  testID?: string;
}

/** A pill that labels a card, a row or a person. */
export function Badge({
  copyID,
  copyIDOptions,
  additionalText,
  backgroundColor,
  fontColor,
  iconName,
  withBorder = false,
  testID,
}: BadgeProps) {
  const theme = useTheme();
  const ink = fontColor || 'TextReversed';
  return (
    <Container
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      $fill={backgroundColor}
      $hasBorder={withBorder}
    >
      {iconName && <CustomIcon name={iconName} color={getTextColor(theme, ink)} />}
      <TextBase
        copyID={copyID}
        copyIDOptions={copyIDOptions}
        textType="caption2"
        maxFontScaling={1}
        fontColor={ink}
      >
        {additionalText}
      </TextBase>
    </Container>
  );
}

function fillOf({ colors }: ThemeTree, name?: Fill): string {
  const fills: Record<string, string> = { ...colors.Badge, ...colors.REWARDS };
  return (name && fills[name]) ?? 'transparent';
}

const Container = styled.View<{ $fill?: Fill; $hasBorder: boolean }>`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 2px;
  padding: 3px 12px;
  border: ${({ $hasBorder }) => ($hasBorder ? 1 : 0)}px solid ${({ theme }) => theme.colors.REWARDS.BORDER_CARDS};
  border-radius: 4px;
  background-color: ${({ theme, $fill }) => fillOf(theme, $fill)};
`;
