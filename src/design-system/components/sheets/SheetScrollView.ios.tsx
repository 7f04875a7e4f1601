import {
  BottomSheetScrollView,
  useBottomSheetInternal,
  useScrollEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';

type ScrollProps = ComponentProps<typeof BottomSheetScrollView>;

/**
 * While a sheet is dragged, its component holds the content in place by answering each scroll with a scroll back. An
 * iPhone tells that one as a scroll too, at times a fraction beside the place that was asked for, and the answers then
 * never end. Here it is put back once, when the finger leaves; till then it stays by not bouncing.
 */
const useQuietScroll: ScrollProps['scrollEventsHandlersHook'] = (scrollable, contentOffsetY) => {
  const { handleOnBeginDrag, handleOnEndDrag } = useScrollEventsHandlersDefault(scrollable, contentOffsetY);
  const { animatedScrollableState } = useBottomSheetInternal();
  return {
    handleOnBeginDrag,
    handleOnEndDrag,
    handleOnMomentumEnd: ({ contentOffset: { y } }) => {
      'worklet';
      contentOffsetY.set(y);
      animatedScrollableState.set((state) => ({ ...state, contentOffsetY: y }));
    },
  };
};

const QUIET = { bounces: false, scrollEventsHandlersHook: useQuietScroll };

/** The scroll view for the content of a sheet with a height of its own. */
export const SheetScrollView = (props: ScrollProps) => <BottomSheetScrollView {...props} {...QUIET} />;
