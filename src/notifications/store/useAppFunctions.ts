import { useAppSelector } from '@/core/store/hooks';

/** The traveller's choices on notifications. */
export const useAppFunctions = () => useAppSelector((state) => state.appFunctionsSlice);
