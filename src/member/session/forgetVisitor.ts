import { afterPayment } from '@/core/navigation/paymentFlow';
import { getStore } from '@/core/store/access';
import { setSession } from '../store/profileSlice';
import { readMemberSession } from './memberSession';

/** Resets every flow in progress, but none that is being paid before that has been left. */
export const forgetVisitor = (): void =>
  afterPayment(() => {
    if (!readMemberSession()) getStore().dispatch(setSession(false));
  });
