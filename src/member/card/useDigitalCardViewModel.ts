import { useQuery, useQueryClient } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useAppSelector } from '@/core/store/hooks';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { useAccountNumber } from '../profile/asMember';
import { DigitalCard } from './DigitalCard';
import { fetchDigitalCardRequestPropsSchema, readDigitalCard } from './fetchDigitalCard';

/** The member's card. It may take minutes of retries to come, so no screen waits for it. */
export function useDigitalCardViewModel() {
  const accountNumber = useAccountNumber();
  const client = useQueryClient();
  const queryKey = ['digitalCard', accountNumber];
  const { Loyalty } = useTheme().theme.colors;
  const { data, error, failureCount, isError, isFetching, isPending, isSuccess, refetch } = useQuery({
    queryKey,
    meta: { of: 'member' },
    queryFn: () => readDigitalCard(accountNumber),
    enabled: fetchDigitalCardRequestPropsSchema.isValidSync({ accountNumber }),
    staleTime: LIFETIMES.aDay,
    gcTime: LIFETIMES.sixHours,
    refetchOnWindowFocus: true,
    refetchOnReconnect: true,
    retryOnMount: false,
    retry: 5,
    retryDelay: (failures) => (failures === 0 ? 15_000 : 30_000),
  });
  const member = useAppSelector((state) => state.profileSlice.profileData?.member);
  const name = data?.name ?? [member?.name, member?.lastName].filter(Boolean).join(' ');
  const card = new DigitalCard({ ...data, name });
  const [background, newBackground] = [card.getBackgroundColorTier(), card.getNewBackgroundColorTier()];
  return {
    accountNumber,
    digitalCardUiModel: card,
    englishTier: card.englishTier,
    tier: card.tier,
    name: card.name,
    memberSince: card.memberSince,
    firstCobrand: card.getFirstCobrand(),
    colorBackgroundTier: background ? Loyalty[background] : '',
    newColorBackgroundTier: newBackground ? Loyalty[newBackground] : '',
    isCacheData: data !== undefined,
    /** There is no card yet, whether or not anybody is asking for it. */
    isFetching: isPending,
    /** It is being asked for, the waits between the tries included. */
    isRequesting: isFetching,
    isSuccess,
    isError,
    error,
    failureCount,
    refetch,
    /** Asks at once, where `refetch` would join the wait for the next try. */
    restart: () => client.cancelQueries({ queryKey }).then(() => refetch()),
  };
}
