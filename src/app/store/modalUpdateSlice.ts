import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '@/core/store/setter';

interface ModalUpdateState {
  showModal: boolean;
}

const initialState: ModalUpdateState = { showModal: false };

/** Whether the traveller is being asked to update the app. */
const slice = createSlice({
  name: 'modalUpdate',
  initialState,
  reducers: { changeValueModal: setterOf<ModalUpdateState>()('showModal') },
});

export const { changeValueModal } = slice.actions;
export const modalUpdateSlice = slice.reducer;
