import type { PropsWithChildren } from 'react';
import type { FlexStyle } from 'react-native';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { useFrame } from '@/platform/frame';
import { LayoutColumnAlignment, LayoutColumnStyled } from './LayoutColumn.styles';

/** What header, tabs and paddings take from the height of a screen. */
const AROUND_CONTENT = 180;

interface LayoutColumnProps {
  /** In points; the height that a screen has for its content unless given. */
  height?: number;
  heightAuto?: boolean;
  alignColumns?: FlexStyle['justifyContent'];
  testID?: string;
}

/** A column that fills the screen and spreads its children over the height. */
export function LayoutColumnComponent({
  children,
  height,
  heightAuto = false,
  alignColumns,
  testID = '',
}: PropsWithChildren<LayoutColumnProps>) {
  const roomOfScreen = useFrame().height - AROUND_CONTENT;
  return (
    <LayoutColumnStyled
      height={heightAuto ? undefined : height}
      minHeight={heightAuto ? undefined : roomOfScreen}
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
    >
      <LayoutColumnAlignment alignColumns={alignColumns}>{children}</LayoutColumnAlignment>
    </LayoutColumnStyled>
  );
}
