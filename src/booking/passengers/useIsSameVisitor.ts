import { useState } from 'react';
import { readState } from '@/core/store/access';

const visitorNow = (): number => readState().profileSlice.visitor;

/** For a form that hands over what was typed as it goes: after a logout nothing of it is handed to whoever comes next. */
export function useIsSameVisitor(): () => boolean {
  const [visitor] = useState(visitorNow);
  return () => visitorNow() === visitor;
}
