/*
 * Offers a switch that follows the prices of a route on given days. The wish is stored as one text
 * under a single marketing attribute, and the switch is on when the stored text equals the one
 * built from the current props. Turning it on needs the permission first, then push, then the
 * attribute; turning it off just clears the attribute.
 */
import { useEffect, useState } from 'react';
import { CardWithDescription } from '@/design-system/components/sections/CardWithDescription';
import { useToast } from '@/design-system/components/toasts/useToast';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { useMarketingCloud } from '@/member/consent/MarketingCloudProvider';
import { readAttribute } from '@/member/consent/marketingCloud';
import NotificationManager from '@/notifications/service/NotificationManager';

interface TrackPricesProps {
  arrival: string;
  departure: string;
  /** "2026-12-31" */
  days: readonly string[];
}

const NAME = 'TrackPrices';

/** Whether the app may notify. False too for whoever is led to the phone's settings: nobody tells how that ends. */
async function mayNotify(onDenied: () => void): Promise<boolean> {
  // The answer arrives through a callback, so it is caught in this variable and read after the
  // await. Without a call to grant by then, the result stays false.
  let isGranted = false;
  const grant = (): void => {
    isGranted = true;
  };
  await NotificationManager.requestNotificationsPermission(grant, undefined, onDenied);
  return isGranted;
}

/** Asks the marketing cloud, which sends the notifications, to follow the prices of these days; one wish at a time. */
export function TrackPrices({ arrival, days, departure }: TrackPricesProps) {
  const { colors } = useTheme().theme;
  const { fetchEnablePush, setAttributes } = useMarketingCloud();
  const { addToast } = useToast();
  // For AAA to BBB on one day this gives "AAA-BBB 2026-12-31". The comparison is exact, so the
  // same days in another order count as a different wish.
  const wish = [`${departure}-${arrival}`, ...days].join(' ');
  const [isFollowed, setIsFollowed] = useState(false);
  useEffect(() => {
    void readAttribute(NAME).then((followed) => setIsFollowed(followed === wish));
  }, [wish]);

  async function follow(isOn: boolean): Promise<boolean> {
    if (isOn) {
      if (!(await mayNotify(() => addToast({ text2: 'IROPS_PREFERENCE_CENTER_BLOCKED' })))) return false;
      await fetchEnablePush(true);
    }
    // Anything but a strict true counts as not saved and is told to the traveller. Saving a new
    // wish overwrites the one before, as both use the same name.
    if ((await setAttributes({ [NAME]: isOn ? wish : '' })) === true) return true;
    addToast({ text2: 'IROPS_FLIGHT_OPTIONS_NOT_SAVED' });
    return false;
  }

  return (
    <CardWithDescription
      title="IROPS_FLIGHT_OPTIONS_HEADLINE"
      description="IROPS_FLIGHT_OPTIONS_NOTIFICATION"
      descriptionOptions={{ origin: departure, destination: arrival }}
      icon="SystemControlsNotification24"
      iconColor={colors.IconsNew.IconRose}
      showSwitchButton
      isSwitchedOn={isFollowed}
      onSwitch={follow}
    />
  );
}
