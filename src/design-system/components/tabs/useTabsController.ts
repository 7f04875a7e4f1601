import type { TextStyle } from 'react-native';
import type { Copy } from '@/core/copy/translate';

interface TabsItem {
  tabName: Copy;
  isActive?: boolean;
}

export interface TabsProps {
  tabsItems?: TabsItem[];
  /** The caller marks the pressed tab as active. */
  onPressTab: (index: number) => void;
  /** A line below the whole tab, or a short one below the title. */
  expandedLine?: boolean;
  borderBottomLineColor?: string;
  /** In points. */
  fontSizeTitle?: number;
  /** Of the active title; the others are normal. */
  fontWeightTitle?: TextStyle['fontWeight'] | '';
  withTopPadding?: boolean;
  testID?: string;
}

/** The tabs with their defaults. */
export const useTabsController = ({
  tabsItems = [],
  onPressTab,
  expandedLine = true,
  borderBottomLineColor,
  fontSizeTitle = 14,
  fontWeightTitle = '600',
  withTopPadding = true,
  testID = '',
}: TabsProps) => ({
  tabsItems,
  onPressTab,
  expandedLine,
  borderBottomLineColor,
  fontSizeTitle,
  fontWeightTitle: fontWeightTitle || 'normal',
  withTopPadding,
  testID,
});
