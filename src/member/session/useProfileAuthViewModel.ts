import { useAppSelector } from '@/core/store/hooks';

/** What the store knows of the member. `profileToken` is no token, but whether somebody is logged in. */
// Kept, though nothing uses it yet.
export function useProfileAuthViewModel() {
  const isLoggedIn = useAppSelector((state) => state.profileSlice.isLogeedIn);
  const profileData = useAppSelector((state) => state.profileSlice.profileData);
  const paymentMethodsSlice = useAppSelector((state) => state.paymentMethodsSlice);
  return { isLoggedIn, profileToken: isLoggedIn, profileData, paymentMethodsSlice };
}
