import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import type { SheetModalControls } from './sheet';
import { useToldOfClosing } from './useToldOfClosing';

/** Longer than a sheet takes to leave, in milliseconds. */
const LEAVING = 600;

/**
 * Opens and closes a modal sheet of the phones' component. That one never opens again if it was told to go while it was
 * not there, doesn't listen before it moves, forgets a call that comes while it leaves, and stays if a finger catches it
 * on its way out.
 */
export function useModalMoves(ref: Ref<SheetModalControls> | undefined, onChange: (index: number) => void) {
  const sheet = useRef<BottomSheetModal<object>>(null);
  const place = useRef<'away' | 'coming' | 'there' | 'leaving'>('away');
  const wanted = useRef<{ data?: object }>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { expectClosing, tell } = useToldOfClosing(onChange);

  const leave = (): void => {
    place.current = 'leaving';
    clearTimeout(timer.current);
    timer.current = setTimeout(leave, LEAVING);
    sheet.current?.dismiss();
  };
  const present = (data?: object): void => {
    wanted.current = { data };
    expectClosing();
    // It may be open for a field of the screen, and would cover the sheet.
    Keyboard.dismiss();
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
  // One that has not moved yet would outlive its screen. Told a second time it goes without moving.
  useLayoutEffect(
    () => () => {
      if (place.current !== 'coming') return;
      sheet.current?.dismiss();
      sheet.current?.dismiss();
    },
    [],
  );

  const isCalledBack = (): boolean => place.current === 'leaving' && wanted.current !== undefined;
  const noteMove = (isOpen: boolean): void => {
    if (place.current === 'coming') place.current = 'there';
    if (!wanted.current && (isOpen || place.current !== 'leaving')) leave();
  };
  return {
    ref: sheet,
    /** It is open from its first move on: back must close it, and not the screen behind. */
    onAnimate: (_from: number, to: number): void => {
      noteMove(false);
      if (to >= 0 && place.current === 'there') tell(to);
    },
    onChange: (index: number): void => {
      if (index >= 0) noteMove(true);
      if (index >= 0 || !isCalledBack()) tell(index);
    },
    /** It has gone, whatever closed it; this may come twice. */
    onDismiss: (): void => {
      clearTimeout(timer.current);
      if (place.current === 'coming') return;
      const next = isCalledBack() ? wanted.current : undefined;
      wanted.current = next;
      place.current = next ? 'coming' : 'away';
      if (next) requestAnimationFrame(() => sheet.current?.present(next.data));
      else tell(-1);
    },
  };
}
