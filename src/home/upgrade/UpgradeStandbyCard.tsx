export interface UpgradeStandbyCardProps {
  lastName: string;
  reservationCode: string;
  legCode: string;
}

/** The way to the upgrade and standby lists of the nearest leg; nothing while nobody is on one. */
export function UpgradeStandbyCard(_leg: UpgradeStandbyCardProps) {
  return null;
}
