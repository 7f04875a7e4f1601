import { useAppSelector } from '@/core/store/hooks';

/** Whether nothing says that the phone is a member's: only then is anybody invited to become one. */
export const useIsGuest = (): boolean =>
  useAppSelector(
    ({ profileSlice: { isLogeedIn, isLoginUnread, lapsedMember } }) =>
      !isLogeedIn && !isLoginUnread && !lapsedMember,
  );
