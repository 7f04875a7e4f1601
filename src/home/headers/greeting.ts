import type { CopyId } from '@/core/copy/dictionary';
import { useAppSelector } from '@/core/store/hooks';
import { capitalize } from '@/reservation/model/vocabulary';

type Greetings = [morning: CopyId, afternoon: CopyId, night: CopyId];

const greetingAt = ([morning, afternoon, night]: Greetings): CopyId => {
  const hour = new Date().getHours();
  if (hour < 12) return morning;
  return hour < 19 ? afternoon : night;
};

/** The greeting for the time of day on the phone. */
export const handleGetTime = (): CopyId =>
  greetingAt(['ZQR_HOME_BETA_GOODMORNING', 'ZQR_HOME_BETA_GOODAFTERNOON', 'ZQR_HOME_BETA_GOODNIGHT']);

/** The greeting over a disrupted trip, for which the content service may want other words. */
export const handleGetTimeIrops = (): CopyId =>
  greetingAt(['ZQR_HOME_GOODMORNING', 'ZQR_HOME_GOODAFTERNOON', 'ZQR_HOME_GOODNIGHT']);

/** The first name of who is logged in; empty for a guest and until the first profile has come. */
export const useMemberName = (): string =>
  useAppSelector(({ profileSlice }) => capitalize(profileSlice.isLogeedIn ? profileSlice.firstNames : ''));
