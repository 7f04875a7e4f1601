import { BottomSheetScrollView } from '@gorhom/bottom-sheet';

/** The scroll view for the content of a sheet with a height of its own. */
export const SheetScrollView = BottomSheetScrollView;
