import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/store';

/** The store's hooks, typed; features read every slice through them. */
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
