import { use } from 'react';
import { loadTripFlow } from '../navigation/loadTripFlow';

const loading = loadTripFlow();

/** The trip's screens and pieces; what draws them stands in a `Suspense`. */
export const useTripFlow = () => use(loading);
