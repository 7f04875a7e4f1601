import type { StorefrontFields } from '@/core/cms/storefront/record';
import { FLIGHT_STATUS } from '@/core/reservation/flightStatus';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';

interface Situation {
  kind: string;
  /** Missing while nobody knows. */
  isCommercial?: boolean;
  /** Somebody is checked in on the disrupted leg. */
  hasCheckin: boolean;
  segment?: Pick<SegmentUIModel, 'arrivalAirport' | 'departureAirport'>;
}

/** Whether the storefront lets the app offer other flights for a disruption. */
export function isIropsEnabled(
  storefront: StorefrontFields,
  { hasCheckin, isCommercial, kind, segment }: Situation,
): boolean {
  if (!segment || isCommercial === undefined) return false;
  const isKindOn =
    (kind === FLIGHT_STATUS.DELAYED && storefront.enableDelays) ||
    (kind === FLIGHT_STATUS.EARLY && storefront.enableEarlys) ||
    (kind === FLIGHT_STATUS.CANCELLED && storefront.enableCancels);
  return (
    isKindOn &&
    (isCommercial ? storefront.enableCommercial : storefront.enableOperative) &&
    (storefront.enableCheckin || !hasCheckin) &&
    !storefront.arrivalAirportsDisable.includes(segment.arrivalAirport) &&
    !storefront.departureAirportsDisable.includes(segment.departureAirport)
  );
}
