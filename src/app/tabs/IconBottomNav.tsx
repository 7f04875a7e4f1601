/*
 * Draws the content of one tab button: the icon handed in, the title below it, and an indicator at
 * the top edge while the tab is open. It keeps no state, so the look follows from `focused` alone.
 * Its container is as high as the tab bar and draws the line above it.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { TAB_BAR_HEIGHT } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';

interface IconBottomNavProps {
  /**
   * Arrives already drawn for its state; `focused` here changes only the indicator and the title's
   * colour.
   */
  icon: ReactNode;
  /**
   * The key of a text, not the text itself; `TextBase` looks it up.
   */
  title: CopyId;
  focused?: boolean;
}

/** What one tab shows: its icon over its title, with a mark on the one that is open. */
export function IconBottomNav({ icon, title, focused = false }: IconBottomNavProps) {
  // The indicator is positioned absolutely, so it takes no part in the column and its gaps: icon
  // and title stay where they are when a tab gains or loses focus.
  return (
    <IconBottomNavContainer {...replayProps({ fsClass: fsClassValues.fsUnmask })}>
      {focused && (
        <ActiveIndicatorContainer>
          <CustomIcon name="SystemActiveIndicator" />
        </ActiveIndicatorContainer>
      )}
      <Picture>{icon}</Picture>
      <TextBase
        copyID={title}
        textType="caption1"
        maxFontScaling={1}
        fontColor={focused ? 'TextPrimary' : 'TextSeconday'}
        numberOfLines={1}
      />
    </IconBottomNavContainer>
  );
}

/**
 * The height is fixed and includes the border: 1 for the border, 12 of padding, 24 for the picture
 * and 4 of gap use 41, and the title has to fit in the rest.
 */
const IconBottomNavContainer = styled.View`
  width: 100%;
  height: ${TAB_BAR_HEIGHT}px;
  gap: 4px;
  align-items: center;
  padding-top: 12px;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.SEPARATOR_COLORS.NON_OPAQUE};
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

/** Lies over the border above the tab. */
const ActiveIndicatorContainer = styled.View`
  position: absolute;
  top: -1px;
`;

/**
 * A fixed height keeps the titles of neighbouring tabs on one line, even if their icons differ in
 * height.
 */
const Picture = styled.View`
  height: 24px;
  justify-content: center;
`;
