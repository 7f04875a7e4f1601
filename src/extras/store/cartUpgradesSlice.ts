import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { addAmounts } from '@/core/money/addAmounts';
import { resetAtLogout } from '@/member/store/resetAtLogout';
import type { CardFields, CardRecord } from '@/payments/model/cardRecord';
import { toCardRecord } from '@/payments/model/cardRecord';

/** A paid upgrade of one segment. */
interface UpgradeOffer {
  segmentCode: string;
  base: number;
  total: number;
  totalTax: number;
}

/** The upgrades chosen for one trip with their sums. In memory only: it can hold a card. */
interface CartUpgradesState {
  upgradesSelected: UpgradeOffer[];
  base: number;
  total: number;
  totalTax: number;
  /** At most one card. */
  paymentDetails: CardRecord[];
}

const initialState: CartUpgradesState = {
  upgradesSelected: [],
  base: 0,
  total: 0,
  totalTax: 0,
  paymentDetails: [],
};

function select(state: CartUpgradesState, upgradesSelected: UpgradeOffer[]): void {
  state.upgradesSelected = upgradesSelected;
  for (const sum of ['base', 'total', 'totalTax'] as const) {
    state[sum] = addAmounts(upgradesSelected.map((offer) => offer[sum]));
  }
}

const slice = createSlice({
  name: 'cartUpgradesSlice',
  initialState,
  reducers: {
    addToCartUpgrade: (state, { payload: offer }: PayloadAction<UpgradeOffer>) => {
      const { upgradesSelected } = state;
      if (upgradesSelected.some(({ segmentCode }) => segmentCode === offer.segmentCode)) return;
      select(state, [...upgradesSelected, offer]);
    },
    deleteToCartUpgrade: (state, { payload: segmentCode }: PayloadAction<string>) =>
      select(
        state,
        state.upgradesSelected.filter((offer) => offer.segmentCode !== segmentCode),
      ),
    ressetCartUpgradesState: () => initialState,
    addPaymentDetailUpgrade: (state, { payload }: PayloadAction<CardFields>) => {
      state.paymentDetails = [toCardRecord(payload)];
    },
  },
});

export const { addToCartUpgrade, deleteToCartUpgrade, ressetCartUpgradesState, addPaymentDetailUpgrade } =
  slice.actions;

export const cartUpgradesSlice = resetAtLogout(slice.reducer);
