/*
 * Passes a tab row's props through, with stretching off by default, and adds the dark-theme flag
 * from GlobalThemeContext.
 */
import { useContext } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import type { CopyOptions } from '@/core/copy/translate';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';

export interface TabItem {
  /**
   * Set by the caller: a press only reports its index, and the highlight moves once new items come
   * in.
   */
  isActive: boolean;
  tabName: CopyId;
  tabNameOptions?: CopyOptions;
}

export interface TabBarProps {
  tabsItems?: TabItem[];
  onPressTab: (index: number) => void;
  /** Shares the width of the screen among the tabs. */
  isExpandTabsToFullWidth?: boolean;
  testID?: string;
}

export function useTabsController({ isExpandTabsToFullWidth = false, onPressTab, tabsItems }: TabBarProps) {
  const { isDarkTheme } = useContext(GlobalThemeContext);
  return {
    handleOnPressTab: (index: number): void => onPressTab(index),
    isDarkTheme,
    isExpandTabsToFullWidth,
    tabsItems,
  };
}
