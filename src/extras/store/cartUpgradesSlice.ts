import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { addAmounts } from '@/core/money/addAmounts';
import { resetAtLogout } from '@/member/store/resetAtLogout';
import type { CardFields, CardRecord } from '@/payments/model/cardRecord';
import { toCardRecord } from '@/payments/model/cardRecord';

/** A paid upgrade of one flight; the amounts are for the whole party. */
export interface CartUpgrade {
  segmentCode: string;
  base: number;
  total: number;
  totalTax: number;
  /** Infants not counted. */
  numberPassenger: number;
}

/** The upgrades chosen for one trip with their sums. In memory only: it can hold a card. */
export interface CartUpgradesState {
  /** Empty until something was on offer for a trip. */
  reservationCode: string;
  currencyCode: string;
  upgradesSelected: CartUpgrade[];
  base: number;
  total: number;
  totalTax: number;
  /** At most one card. */
  paymentDetails: CardRecord[];
}

const initialState: CartUpgradesState = {
  reservationCode: '',
  currencyCode: '',
  upgradesSelected: [],
  base: 0,
  total: 0,
  totalTax: 0,
  paymentDetails: [],
};

function select(state: CartUpgradesState, upgradesSelected: CartUpgrade[]): void {
  state.upgradesSelected = upgradesSelected;
  for (const sum of ['base', 'total', 'totalTax'] as const) {
    state[sum] = addAmounts(upgradesSelected.map((upgrade) => upgrade[sum]));
  }
}

interface Offered {
  reservationCode: string;
  currencyCode: string;
  upgrades: CartUpgrade[];
}

const slice = createSlice({
  name: 'cartUpgradesSlice',
  initialState,
  reducers: {
    /** Starts with all that is on offer for a trip. From then on an answer brings new prices and chooses nothing. */
    offerUpgrades: (state, { payload }: PayloadAction<Offered>) => {
      const { currencyCode, reservationCode, upgrades } = payload;
      if (state.reservationCode !== reservationCode) {
        if (upgrades.length === 0) return;
        Object.assign(state, initialState, { reservationCode, currencyCode });
        select(state, upgrades);
        return;
      }
      const chosen = state.upgradesSelected.flatMap(
        ({ segmentCode }) => upgrades.find((upgrade) => upgrade.segmentCode === segmentCode) ?? [],
      );
      if (JSON.stringify(chosen) !== JSON.stringify(state.upgradesSelected)) select(state, chosen);
    },
    addToCartUpgrade: (state, { payload: upgrade }: PayloadAction<CartUpgrade>) => {
      const { upgradesSelected } = state;
      if (upgradesSelected.some(({ segmentCode }) => segmentCode === upgrade.segmentCode)) return;
      select(state, [...upgradesSelected, upgrade]);
    },
    deleteToCartUpgrade: (state, { payload: segmentCode }: PayloadAction<string>) =>
      select(
        state,
        state.upgradesSelected.filter((upgrade) => upgrade.segmentCode !== segmentCode),
      ),
    ressetCartUpgradesState: () => initialState,
    /** Without a card it takes the old one away. */
    addPaymentDetailUpgrade: (state, { payload }: PayloadAction<CardFields | undefined>) => {
      state.paymentDetails = payload ? [toCardRecord(payload)] : [];
    },
  },
});

export const {
  addToCartUpgrade,
  deleteToCartUpgrade,
  offerUpgrades,
  ressetCartUpgradesState,
  addPaymentDetailUpgrade,
} = slice.actions;

export const cartUpgradesSlice = resetAtLogout(slice.reducer);
