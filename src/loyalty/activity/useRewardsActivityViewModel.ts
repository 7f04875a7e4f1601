/*
 * Supplies the activity screen with the rows of a statement and with the editors' texts, through
 * one query each. The chosen months become days, which serve both as part of the cache key and as
 * the period asked for. An empty month gives an empty day, and the query is still set up with it.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { untilItArrives } from '@/core/cms/untilItArrives';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import { memberQuery, useAccountNumber } from '@/member/profile/asMember';
import { fetchActivityCMS, fetchActivityProfile } from './fetchActivity';
import type { MonthRange } from './months';
import { formatDate } from './months';
import { rowsOf } from './movements';

/** The member's movements in a period of whole months. */
export function useRewardsActivityViewModel({ majorRange, minorRange }: MonthRange) {
  const now = useMinute();
  const accountNumber = useAccountNumber();
  // The current month ends today, so a new day in Mexico City changes the key and leads to a new
  // statement.
  const period = {
    startDate: formatDate(now, minorRange, false),
    endDate: formatDate(now, majorRange, true),
  };
  const { data, isFetching, refetch } = useQuery({
    ...memberQuery(
      accountNumber,
      ['myActivity', period.startDate, period.endDate],
      LIFETIMES.whileInUse,
      (member) => fetchActivityProfile({ ...member, ...period }),
    ),
    // The cache keeps the answer as it came; only its readers get rows.
    select: ({ transactions }) => rowsOf(transactions),
    ...untilItArrives,
  });
  return { rows: data, isFetching, refetch };
}

export function useActivityTranslationsViewModel() {
  const languageCode = useLanguageCode();
  // Each language has its own entry, fresh for a day.
  const { data } = useQuery({
    queryKey: ['activityCMSKey', languageCode],
    queryFn: () => fetchActivityCMS(languageCode),
    staleTime: LIFETIMES.aDay,
    ...untilItArrives,
  });
  return { dataActivityTranslationsCMS: data };
}
