import { useContext } from 'react';
import styled from 'styled-components/native';
import { GapView } from '@/design-system/components/layout/GapView';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import type { ColorGroup } from '@/design-system/theme/themes';
import { Sample } from '../Sample';

const groups: ColorGroup[] = [
  'Background',
  'Text',
  'CTAs',
  'Elements',
  'IconsNew',
  'Helpers',
  'Badge',
  'Seats',
];

export function ColoursSection() {
  const { colors } = useContext(GlobalThemeContext).currentTheme;
  return (
    <GapView verticalSpacing={2}>
      {groups.map((group) => (
        <Sample key={group} name={group}>
          <LayoutRowContainer gap={1} hasFlexWrap>
            {Object.entries(colors[group]).map(([token, color]) => (
              <Swatch key={token} role="img" aria-label={token} $color={color} />
            ))}
          </LayoutRowContainer>
        </Sample>
      ))}
    </GapView>
  );
}

const Swatch = styled.View<{ $color: string }>`
  width: 32px;
  height: 32px;
  border-radius: ${CORNER_RADIUS}px;
  border: 1px solid ${({ theme }) => theme.colors.Elements.DivideInPage};
  background-color: ${({ $color }) => $color};
`;
