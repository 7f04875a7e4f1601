import type { CopyId } from '@/core/copy/dictionary';
import { getIropsSegment } from '@/core/reservation/disruption';
import { FLIGHT_STATUS, isEarlyOrDelayed } from '@/core/reservation/flightStatus';
import type { TextColor } from '@/design-system/components/text/textColor';
import type { TextType } from '@/design-system/theme/typography';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { SegmentUIModel } from '@/reservation/model/SegmentUIModel';
import { getCancelledDescription, getDelayedDescription } from './disruptionTexts';
import { isSmallChange } from './isSmallChange';

/** The kinds of disruption, by their flight status; empty without one. */
export type DisruptionKind = '' | 'Cancelled' | 'Delayed' | 'Early';

/** The flight that a disruption is about, with the departure that it has now. */
export interface DisruptedSegment {
  segmentCode?: string;
  departureDateTime?: string;
  departureAirport?: string;
  arrivalAirport?: string;
}

/** What the banner of a disruption says, and about which trip. */
export interface IropsDisclaimerProps {
  typeDisclaimer: DisruptionKind;
  description: CopyId | '';
  /** The label of its button. */
  cta: CopyId | '';
  fontColor: TextColor | '';
  textType: TextType | '';
  iropsSegment: DisruptedSegment;
  lastName: string;
  reservationCode: string;
}

export const iropsDisclaimerPropsDefault: IropsDisclaimerProps = {
  cta: '',
  description: '',
  fontColor: '',
  iropsSegment: {},
  lastName: '',
  reservationCode: '',
  textType: '',
  typeDisclaimer: '',
};

interface About {
  segmentCode?: string;
  /** The live departure, where one is known. */
  departureDateTime?: string;
  hasPolicy?: boolean;
  isAffected?: boolean;
  isBoardingDenied?: boolean;
}

export function getIropsDisclaimerProps(
  now: number,
  trip: FlightDetail,
  kind: DisruptionKind,
  { departureDateTime, hasPolicy = false, isAffected = false, isBoardingDenied, segmentCode }: About = {},
): IropsDisclaimerProps {
  const segment = getIropsSegment<SegmentUIModel>(now, trip, kind, segmentCode);
  const isMoved = isEarlyOrDelayed(kind);
  const isConfirmed = isMoved && isSmallChange(now, trip, segment?.segmentCode);
  // Who loses the connection can't choose to wait.
  const isLost = trip.getLegBySegmentCode(segment?.segmentCode)?.hasMissedConnection();
  const description =
    isMoved && !isLost
      ? getDelayedDescription(isConfirmed, hasPolicy, isAffected)
      : getCancelledDescription(hasPolicy, isAffected);
  return {
    typeDisclaimer: kind,
    cta: isConfirmed ? 'IROPS_CONFIRM_CHANGE' : 'IROPS_REVIEW_OPTIONS',
    description: isBoardingDenied && kind === FLIGHT_STATUS.CANCELLED ? 'IROPS_DENIED_BODY' : description,
    fontColor: 'TextPrimary',
    textType: 'body1',
    iropsSegment: segment
      ? {
          segmentCode: segment.segmentCode,
          // A schedule change has moved the flight that was booked.
          departureDateTime: departureDateTime || (segment.replacedBy?.[0] ?? segment).departureDateTime,
          departureAirport: segment.departureAirport,
          arrivalAirport: segment.arrivalAirport,
        }
      : {},
    lastName: trip.lastName,
    reservationCode: trip.reservationCode,
  };
}
