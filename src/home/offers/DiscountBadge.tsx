/*
 * Draws a short text on a rounded ground in the theme's primary text colour, with the letters in a
 * background colour. An empty string would still leave a padded shape, so callers check first.
 */
import styled, { useTheme } from 'styled-components/native';
import { TextBase } from '@/design-system/components/text/TextBase';

/** What an offer saves, in the editors' words. */
export function DiscountBadge({ children }: { children: string }) {
  const { Background } = useTheme().colors;
  return (
    <Badge>
      <TextBase textType="caption2" maxFontScaling={1.3} style={{ color: Background.Background0 }}>
        {children}
      </TextBase>
    </Badge>
  );
}

const Badge = styled.View`
  padding: 4px 10px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.Text.TextPrimary};
`;
