import { useBottomSheetModal } from '@gorhom/bottom-sheet';

/** Lets the content of a modal sheet close the sheet on top. */
export function useSheetModal(): { dismiss: () => void } {
  const { dismiss } = useBottomSheetModal();
  return { dismiss: () => dismiss() };
}
