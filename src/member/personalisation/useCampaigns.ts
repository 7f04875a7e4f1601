import type { UseQueryOptions } from '@tanstack/react-query';
import { useQuery } from '@tanstack/react-query';
import { inLanguage, LANGUAGES } from '@/core/copy/languages';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useAppSelector } from '@/core/store/hooks';
import type { Campaign } from './campaigns';
import type { ExperienceRequest } from './personalisation';
import { fetchExperiencePerso } from './personalisation';

export const localeOf = (languageCode: string): string => inLanguage(languageCode, LANGUAGES).locale;

/** Whom the marketing cloud knows: nobody, with an empty e-mail, while logged out and until the profile has come. */
export function usePersonalisedMember() {
  const profile = useAppSelector(({ profileSlice }) =>
    profileSlice.isLogeedIn ? profileSlice.profileData : null,
  );
  return {
    email: profile?.member?.email ?? '',
    ffn: profile?.rewardsProgram?.[0]?.ffn ?? '',
  };
}

const NO_CAMPAIGNS: Campaign[] = [];

type Freshness = Pick<UseQueryOptions<Campaign[]>, 'enabled' | 'refetchOnMount' | 'staleTime'>;

/** The campaigns that the marketing cloud has for the member on a view; none for a guest. */
export function useCampaigns(
  name: string,
  request: Pick<ExperienceRequest, 'viewName' | 'reservationContext'>,
  { enabled = true, ...freshness }: Freshness = {},
) {
  const { email } = usePersonalisedMember();
  const locale = localeOf(useLanguageCode());
  const { data, isError, isLoading } = useQuery({
    queryKey: [name, locale, email],
    meta: { of: 'member' },
    queryFn: () => fetchExperiencePerso({ email, locale, ...request }),
    enabled: enabled && email !== '',
    retry: false,
    ...freshness,
  });
  return { campaigns: data ?? NO_CAMPAIGNS, isError, isLoading };
}
