import { shared } from '@/core/store/shared';

/** The trip and leg, as "code/leg", whose boarding-pass button can be seen on the trip's screen: they need no bar. */
export const buttonInSight = shared('');
