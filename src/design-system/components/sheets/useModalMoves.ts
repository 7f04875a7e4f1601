import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { SheetModalControls } from './sheet';

/** Longer than a sheet takes to leave, in milliseconds. */
const LEAVING = 600;

/**
 * Opens and closes a modal sheet of the phones' component. That one never opens again if it was told to go while it was
 * not there, doesn't listen before it moves, forgets a call that comes while it leaves, and stays if a finger catches it
 * on its way out.
 */
export function useModalMoves(ref?: Ref<SheetModalControls>) {
  const sheet = useRef<BottomSheetModal<object>>(null);
  const place = useRef<'away' | 'coming' | 'there' | 'leaving'>('away');
  const wanted = useRef<{ data?: object }>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const leave = (): void => {
    place.current = 'leaving';
    clearTimeout(timer.current);
    timer.current = setTimeout(leave, LEAVING);
    sheet.current?.dismiss();
  };
  const present = (data?: object): void => {
    wanted.current = { data };
    if (place.current === 'leaving') return;
    if (place.current === 'away') place.current = 'coming';
    sheet.current?.present(data);
  };
  const dismiss = (): void => {
    wanted.current = undefined;
    if (place.current === 'there') leave();
  };
  useImperativeHandle(ref, () => ({ present, dismiss }));
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    sheet,
    /** It begins to move, or has opened. */
    noteMove: (isOpen: boolean): void => {
      if (place.current === 'coming') place.current = 'there';
      if (!wanted.current && (isOpen || place.current !== 'leaving')) leave();
    },
    /** It has gone, whatever closed it; this may be told twice. */
    noteLeave: (): void => {
      clearTimeout(timer.current);
      if (place.current === 'coming') return;
      const next = place.current === 'leaving' ? wanted.current : undefined;
      wanted.current = next;
      place.current = next ? 'coming' : 'away';
      if (next) requestAnimationFrame(() => sheet.current?.present(next.data));
    },
  };
}
