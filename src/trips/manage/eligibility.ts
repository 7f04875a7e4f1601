import type { PropsWithChildren } from 'react';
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

/** The check of a flow that is still to come: it says so, and lets nobody in. */
function useNotAvailable(): () => Promise<Eligibility> {
  const { addToast } = useToast();
  return async () => {
    addToast({ text2: 'GLOBAL_SCREEN_NOT_AVAILABLE' });
    return { isEligible: false, reason: 'NOT_AVAILABLE' };
  };
}

/** Whether the trip may be refunded. The flow for it brings its own check. */
export const useRefundsEligibility = (
  _trip: Window & { involuntaryExchange: boolean },
): RefundsEligibility => ({
  isRefundable: useNotAvailable(),
  isValidatingRefund: false,
  isLoggedInAndIsNationalCurrency: false,
});

/** Stands around whoever runs these checks. Their flows bring the sheet that undoes a check-in, and show it from here. */
export const PaxOffLoadModalProvider = ({ children }: PropsWithChildren) => children;
