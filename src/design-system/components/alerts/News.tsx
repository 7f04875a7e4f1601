import type { ViewProps } from 'react-native';
import { View } from 'react-native';

/**
 * What comes or changes by itself, told to those who don't see it. It is written as for a browser: what has the role
 * "alert" or "status" is news as soon as it stands there, what only has `aria-live` when it changes, and what has
 * `aria-busy` not yet.
 */
export function News({ 'aria-busy': isBusy, 'aria-live': live, role, ...view }: ViewProps) {
  const usual = role === 'alert' ? 'assertive' : 'polite';
  // By a role or a state of its own Android would read the whole, and then each of its texts.
  return <View aria-live={isBusy ? 'off' : (live ?? usual)} {...view} />;
}
