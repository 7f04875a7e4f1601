/*
 * Turns a fixed table of sections into what the preference screen shows, joining it with the
 * storefront's switches, the stored consents and the traveller's addresses. A press changes the
 * store at once and is reported to the metrics. The consent service hears of the choices only when
 * the screen loses focus, so several presses go out together. Push consents and those of the other
 * channels live in separate slices and are changed in different ways.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import type { StorefrontFields } from '@/core/cms/storefront/record';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { CopyId } from '@/core/copy/dictionary';
import { BottomTabsScreens } from '@/core/navigation/routes';
import { readState } from '@/core/store/access';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { phoneLabel } from '@/core/text/phoneLabel';
import { useToast } from '@/design-system/components/toasts/useToast';
import { pressButtonIropsMetrics } from '@/telemetry/trips/pressButtonIropsMetrics';
import NotificationManager from '../service/NotificationManager';
import {
  changeNotificationRewardsPush,
  changeNotificationSalesAndOffersPush,
  changeNotificationTripUpdatePush,
} from '../store/appFunctionsSlice';
import type { Channel, ChannelConsent } from '../store/notificationChannelsSlice';
import { setChannelConsent } from '../store/notificationChannelsSlice';
import { useAppFunctions } from '../store/useAppFunctions';
import { recordPushConsents } from './recordPushConsents';
import { useNotificationAddresses } from './useNotificationAddresses';

type Switch = keyof StorefrontFields;

/**
 * What a press on a push switch needs: `consent` names the stored value and `tag` begins the
 * metric's label. `flip` takes no wanted value, so the stored one has to be compared before it is
 * dispatched.
 */
interface Push {
  tag: string;
  consent: 'notificationTripUpdatePush' | 'notificationRewardsPush' | 'notificationSalesAndOffersPush';
  flip: () => UnknownAction;
}

interface Section extends Push {
  title: CopyId;
  details: CopyId;
  /** The storefront's switches for the section, for its push row, and for its rows of other channels. */
  shownBy: [Switch, Switch];
  /**
   * The consent's key in the store, the channel that gives the row its title and address, and the
   * storefront switch that shows it.
   */
  channels: [ChannelConsent, Channel, Switch][];
}

/**
 * Shown in this order. With `enableNotiUpdates` and `enableNotiUpdatesSMS` on and the other trip
 * switches off, the trip section has its texts and one SMS row, without a push row. With its own
 * switch off, a section is left out whatever its rows say.
 */
const SECTIONS: Section[] = [
  {
    tag: 'TripUpdate',
    title: 'IROPS_PREFERENCE_CENTER_TRIP_TITLE',
    details: 'IROPS_PREFERENCE_CENTER_TRIP_DETAILS_CHANGE',
    shownBy: ['enableNotiUpdates', 'enableNotiUpdatesPush'],
    consent: 'notificationTripUpdatePush',
    flip: changeNotificationTripUpdatePush,
    channels: [
      ['TripUpdateEmail', 'Email', 'enableNotiUpdatesEmail'],
      ['TripUpdateSMS', 'SMS', 'enableNotiUpdatesSMS'],
      ['TripUpdateWhatsapp', 'Whatsapp', 'enableNotiUpdatesWhats'],
    ],
  },
  {
    tag: 'Rewards',
    title: 'IROPS_PREFERENCE_CENTER_REWARD_TITLE',
    details: 'IROPS_PREFERENCE_CENTER_REWARD_DETAILS',
    shownBy: ['enableNotiReward', 'enableNotiRewardPush'],
    consent: 'notificationRewardsPush',
    flip: changeNotificationRewardsPush,
    channels: [],
  },
  {
    tag: 'SalesOffers',
    title: 'IROPS_PREFERENCE_CENTER_MKT_TITLE',
    details: 'IROPS_PREFERENCE_CENTER_MKT_DETAILS_CHANGE',
    shownBy: ['enableNotiSalesOffer', 'enableNotiSalesOfferPush'],
    consent: 'notificationSalesAndOffersPush',
    flip: changeNotificationSalesAndOffersPush,
    channels: [
      ['SalesOffersEmail', 'Email', 'enableNotiSalesOfferEmail'],
      ['SalesOffersSMS', 'SMS', 'enableNotiSalesOfferSMS'],
    ],
  },
];

/**
 * `type` picks both the address shown and the way to edit it. SMS and Whatsapp share the one phone
 * number, so changing it in either row changes it for both.
 */
const CHANNELS = {
  Email: { title: 'IROPS_PREFERENCE_CENTER_EMAIL', type: 'email' },
  SMS: { title: 'IROPS_PREFERENCE_CENTER_SMS', type: 'phone' },
  Whatsapp: { title: 'IROPS_PREFERENCE_CENTER_WHATSAPP', type: 'phone' },
} as const satisfies Record<Channel, { title: CopyId; type: string }>;

/**
 * The focus effect does nothing on arrival and returns the recording as its cleanup, which runs on
 * blur or unmount. It stays outside the hook to keep one identity: a new function on each render
 * would run the cleanup after every press.
 */
const recordOnLeaving = () => recordPushConsents;

const reportPress = (buttonLabel: string, isWanted: boolean): void =>
  void pressButtonIropsMetrics({
    buttonLabel,
    flow: 'More',
    screen: BottomTabsScreens.MORE,
    value: String(isWanted),
  });

export function useNotificationPreferencesController() {
  const dispatch = useAppDispatch();
  const storefront = useStorefront();
  const consents = useAppFunctions();
  const ofChannels = useAppSelector((state) => state.notificationChannelsSlice.consents);
  const { email, phone, phoneCode } = useNotificationAddresses();
  const { addToast } = useToast();
  useFocusEffect(recordOnLeaving);

  // Stores the choice, reports it, for instance as `TripUpdatePush`, and asks for the device's
  // permission only when switching on. The choice is stored before that and does not wait for the
  // answer.
  const togglePush = ({ consent, flip, tag }: Push, isWanted: boolean): void => {
    // The action flips what is stored, and a second press may come before the next render.
    if (readState().appFunctionsSlice[consent].value === isWanted) return;
    dispatch(flip());
    reportPress(`${tag}Push`, isWanted);
    if (!isWanted) return;
    NotificationManager.requestNotificationsPermission(
      () => undefined,
      undefined,
      () => addToast({ text2: 'IROPS_PREFERENCE_CENTER_BLOCKED' }),
    );
  };

  // Looked up by the `type` in CHANNELS, so the keys here must match those values.
  const description = { email, phone: phoneLabel(phoneCode, phone) };

  // The push row needs the storefront value to be exactly true, while sections and channels are
  // kept for any truthy one. A channel with no consent stored yet shows as off.
  return {
    sections: SECTIONS.filter(({ shownBy }) => storefront[shownBy[0]]).map((section) => ({
      title: section.title,
      details: section.details,
      hasPush: storefront[section.shownBy[1]] === true,
      isEnabled: consents[section.consent].value,
      toggleSwitch: (isWanted: boolean) => togglePush(section, isWanted),
      channels: section.channels
        .filter(([, , shownBy]) => storefront[shownBy])
        .map(([name, channel]) => ({
          ...CHANNELS[channel],
          description: description[CHANNELS[channel].type],
          isEnabled: ofChannels[name]?.value ?? false,
          // Passes on the wanted value instead of flipping, so it needs no look at the store
          // first.
          toggleSwitch: (isWanted: boolean): void => {
            dispatch(setChannelConsent(name, isWanted));
            reportPress(name, isWanted);
          },
        })),
    })),
  };
}
