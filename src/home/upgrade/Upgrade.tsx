/** The trip whose flights are offered. */
export interface UpgradeProps {
  lastName: string;
  reservationCode: string;
}

/** The way to a better cabin on the nearest trip; nothing without an offer. */
export function Upgrade(_trip: UpgradeProps) {
  return null;
}
