import type { PropsWithChildren } from 'react';
import { LazyService } from '@/design-system/components/screens/LazyScreen';
import { useMemberSession } from '../session/memberSession';

const load = () => import('./MemberProfile');

/** Has the profile read at each login and start, as the member's trips need it; a guest never loads its code. */
export function MemberProfileProvider({ children }: PropsWithChildren) {
  const isLoggedIn = useMemberSession() !== null;
  return (
    <>
      {isLoggedIn && <LazyService load={load} />}
      {children}
    </>
  );
}
