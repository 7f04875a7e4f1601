/*
 * Shows a card that leads to the upgrade list or the standby list of the given leg; `isWaiting`
 * chooses both the wording and the list.
 */
import { useReravoZozHeaderController } from '@/checkin/lists/ReravoZozUpgradeButtons';
import { ButtonCardWithButton } from '@/checkin/promotions/promoCards';
import CustomIcon from '@/icons/CustomIcon';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';

interface UpgradeStandbyCardProps {
  lastName: string;
  reservationCode: string;
  legCode: string;
}

/** The way to the upgrade and standby lists of the nearest leg; nothing while nobody is on one. */
export function UpgradeStandbyCard({ lastName, legCode, reservationCode }: UpgradeStandbyCardProps) {
  // One object serves the controller and the reservation key, so the list that opens belongs to
  // the booking for which the card was shown.
  const trip = { lastName, pnr: reservationCode };
  const { setReservationKey } = useReservationFlow();
  const { isWaiting, redirectUpgradeStandbyList, showActionableUpgradeStandby } =
    useReravoZozHeaderController(legCode, undefined, trip);
  if (!showActionableUpgradeStandby) return null;
  return (
    <ButtonCardWithButton
      icon={<CustomIcon name="BrandedUtilitiesUpgradelist60" />}
      title={isWaiting ? 'CKI_HOME_STANDBY_LIST' : 'CKI_HOME_UPGRADE_LIST'}
      description="CKI_HOME_VIEW_LIST_OF_PASSENGERS"
      buttonText={isWaiting ? 'CKI_HOME_CTA_STANDBY_LIST' : 'CKI_HOME_CTA_UPGRADE_LIST'}
      redirectToFlow={() => {
        // Goes before the redirect, which is told the leg and the kind of list but not the
        // booking.
        setReservationKey(trip);
        redirectUpgradeStandbyList(legCode, isWaiting);
      }}
    />
  );
}
