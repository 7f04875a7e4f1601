import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useImperativeHandle, useRef } from 'react';
import type { SheetModalControls } from './sheet';

/**
 * Opens and closes a modal sheet of the phones' component, which never opens one again that was told to go while it was
 * not there, or still on its way in, and forgets one that is called back while it leaves.
 */
export function useModalMoves(ref?: Ref<SheetModalControls>) {
  const sheet = useRef<BottomSheetModal<object>>(null);
  const place = useRef<'away' | 'coming' | 'there' | 'leaving'>('away');
  const wanted = useRef<{ data?: object }>(undefined);

  const present = (data?: object): void => {
    wanted.current = { data };
    if (place.current === 'leaving') return;
    if (place.current === 'away') place.current = 'coming';
    sheet.current?.present(data);
  };
  const dismiss = (): void => {
    wanted.current = undefined;
    if (place.current !== 'there') return;
    place.current = 'leaving';
    sheet.current?.dismiss();
  };
  useImperativeHandle(ref, () => ({ present, dismiss }));

  return {
    sheet,
    /** It moves or has moved, so from now on it can be told to go. */
    noteArrival: (): void => {
      if (place.current !== 'coming') return;
      place.current = 'there';
      if (!wanted.current) dismiss();
    },
    /** It has gone, whatever closed it; this may be told twice. */
    noteLeave: (): void => {
      if (place.current === 'coming') return;
      const next = place.current === 'leaving' ? wanted.current : undefined;
      wanted.current = next;
      place.current = next ? 'coming' : 'away';
      if (next) requestAnimationFrame(() => sheet.current?.present(next.data));
    },
  };
}
