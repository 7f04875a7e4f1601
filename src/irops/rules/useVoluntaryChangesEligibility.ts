import { showGenericAlert } from '@/core/alerts/alerts';
import { useTranslate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { useToast } from '@/design-system/components/toasts/useToast';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { getContactText, getDescription } from '../shell/exchangeReasons';
import { useElegibilityIrops } from './useElegibilityIrops';

/** Whether the traveller may change the trip by their own wish. */
export function useVoluntaryChangesEligibility({
  lastName,
  reservationCode,
}: Pick<FlightDetail, 'lastName' | 'reservationCode'>) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { addToast } = useToast();
  const { disableEligibilityRefetch, isLoading, refetch } = useElegibilityIrops({
    currentPnrCode: reservationCode,
    lastName,
    involuntaryExchange: false,
  });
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
    /** It need not be asked: the last answer was a no. */
    disableEligibilityRefetch,
    isValidatingEligibility: isLoading,
  };
}
