import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useSessionToken } from '@/member/session/useSessionToken';
import { recordPushConsents } from '@/notifications/preferences/recordPushConsents';
import {
  setChannelConsent,
  setNotificationEmail,
  setNotificationPhone,
} from '@/notifications/store/notificationChannelsSlice';
import type { PassengerFormValues } from './form/passengerForm';

/** Each is a switch of the notification preferences, and shown only where those have it. */
const NEWS = {
  zqPromos: { consent: 'SalesOffersEmail', shownBy: 'enableNotiSalesOfferEmail' },
  whatsApp: { consent: 'TripUpdateWhatsapp', shownBy: 'enableNotiUpdatesWhats' },
} as const;

export type News = keyof typeof NEWS;

/** What a guest wants to hear from the airline at the address and number of the booking. */
export function useContactNews() {
  const dispatch = useAppDispatch();
  const storefront = useStorefront();
  const { isLoggedIn } = useSessionToken();
  const consents = useAppSelector((state) => state.notificationChannelsSlice.consents);
  // A member's news go to the profile's own address, and are chosen in the preferences.
  const offered = isLoggedIn
    ? []
    : (Object.keys(NEWS) as News[]).filter((news) => storefront[NEWS[news].shownBy]);
  const isWanted = (news: News): boolean => consents[NEWS[news].consent]?.value ?? false;

  return {
    offered,
    wanted: { zqPromos: isWanted('zqPromos'), whatsApp: isWanted('whatsApp') },
    save: (values: PassengerFormValues): void => {
      const changed = offered.filter((news) => values[news] !== isWanted(news));
      if (changed.length === 0) return;
      for (const news of changed) dispatch(setChannelConsent(NEWS[news].consent, values[news]));
      if (values.zqPromos) dispatch(setNotificationEmail(values.email));
      if (values.whatsApp)
        dispatch(setNotificationPhone({ phone: values.phone, phoneCode: values.phoneCode }));
      recordPushConsents();
    },
  };
}
