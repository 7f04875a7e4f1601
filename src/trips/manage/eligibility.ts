import { useToast } from '@/design-system/components/toasts/useToast';

export interface Eligibility {
  isEligible: boolean;
  /** Why not; for the statistics. */
  reason?: string;
}

interface Window {
  /** The trip is still so far away that sales handles a disruption. */
  isCommercial?: boolean;
}

export interface VoluntaryChangesEligibility {
  /** Asks whether the trip may be changed, and tells the traveller if not. */
  validateVoluntaryChangesEligibility: () => Promise<Eligibility>;
  /** It need not be asked: the trip cannot be changed. */
  disableEligibilityRefetch: boolean;
  isValidatingEligibility: boolean;
}

export interface RefundsEligibility {
  /** Asks whether the trip may be refunded, and tells the traveller if not. */
  isRefundable: () => Promise<Eligibility>;
  isValidatingRefund: boolean;
  /** Only these travellers get their refund within the app. */
  isLoggedInAndIsNationalCurrency: boolean;
}

const NOT_AVAILABLE: Eligibility = { isEligible: false, reason: 'NOT_AVAILABLE' };

/** Whether the trip may be changed. Without the flow for it no trip may; the flow brings its own check. */
export const useVoluntaryChangesEligibility = (
  _trip: Window & { typeDisclaimerEffect?: string },
): VoluntaryChangesEligibility => ({
  validateVoluntaryChangesEligibility: async () => NOT_AVAILABLE,
  disableEligibilityRefetch: true,
  isValidatingEligibility: false,
});

/** Whether the trip may be refunded. Without the flow for it no trip may; the flow brings its own check. */
export function useRefundsEligibility(_trip: Window & { involuntaryExchange: boolean }): RefundsEligibility {
  const { addToast } = useToast();
  return {
    isRefundable: async () => {
      addToast({ text2: 'GLOBAL_SCREEN_NOT_AVAILABLE' });
      return NOT_AVAILABLE;
    },
    isValidatingRefund: false,
    isLoggedInAndIsNationalCurrency: false,
  };
}
