import styled, { css } from 'styled-components/native';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextColor } from '@/design-system/components/text/textColor';
import { CONTROL_HEIGHT, CORNER_RADIUS, DISABLED_OPACITY, TOUCH_SIZE } from '@/design-system/theme/looks';
import type { ColorToken } from '@/design-system/theme/themes';
import { getFontFamily } from '@/design-system/theme/typography';
import { Touchable } from './Touchable';

export type Appearance = 'filled' | 'outline' | 'text';

interface AppearanceLook {
  background?: ColorToken<'CTAs'>;
  border?: ColorToken<'CTAs'>;
  label: TextColor;
}

export const appearances: Record<Appearance, AppearanceLook> = {
  filled: { background: 'CTAFilled', label: 'TextInverse' },
  outline: { border: 'CTAOutlined', label: 'CTAOutlined' },
  text: { label: 'CTATextLinks' },
};

interface ButtonLook {
  $appearance: Appearance;
  $autoWidth: boolean;
  /** Takes the place of the fill, or of border and label. */
  $color?: string;
  /** Lets the content start at the left edge. */
  $isAtLeft: boolean;
  $isDisabled: boolean;
  $isLoading: boolean;
  $isSmall: boolean;
  $space: number;
}

/** Holds the button and the bar below it. */
export const ButtonFrame = styled.View<Pick<ButtonLook, '$autoWidth'>>`
  flex-shrink: 1;
  min-height: ${TOUCH_SIZE}px;
  max-width: 100%;
  ${({ $autoWidth }) => ($autoWidth ? css`align-items: flex-start;` : css`width: 100%;`)}
`;

const isFaded = ({ $appearance, $isDisabled, $isLoading }: ButtonLook): boolean =>
  $appearance !== 'filled' && ($isDisabled || $isLoading);

export const StyledButton = styled(Touchable)<ButtonLook>`
  flex-direction: row;
  align-items: center;
  justify-content: ${({ $isAtLeft }) => ($isAtLeft ? 'flex-start' : 'center')};
  gap: ${({ $space }) => $space}px;
  min-height: ${({ $isSmall }) => ($isSmall ? TOUCH_SIZE : CONTROL_HEIGHT)}px;
  padding: ${({ $isSmall }) => ($isSmall ? '8px 12px' : '8px 16px')};
  border-radius: ${CORNER_RADIUS}px;
  ${({ $isAtLeft }) => $isAtLeft && css`padding-left: 0px;`}
  ${({ $autoWidth }) => !$autoWidth && css`width: 100%;`}
  ${({ theme, $appearance, $color, $isDisabled }) => {
    const { background, border } = appearances[$appearance];
    const { CTAs } = theme.colors;
    return css`
      ${background && `background-color: ${$isDisabled ? CTAs.CTADisable : ($color ?? CTAs[background])};`}
      ${border && `border: 1px solid ${$color ?? CTAs[border]};`}
    `;
  }}
  ${(look) => isFaded(look) && css`opacity: ${DISABLED_OPACITY};`}
`;

interface LabelLook {
  $color?: string;
  $flex?: number;
  /** Steps back while the button does not act. */
  $isQuiet: boolean;
}

export const StyledText = styled(TextBase)<LabelLook>`
  flex-shrink: 1;
  font-family: ${getFontFamily(true)};
  opacity: ${({ $isQuiet }) => ($isQuiet ? 0.7 : 1)};
  ${({ $color }) => $color && css`color: ${$color};`}
  ${({ $flex }) => $flex !== undefined && css`flex: ${$flex};`}
`;

export const StyledOnlyIconButton = styled(Touchable)<{ $isDisabled: boolean }>`
  align-items: center;
  align-self: center;
  justify-content: center;
  border-radius: ${TOUCH_SIZE / 2}px;
  ${({ $isDisabled }) => $isDisabled && css`opacity: ${DISABLED_OPACITY};`}
`;
