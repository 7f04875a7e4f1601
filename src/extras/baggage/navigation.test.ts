/*
 * Calls the four ways out of the baggage screens on a fake navigator and counts the moves made.
 */
import type { Navigation } from '@/core/navigation/navigation';
import {
  navigateManageBaggageCarToReviewAndPay,
  navigateManageBaggageToReviewAndPay,
  navigateRedeemBaggageToReravoZoz,
  navigateToReravoZoz,
} from './navigation';

/** The trip lies below its extras. */
const OPEN = { routes: [{ name: 'TRAVEL_HUB_STACK' }] };

// Without a parent only the root navigation moves: 1. With a parent that can go back all four do:
// 4. When it can't, the step back drops out: 3.
test.each([
  ['outside the extras', undefined, 1],
  ['inside them', true, 4],
  ['with nothing behind them', false, 3],
])('%s, only the ways that exist are taken', (_place, canGoBack, moves) => {
  const move = jest.fn();
  const navigator = {
    navigate: move,
    popTo: move,
    goBack: move,
    canGoBack: () => canGoBack,
    getState: () => OPEN,
  };
  const getParent = () => (canGoBack === undefined ? undefined : navigator);
  const navigation = { ...navigator, getParent } as unknown as Navigation;
  navigateManageBaggageToReviewAndPay(navigation);
  navigateManageBaggageCarToReviewAndPay(navigation);
  navigateRedeemBaggageToReravoZoz(navigation);
  navigateToReravoZoz(navigation);
  expect(move).toHaveBeenCalledTimes(moves);
});
