import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { useIsNarrow } from '@/design-system/components/layout/useBreakpoint';
import { chipFill, chipInk } from '@/design-system/components/selection/chosen';
import { TextBase } from '@/design-system/components/text/TextBase';

interface ChipProps {
  label: Copy;
  icon?: ReactNode;
  isActive: boolean;
  onPress: () => void;
  testID?: string;
}

/** The most that its letters grow; three chips leave less room on a narrow phone. */
export const CHIP_SCALE = 1.3;
const NARROW_SCALE = 1.1;

/** So many letters may take two lines. */
const LONG = 10;

/** One tab of a row of `Chips`. */
export function Chip({ icon, isActive, label, onPress, testID }: ChipProps) {
  const name = useTranslate()(label);
  const isWhole = name.length < LONG || !name.includes(' ');
  return (
    <Pill
      role="tab"
      aria-selected={isActive}
      testID={testID}
      onPress={onPress}
      $isActive={isActive}
      $isWhole={isWhole}
    >
      {icon}
      <Label
        copyID={label}
        textType="footnote"
        align="center"
        maxFontScaling={useIsNarrow() ? NARROW_SCALE : CHIP_SCALE}
        $isActive={isActive}
      />
    </Pill>
  );
}

export const Chips = styled.View`
  flex-direction: row;
  gap: 8px;
`;

// On phones a single word would break within itself, and a short name in two, before a long neighbour gives way.
const Pill = styled(Touchable)<{ $isActive: boolean; $isWhole: boolean }>`
  flex-grow: 1;
  flex-shrink: ${({ $isWhole }) => ($isWhole ? 0 : 1)};
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 4px;
  padding: 0 6px;
  border-radius: 22px;
  background-color: ${({ theme, $isActive }) => chipFill(theme, $isActive)};
`;

const Label = styled(TextBase)<{ $isActive: boolean }>`
  flex-shrink: 1;
  color: ${({ theme, $isActive }) => chipInk(theme, $isActive)};
`;
