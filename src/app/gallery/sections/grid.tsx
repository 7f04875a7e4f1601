/*
 * Shows how the layout components divide a row of twelve columns and how they place cells of
 * different height. The cells are framed and mostly labelled with their own width, so that a wrong
 * share can be seen. The second sample uses another component that is also exported as LayoutRow,
 * which is why it is imported under a different name.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { LayoutRow as CentredRow } from '@/design-system/components/layout/centred/LayoutRow';
import { GapView } from '@/design-system/components/layout/GapView';
import type { GridCell } from '@/design-system/components/layout/gridCell';
import { LayoutColumnComponent } from '@/design-system/components/layout/LayoutColumnComponent';
import { LayoutRow } from '@/design-system/components/layout/LayoutRow';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { Sample } from '../Sample';

/**
 * Each row adds up to 12, also the last one with fractions: 1.2 + 3.5 + 7.3 = 12. The joined
 * widths are the key of a row, such as "6,6", so no row may be listed twice.
 */
const rows = [[12], [6, 6], [4, 4, 4], [3, 3, 3, 3], [1.2, 3.5, 7.3]];

export function GridSection() {
  // Cells within a row are keyed by index because their widths repeat, which is fine as the rows
  // never change. In the last sample the key comes from the name of the setting, "height" or
  // "heightAuto", so a further column needs a setting with another name.
  return (
    <GapView verticalSpacing={3}>
      <Sample name="Rows of twelve columns">
        {rows.map((columns) => (
          <LayoutRow key={columns.join()}>
            {columns.map((colWidth, index) => (
              <Cell key={index} colWidth={colWidth}>
                <TextBase copyID={asIs(`${colWidth}`)} textType="caption1" align="center" />
              </Cell>
            ))}
          </LayoutRow>
        ))}
      </Sample>
      <Sample name="Cells of unequal height, each in the middle">
        <CentredRow>
          <Cell colWidth={8}>
            <TextBase copyID="GLOBAL_AFTER_CRASH_DESCRIPTION" textType="caption1" align="center" />
          </Cell>
          <Cell colWidth={4}>
            <TextBase copyID={asIs('4')} textType="caption1" align="center" />
          </Cell>
        </CentredRow>
      </Sample>
      <Sample name="Columns: one spreads its children, one is as high as they are">
        <LayoutRow>
          {[{ height: 120 }, { heightAuto: true }].map((column) => (
            <Cell key={Object.keys(column).join()} colWidth={6}>
              <LayoutColumnComponent {...column}>
                {['1', '2'].map((name) => (
                  <TextBase key={name} copyID={asIs(name)} textType="caption1" align="center" />
                ))}
              </LayoutColumnComponent>
            </Cell>
          ))}
        </LayoutRow>
      </Sample>
    </GapView>
  );
}

/**
 * Has no padding of its own at the sides, so the label can use the width of the column. The card
 * style comes last and wins where both set the same property.
 */
const Cell = styled.View<GridCell>`
  padding: 8px 0;
  ${cardGround}
`;
