import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '@/core/store/setter';
import { resetWithLogin } from '@/member/store/resetAtLogout';

/** The member's saved cards as the profile service lists them: no full number, no security code. */
interface SavedPaymentMethods {
  accountNumber: string;
  creditCard: Record<string, unknown>[];
  giftCard: Record<string, unknown>[];
}

interface PaymentMethodsState {
  paymentMethods: SavedPaymentMethods;
}

const initialState: PaymentMethodsState = {
  paymentMethods: { accountNumber: '', creditCard: [], giftCard: [] },
};

const slice = createSlice({
  name: 'paymentMethodsSlice',
  initialState,
  reducers: {
    setPaymentMethods: setterOf<PaymentMethodsState>()('paymentMethods'),
    clearPaymentMethods: () => initialState,
  },
});

export const {
  setPaymentMethods,
  // Kept, though nothing uses it yet.
  clearPaymentMethods,
} = slice.actions;
export const paymentMethodsSlice = resetWithLogin(slice.reducer);
