import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { AccessibilityInfo, View } from 'react-native';
import { textsIn } from './textsIn';

/** Of what only changes: the next step of a flow shows the same total, which is no news there. */
let lastChange = '';

/** iPhones have no live regions: they are told the view's label, or what stands in it, whenever that has changed. */
export function News({ 'aria-busy': isBusy, role, ...view }: ViewProps) {
  const ref = useRef<View>(null);
  // A picture that changes is none before.
  const comesAsNews = role !== undefined && role !== 'img';
  const told = useRef(comesAsNews || isBusy ? '' : undefined);
  const screen = use(NavigationContext);

  useEffect(() => {
    if (!ref.current || isBusy) return;
    const words = view['aria-label'] ?? textsIn(ref.current).join('. ');
    const before = told.current === '' && !comesAsNews ? lastChange : told.current;
    const isNew = before !== undefined && before !== words;
    told.current = words;
    if (!comesAsNews) lastChange = words;
    // Behind another screen nobody reads it.
    if (!isNew || !words || screen?.isFocused() === false) return;
    AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  });

  return <View ref={ref} {...view} />;
}
