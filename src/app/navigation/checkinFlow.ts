import { BoardingPassRouter } from '@/checkin/navigation/BoardingPassRouter';
import Stack from './CheckinStack';

/** The stack of check-in and the way to its passes, which are one download. Only `fromCheckinFlow` imports this file. */
export const checkinFlow = { BoardingPassRouter, Stack };
