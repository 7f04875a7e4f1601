import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { resetAtLogout } from '@/member/store/resetAtLogout';
import type { CardRecord } from '../model/cardRecord';

/**
 * The cards that were typed, by the id of the purchase that they are for: without their security codes, and in memory
 * only. `useChosenCard` keeps them, some without their number once their screen is left, and the payment forgets the
 * card of what it has paid.
 */
type TypedCards = Record<string, CardRecord>;

const slice = createSlice({
  name: 'typedCards',
  initialState: {} as TypedCards,
  reducers: {
    cardTyped: (state, { payload: { card, id } }: PayloadAction<{ id: string; card: CardRecord }>) => {
      state[id] = { ...card, cardSecurityCode: '' };
    },
    typedCardForgotten: (state, { payload: id }: PayloadAction<string>) => {
      delete state[id];
    },
  },
});

export const { cardTyped, typedCardForgotten } = slice.actions;
export const typedCards = resetAtLogout(slice.reducer);
