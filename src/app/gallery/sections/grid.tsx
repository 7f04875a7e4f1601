import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { GapView } from '@/design-system/components/layout/GapView';
import type { GridCell } from '@/design-system/components/layout/gridCell';
import { LayoutRow } from '@/design-system/components/layout/LayoutRow';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';

const rows = [[12], [6, 6], [4, 4, 4], [3, 3, 3, 3], [1.2, 3.5, 7.3]];

export function GridSection() {
  return (
    <GapView>
      {rows.map((columns) => (
        <LayoutRow key={columns.join()}>
          {columns.map((colWidth, index) => (
            <Cell key={index} colWidth={colWidth}>
              <TextBase copyID={asIs(`${colWidth}`)} textType="caption1" align="center" />
            </Cell>
          ))}
        </LayoutRow>
      ))}
    </GapView>
  );
}

const Cell = styled.View<GridCell>`
  padding: 8px 0;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
