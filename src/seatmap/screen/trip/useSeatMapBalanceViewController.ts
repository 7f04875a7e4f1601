/*
 * Fetches the points balance whenever the account number changes to that of a member, and passes
 * it on once both a cart and a positive balance exist.
 */
import { useEffect, useEffectEvent } from 'react';
import { useCart } from '@/extras/cart/useCart';
import { useBalance } from '@/member/balance/useBalance';
import { useAccountNumber } from '@/member/profile/asMember';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';

/** Asks for the points of the member who is logged in, and tells the cart. */
export function useSeatMapBalanceViewController() {
  const accountNumber = useAccountNumber();
  const { reravoZozEvents } = useFlightDetail();
  const { addUserPointsCart, cart } = useCart();
  const { isSuccess, pointsBalance, retrieveBalance } = useBalance();
  // The effect that reports depends on this flag and not on the cart, so changes to the contents
  // do not report the points again.
  const hasCart = cart !== undefined;

  const ask = useEffectEvent(() =>
    retrieveBalance().catch((error) => reravoZozEvents.logErrorApi('SEAT_MAP', error)),
  );
  useEffect(() => {
    if (accountNumber) ask();
  }, [accountNumber]);

  const report = useEffectEvent(addUserPointsCart);
  useEffect(() => {
    if (hasCart && pointsBalance > 0) report({ userPoints: pointsBalance });
  }, [hasCart, pointsBalance]);

  // Undefined points mean an unknown balance, which callers must not read as zero.
  return { isMember: accountNumber !== '', userPoints: isSuccess ? pointsBalance : undefined };
}
