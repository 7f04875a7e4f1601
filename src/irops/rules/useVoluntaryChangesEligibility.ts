import { showGenericAlert } from '@/core/alerts/alerts';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { useToast } from '@/design-system/components/toasts/useToast';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { getContactText, getDescription, getDescriptionNoContact } from '../shell/exchangeReasons';
import { useElegibilityIrops } from './useElegibilityIrops';

/** Why nobody need ask whether the trip may be changed, by the trip itself and the last answer. */
function whyNotOf(now: number, trip: FlightDetail, reason?: string): CopyId | undefined {
  const { legCollection, reservationCode } = trip;
  const isOpen = legCollection.some(({ legCode }) => trip.isAvailableForModify(now, legCode));
  // Whose flight was canceled must not read that the trip has begun.
  const isCanceled = legCollection.some((leg) => leg.getCancelledSegment());
  if (reservationCode && !isOpen)
    return isCanceled ? 'IROPS_NON_ELIGIBLE_GENERIC' : 'IROPS_NON_ELIGIBLE_BEGUN';
  const isPaidSince = reason === 'PNR_ON_HOLD' && !trip.isOnHold();
  return isPaidSince ? undefined : getDescriptionNoContact(reason);
}

/** Whether the traveller may change the trip by their own wish. */
export function useVoluntaryChangesEligibility(trip: FlightDetail) {
  const { lastName, reservationCode } = trip;
  const now = useMinute();
  const navigation = useNavigation();
  const translate = useTranslate();
  const { addToast } = useToast();
  const {
    disableEligibilityRefetch,
    isLoading,
    reason: lastReason,
    refetch,
  } = useElegibilityIrops({
    currentPnrCode: reservationCode,
    lastName,
    involuntaryExchange: false,
  });
  const whyNot = whyNotOf(now, trip, disableEligibilityRefetch ? (lastReason ?? 'UNKNOWN') : undefined);
  return {
    /** Asks, and tells the traveller of a no or of a failure. */
    validateVoluntaryChangesEligibility: async (): Promise<{ isEligible: boolean; reason?: string }> => {
      const { data, isError } = await refetch();
      if (isError || !data) {
        addToast({ text2: 'IROPS_ELIGIBILITY_FAILED', type: 'error', iconType: 'alert' });
        return { isEligible: false };
      }
      const { exchangesAllowed: isEligible, reason = 'UNKNOWN' } = data;
      if (isEligible) return { isEligible };
      showGenericAlert({
        title: 'IROPS_NOT_CHANGEABLE_TITLE',
        description: getDescription(reason) ?? 'IROPS_NON_ELIGIBLE_GENERIC',
        cancelText: translate('GENERAL_CLOSE'),
        confirmText: translate(getContactText(reason) ?? 'IROPS_NON_ELIGIBLE_CONTACT'),
        confirmAction: () => openContact(navigation),
        hasSessionId: false,
      });
      return { isEligible, reason };
    },
    /** It need not be asked: the trip cannot be changed. */
    disableEligibilityRefetch: whyNot !== undefined,
    whyNot,
    isValidatingEligibility: isLoading,
  };
}
