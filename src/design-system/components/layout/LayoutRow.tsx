import type { PropsWithChildren } from 'react';
import type { FlexStyle } from 'react-native';
import { getFSClass, replayProps } from '@/design-system/components/testing/sessionReplay';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import type { ColorToken } from '@/design-system/theme/themes';
import { GridView } from './GridView';
import { GridRowStyled } from './gridRow.styles';
import { useGridCells } from './useGridCells';

export interface LayoutRowProps {
  alignItems?: FlexStyle['alignItems'];
  justifyContent?: FlexStyle['justifyContent'];
  backgroundColor?: ColorToken<'Background'>;
  /** Narrows the cells by so many units of 8 on each side; give `verticalSpacing` the same, or the last one wraps. */
  horizontalSpacing?: number;
  /** Pads all four sides by so many units of 8. */
  verticalSpacing?: number;
  noWrap?: boolean;
  testID?: string;
  idTest?: string;
  idFs?: string;
  isMasked?: boolean;
}

/** A row of the twelve-column grid; each child stands in a cell of its `colWidth`. */
export function LayoutRow({
  children,
  alignItems,
  justifyContent,
  backgroundColor,
  horizontalSpacing,
  verticalSpacing,
  noWrap = false,
  testID,
  idTest,
  idFs,
  isMasked = false,
}: PropsWithChildren<LayoutRowProps>) {
  const cells = useGridCells(children, horizontalSpacing);
  return (
    <GridRowStyled
      $alignItems={alignItems}
      $justifyContent={justifyContent}
      $backgroundColor={backgroundColor}
      $verticalSpacing={verticalSpacing}
      $noWrap={noWrap}
      testID={testID ?? idTest}
      accessibilityLabel={getTextLabel(testID)}
      {...replayProps({ fsClass: getFSClass(isMasked), element: idFs ?? idTest })}
    >
      {cells.map(({ width, content }, index) => (
        <GridView
          key={index}
          elemSize={width}
          justifyContent={cells.length === 1 ? justifyContent : undefined}
        >
          {content}
        </GridView>
      ))}
    </GridRowStyled>
  );
}
