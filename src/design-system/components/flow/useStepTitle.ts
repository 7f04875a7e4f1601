import type { RefObject } from 'react';
import { useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { focusTitle } from '@/platform/screenFocus';

/** For the title of a step that takes another's place on the same screen: it gets the focus that went with the other. */
export function useStepTitle(step: string): RefObject<Text | null> {
  const title = useRef<Text>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step has a title of its own
  useEffect(() => {
    focusTitle(title.current);
  }, [step]);
  return title;
}
