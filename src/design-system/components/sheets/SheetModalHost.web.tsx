import type { PropsWithChildren, ReactNode } from 'react';
import { createContext, Fragment, useCallback, useState } from 'react';
import styled from 'styled-components/native';

type DrawSheet = (id: string, sheet: ReactNode) => void;

export const SheetHostContext = createContext<DrawSheet | null>(null);

/**
 * Draws the modal sheets of everything in it, above its content. Sheets see the contexts around the host, not those
 * around the screen that opens them.
 */
export function SheetModalHost({ children }: PropsWithChildren) {
  const [sheets, setSheets] = useState<ReadonlyMap<string, ReactNode>>(new Map());

  // Stable, because sheets draw themselves again whenever it changes.
  const drawSheet: DrawSheet = useCallback(
    (id, sheet) =>
      setSheets((present) => {
        const next = new Map(present);
        if (sheet) next.set(id, sheet);
        else next.delete(id);
        return next;
      }),
    [],
  );

  return (
    <SheetHostContext value={drawSheet}>
      <Ground>
        {children}
        {[...sheets].map(([id, sheet]) => (
          <Fragment key={id}>{sheet}</Fragment>
        ))}
      </Ground>
    </SheetHostContext>
  );
}

const Ground = styled.View`
  flex: 1;
`;
