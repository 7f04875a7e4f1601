import styled, { css } from 'styled-components/native';
import type { TextType } from '@/design-system/theme/typography';
import { fontFamilies, textStyles } from '@/design-system/theme/typography';
import { getTagColor, getTextColor } from './textColor';

export interface TextLook {
  $textType: TextType;
  $fontColor: string;
  $reverseColor: boolean;
  $hasOpacity: boolean;
  $align: 'auto' | 'left' | 'right' | 'center' | 'justify';
  $textDecorationLine: 'none' | 'underline' | 'line-through' | 'underline line-through';
  $textTransform?: 'none' | 'uppercase' | 'lowercase' | 'capitalize';
  $skipLineHeight: boolean;
  $isBold: boolean;
  $hasEqualFigures: boolean;
  /** How much the component itself enlarges the text; phones do it on their own. */
  $scale: number;
}

export const TextBaseStyled = styled.Text<TextLook>`
  ${({ theme, $fontColor, $reverseColor }) => {
    const color = getTextColor(theme, $fontColor, $reverseColor);
    return color && css`color: ${color};`;
  }}
  ${({ $textType, $scale, $skipLineHeight, $isBold }) => {
    const { fontFamily, fontSize, lineHeight, letterSpacing } =
      textStyles.medium[$textType] ?? textStyles.medium.body3;
    return css`
      font-family: ${$isBold ? fontFamilies.GarnettBold : fontFamily};
      font-size: ${fontSize * $scale}px;
      ${$skipLineHeight ? '' : `line-height: ${lineHeight * $scale}px;`}
      ${letterSpacing ? `letter-spacing: ${letterSpacing}px;` : ''}
    `;
  }}
  opacity: ${({ $hasOpacity }) => ($hasOpacity ? 0.5 : 1)};
  text-align: ${({ $align }) => $align};
  text-decoration-line: ${({ $textDecorationLine }) => $textDecorationLine};
  ${({ $textTransform }) => $textTransform && css`text-transform: ${$textTransform};`}
  ${({ $hasEqualFigures }) => $hasEqualFigures && css`font-variant: tabular-nums;`}
`;

export const BoldStyled = styled.Text`
  font-family: ${fontFamilies.GarnettSemibold};
`;

export const ColorStyled = styled.Text<{ $tagColor: string }>`
  color: ${({ theme, $tagColor }) => getTagColor(theme, $tagColor)};
`;

export const UnderlineStyled = styled.Text`
  text-decoration-line: underline;
`;

export const PStyled = styled.Text``;
