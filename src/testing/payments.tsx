import { charges } from '@backend/payments/charge';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useEffect } from 'react';
import { store } from '@/app/store/store';
import type { Booked } from '@/booking/pay/bookingPurchase';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { Receipt } from '@/extras/pay/receipt';
import { handleAddPaymentMethod } from '@/payments/checkout/paymentHandler';
import { useIsPaying } from '@/payments/checkout/paymentState';
import type { CardRecord } from '@/payments/model/cardRecord';
import { fromAddedCard } from '@/payments/model/converters';
import { vendorLog } from '@/platform/vendorLog';
import { backend } from './backend';
import { isBackTaken } from './device';
import { settle } from './lifecycle';

export const TYPED_NUMBER = '5200000000052222';

/** The receipt of a purchase of nothing. */
export const A_RECEIPT: Receipt = {
  order: { reservationCode: 'BAGS15', currencyCode: 'MXN', items: [], cardCode: '', lastDigits: '' },
  paymentResponse: { passengers: [] },
  updateProductsResponse: { passengers: [] },
};

/** What a booking ends with, as if one of the fixed trips had just been bought. */
export const A_BOOKING: Booked = {
  answer: { reservationCode: 'RTOK01' } as Booked['answer'],
  paymentRequired: true,
  amount: 5000,
  lastDigits: '4444',
  lastName: 'GARCIA',
  email: 'ana@example.com',
  arrivalIATA: 'CUN',
};

let isHasty = false;

/** Draws its children once the storefront's switches are there, as they are long before anybody pays. */
export function WithStorefront({ children }: PropsWithChildren) {
  const isPaying = useIsPaying();
  // biome-ignore lint/correctness/useExhaustiveDependencies: when a payment begins, and in the moment when it ends
  useEffect(() => {
    if (isHasty) queueMicrotask(isBackTaken);
  }, [isPaying]);
  return useStorefront(true).isSuccess ? children : null;
}

/** A Mastercard as the card form hands it over. */
export const typedCard = (cardSecurityCode: string): CardRecord =>
  fromAddedCard({
    billingAddress: {
      addressOne: 'Reforma 1',
      city: 'CDMX',
      country: 'MX',
      zipCode: '06600',
      maskedEmail: 'a@b.mx',
    },
    cardCode: 'MC',
    cardHolderName: 'JOSÉ PEÑA',
    cardNumber: TYPED_NUMBER,
    cardSecurityCode,
    expiryDate: '12-2039',
    phone: { country: '52', number: '5512345678' },
  });

/** Hands a typed card to the review screen. */
export const typeCard = (cardSecurityCode: string): void =>
  act(() => handleAddPaymentMethod(typedCard(cardSecurityCode)));

/** Two presses, the second before anything is drawn anew. */
export async function pressTwice(testID: string): Promise<void> {
  const button = await screen.findByTestId(testID);
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
}

export const chargedAmounts = (): number[] => backend.world.of(charges).map(({ amount }) => amount);

/** For the tests of a file: the driver's looks at the reservation follow each other at once. */
export function withoutPausesBetweenLooks(): void {
  const { setTimeout: usual } = globalThis;
  beforeEach(() => {
    globalThis.setTimeout = new Proxy(usual, {
      apply: (target, self, [run, delay]) => Reflect.apply(target, self, [run, delay === 2000 ? 0 : delay]),
    });
  });
  afterEach(() => {
    globalThis.setTimeout = usual;
  });
}

/** What each security code plays, and how often the card is charged. */
const CASES = [
  ['123', 'paid', 1],
  ['222', 'screenedOut', 0],
  ['333', 'declined', 0],
  ['444', 'paidUnanswered', 1],
  ['500', 'paidUnanswered', 1],
  ['555', 'partial', 1],
  ['666', 'notAuthorised', 0],
  ['777', 'rollbackFailed', 1],
  ['888', 'paidUnanswered', 1],
  ['999', 'unpaidUnanswered', 0],
] as const;

interface PaymentRoad {
  /** Opens the review screen, and gives the total that it shows. */
  open: () => Promise<number>;
  /** What the screen says at each ending. */
  told: Record<(typeof CASES)[number][1], string | RegExp>;
  /** Where a partial delivery costs less than the total. */
  partialAmount?: number;
  /** Gives the card and presses Pay twice; by default a typed card, in the frame of `payments/checkout`. */
  payWith?: (code: string) => Promise<void>;
}

async function payTyped(code: string): Promise<void> {
  typeCard(code);
  await pressTwice('payButton');
}

/**
 * One press, one charge, the amount shown: the one table that every kind of purchase runs. Where Pay is still there
 * afterwards it is pressed again, which must charge exactly when the first press did not.
 */
export function underEachSecurityCode(
  title: string,
  { open, partialAmount, payWith = payTyped, told }: PaymentRoad,
) {
  test(`${title}: whoever goes back all the time sees what was paid`, async () => {
    const total = await open();
    isHasty = true;
    try {
      await payWith('123');
      while (!screen.queryByText(told.paid)) {
        await settle();
        await act(async () => void isBackTaken());
      }
    } finally {
      isHasty = false;
    }
    await settle();
    screen.getByText(told.paid);
    expect(chargedAmounts()).toEqual([total]);
  });

  test.each(CASES)(`${title}: code %s, %s`, async (code, ending, count) => {
    const total = await open();
    await payWith(code);
    await screen.findAllByText(told[ending]);
    const amount = (ending === 'partial' && partialAmount) || total;
    expect(chargedAmounts()).toEqual(count ? [amount] : []);

    await settle();
    const caches = queryClient
      .getQueryCache()
      .getAll()
      .map(({ queryKey, state }) => [queryKey, state.data]);
    const button = screen.queryByTestId('payButton');
    const isOff = button?.props.accessibilityState?.disabled === true;
    const canTryAgain = button !== null && !isOff;
    const onDevice = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
    const left = JSON.stringify([onDevice, caches, vendorLog.all(), backend.calls()]);
    const state = JSON.stringify(store.getState());
    // Only the memory may hold the card, without its code, for another try.
    expect(left + (canTryAgain ? '' : state)).not.toMatch(TYPED_NUMBER);
    expect(left + state).not.toMatch(new RegExp(`"(cardSecurityCode|cvc)\\\\*":\\\\*"${code}`));

    if (!button) return;
    if (count) expect(isOff).toBe(true);
    // Another card may do.
    if (ending === 'screenedOut' || ending === 'notAuthorised') expect(isOff).toBe(false);
    if (isOff) return;
    await payWith('123');
    await screen.findAllByText(told.paid);
    expect(chargedAmounts()).toEqual([total]);
  });
}
