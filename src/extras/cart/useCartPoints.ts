import { useEffect, useEffectEvent } from 'react';
import { addAmounts } from '@/core/money/addAmounts';
import { retrieveBalance, useBalance } from '@/member/balance/useBalance';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useCart } from './useCart';

/** The member's points as the current trip's cart leaves them. It asks for the balance and reports it to the cart. */
export function useCartPoints() {
  const { isLoggedIn } = useSessionToken();
  const { isError, isSuccess, pointsBalance } = useBalance();
  const { addUserPointsCart, cart } = useCart();
  const isKnown = isLoggedIn && isSuccess;

  useEffect(() => {
    // A failure shows as `isError`.
    if (isLoggedIn && !isSuccess) retrieveBalance().catch(() => undefined);
  }, [isLoggedIn, isSuccess]);

  const report = useEffectEvent(addUserPointsCart);
  const isToReport = isKnown && cart !== undefined && cart.userPoints !== pointsBalance;
  useEffect(() => {
    if (isToReport) report({ userPoints: pointsBalance });
  }, [isToReport, pointsBalance]);

  const pointsLeft = isKnown ? addAmounts([pointsBalance, -(cart?.totalPoints ?? 0)]) : undefined;
  return {
    isMember: isLoggedIn,
    isLoadingBalance: isLoggedIn && !isSuccess && !isError,
    /** Missing while nobody knows. */
    pointsLeft,
    /** A balance that nobody knows refuses nothing: the payment asks for it again. */
    lacksPoints: (needed: number): boolean => pointsLeft !== undefined && needed > 0 && pointsLeft < needed,
  };
}
