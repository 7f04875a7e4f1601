import type { PropsWithChildren, ReactNode } from 'react';

/** A view with the sheets that stand in it. */
export const SheetGround = ({ children, sheets }: PropsWithChildren<{ sheets: ReactNode }>) => (
  <>
    {children}
    {sheets}
  </>
);
