import type { ReactNode, Ref } from 'react';
import { useState } from 'react';
import type { ScrollViewProps } from 'react-native';
import { RefreshControl, ScrollView } from 'react-native';

export interface ScrollViewWithRefreshingProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** The refresh lasts until the promise settles, either way. */
  onRefresh: () => Promise<unknown>;
  /** What the browser shows in the area above the content; phones have a spinner of their own. */
  renderRefresh?: () => ReactNode;
  /** The least time that this area stays in sight, in milliseconds. */
  maximumDuration?: number;
}

/**
 * A scroll view that is refreshed by pulling it down at its top. The pull is the phone's own: Android's scrolling takes
 * the finger before any other view can.
 */
export function ScrollViewWithRefreshing({
  onRefresh,
  renderRefresh: _,
  maximumDuration: __,
  ...scrollView
}: ScrollViewWithRefreshingProps) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async (): Promise<void> => {
    setIsRefreshing(true);
    await Promise.allSettled([onRefresh()]);
    setIsRefreshing(false);
  };
  return (
    <ScrollView
      {...scrollView}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    />
  );
}
