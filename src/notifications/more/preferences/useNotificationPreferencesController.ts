/*
 * Supplies the preferences screen with its sections and carries out what their switches ask for.
 * The storefront decides which sections appear, the store holds the consents, and a press goes
 * through toggle, which changes the store first and then reports the press. Nothing is sent to the
 * consent service on a press: that happens once the screen loses focus, from whatever the store
 * holds then.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import type { StorefrontFields } from '@/core/cms/storefront/record';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { CopyId } from '@/core/copy/dictionary';
import { BottomTabsScreens } from '@/core/navigation/routes';
import { readState } from '@/core/store/access';
import { useAppDispatch } from '@/core/store/hooks';
import { useToast } from '@/design-system/components/toasts/useToast';
import { pressButtonIropsMetrics } from '@/telemetry/trips/pressButtonIropsMetrics';
import NotificationManager from '../../service/NotificationManager';
import {
  changeNotificationRewardsPush,
  changeNotificationSalesAndOffersPush,
  changeNotificationTripUpdatePush,
} from '../../store/appFunctionsSlice';
import { useAppFunctions } from '../../store/useAppFunctions';
import { recordPushConsents } from './recordPushConsents';

interface Section {
  tag: string;
  title: CopyId;
  details: CopyId;
  /** The storefront's switches for the section and for its row. */
  shownBy: [keyof StorefrontFields, keyof StorefrontFields];
  consent: 'notificationTripUpdatePush' | 'notificationRewardsPush' | 'notificationSalesAndOffersPush';
  flip: () => UnknownAction;
}

/** Each has a row for push alone: the consent service is told of no other channel. */
const SECTIONS: Section[] = [
  {
    tag: 'TripUpdate',
    title: 'IROPS_PREFERENCE_CENTER_TRIP_TITLE',
    details: 'IROPS_PREFERENCE_CENTER_TRIP_DETAILS_CHANGE',
    shownBy: ['enableNotiUpdates', 'enableNotiUpdatesPush'],
    consent: 'notificationTripUpdatePush',
    flip: changeNotificationTripUpdatePush,
  },
  {
    tag: 'Rewards',
    title: 'IROPS_PREFERENCE_CENTER_REWARD_TITLE',
    details: 'IROPS_PREFERENCE_CENTER_REWARD_DETAILS',
    shownBy: ['enableNotiReward', 'enableNotiRewardPush'],
    consent: 'notificationRewardsPush',
    flip: changeNotificationRewardsPush,
  },
  {
    tag: 'SalesOffers',
    title: 'IROPS_PREFERENCE_CENTER_MKT_TITLE',
    details: 'IROPS_PREFERENCE_CENTER_MKT_DETAILS_CHANGE',
    shownBy: ['enableNotiSalesOffer', 'enableNotiSalesOfferPush'],
    consent: 'notificationSalesAndOffersPush',
    flip: changeNotificationSalesAndOffersPush,
  },
];

/**
 * Returns recordPushConsents without calling it, so useFocusEffect runs it as the cleanup, on blur
 * or unmount. It stands outside the hook to stay the same function between renders: a new one each
 * time would make the effect run again, and send records, while the screen is still open.
 */
const recordOnLeaving = () => recordPushConsents;

export function useNotificationPreferencesController() {
  const dispatch = useAppDispatch();
  const storefront = useStorefront();
  const consents = useAppFunctions();
  const { addToast } = useToast();
  useFocusEffect(recordOnLeaving);

  const toggle = ({ consent, flip, tag }: Section, isWanted: boolean): void => {
    // The action flips what is stored, and a second press may come before the next render.
    if (readState().appFunctionsSlice[consent].value === isWanted) return;
    // The store changes synchronously, so a repeated press already meets the new value in the
    // check above. With false stored, two presses for true flip it once.
    dispatch(flip());
    pressButtonIropsMetrics({
      buttonLabel: `${tag}Push`,
      flow: 'More',
      screen: BottomTabsScreens.MORE,
      value: String(isWanted),
    });
    // Only switching on needs the phone's permission. The consent is already stored by now, and
    // the callbacks here do not take it back: the last one just shows a toast.
    if (!isWanted) return;
    NotificationManager.requestNotificationsPermission(
      () => undefined,
      undefined,
      () => addToast({ text2: 'IROPS_PREFERENCE_CENTER_BLOCKED' }),
    );
  };

  // A section is left out when its own storefront field is falsy, while hasPush asks for exactly
  // true, so a section can be listed without its push row.
  return {
    sections: SECTIONS.filter(({ shownBy }) => storefront[shownBy[0]]).map((section) => ({
      title: section.title,
      details: section.details,
      hasPush: storefront[section.shownBy[1]] === true,
      isEnabled: consents[section.consent].value,
      toggleSwitch: (isWanted: boolean) => toggle(section, isWanted),
    })),
  };
}
