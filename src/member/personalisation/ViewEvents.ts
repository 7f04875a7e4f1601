import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { provideViewEvents } from '@/core/navigation/viewEvents';
import { fetchMcPerso } from './personalisation';
import { localeOf, usePersonalisedMember } from './useCampaigns';

/** Tells the marketing cloud which screen the member is on. The roof mounts it; it draws nothing. */
export default function ViewEvents() {
  const { sendViewEvent } = useMCPersonViewModel();
  useEffect(() => provideViewEvents(sendViewEvent), [sendViewEvent]);
  return null;
}

interface View {
  name: string;
  locale: string;
  /** What happened on it, if that is worth telling. */
  eventData?: object;
}

/** `sendViewEvent` only notes the view: the event goes out once there is a member with an e-mail. */
export function useMCPersonViewModel() {
  const [view, setView] = useState<View>({ name: '', locale: '' });
  const [sendViewEvent] = useState(
    () =>
      (name: string, languageCode: string, { eventData }: Pick<View, 'eventData'> = {}): void =>
        setView({ name, locale: localeOf(languageCode), eventData }),
  );
  const { email, ffn } = usePersonalisedMember();
  const { isError, isFetching, isSuccess } = useQuery({
    queryKey: ['authevent', view.name, email, view.locale],
    meta: { of: 'member' },
    queryFn: async () => {
      const { eventData, locale, name: viewName } = view;
      await fetchMcPerso({ email, eventData, ffn, locale, viewName });
      return null;
    },
    enabled: email !== '' && view.name !== '',
    retry: false,
    // Whoever comes back to a view is told of again, and nobody who merely stays on it.
    staleTime: 0,
    refetchOnReconnect: false,
  });
  return { isError, isFetching, isSuccess, sendViewEvent };
}
