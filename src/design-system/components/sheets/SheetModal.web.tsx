/*
 * Renders nothing in place: `present` stores the data, which makes a `BottomSheet` element, and
 * layout effects hand that to the host under this sheet's id. Closing goes through the inner ref,
 * and the element goes away once `onChange` reports a negative index.
 */
import { useContext, useEffect, useId, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { BottomSheet } from './BottomSheet';
import { openSheets } from './openSheets';
import { SheetHostContext } from './SheetModalHost.web';
import type { SheetControls, SheetModalProps } from './sheet';

/** A sheet that its ref presents above everything; it is drawn at the nearest `SheetModalHost`. */
export function SheetModal({ ref, stackBehavior, children, onChange, ...look }: SheetModalProps) {
  const drawSheet = useContext(SheetHostContext);
  if (!drawSheet) throw new Error('A modal sheet has to be inside a SheetModalHost');

  const id = useId();
  const sheet = useRef<SheetControls>(null);
  const [presented, setPresented] = useState<{ data?: object }>();
  // The wrapper object tells `present()` without data, stored as `{ data: undefined }`, from not
  // presented.
  const isPresented = presented !== undefined;

  useImperativeHandle(ref, () => {
    const present = (data?: object) => {
      if (stackBehavior === 'replace') for (const closeOther of openSheets) closeOther();
      setPresented({ data });
      // It may be on its way out.
      sheet.current?.expand();
    };
    return { present, dismiss: () => sheet.current?.close() };
  });

  useEffect(() => {
    if (!isPresented) return;
    const close = () => sheet.current?.close();
    openSheets.push(close);
    return () => {
      openSheets.splice(openSheets.indexOf(close), 1);
    };
  }, [isPresented]);

  const element = presented && (
    <BottomSheet
      {...look}
      ref={sheet}
      onChange={(index) => {
        onChange?.(index);
        if (index < 0) setPresented(undefined);
      }}
    >
      {children(presented.data)}
    </BottomSheet>
  );
  useLayoutEffect(() => drawSheet(id, element), [drawSheet, id, element]);
  // Apart from the effect above, so that a redraw replaces the entry in its place; a cleanup there
  // would delete it each time and put it back last, above other sheets.
  useLayoutEffect(() => () => drawSheet(id, undefined), [drawSheet, id]);

  return null;
}
