import { useQueries } from '@tanstack/react-query';
import { queryClient } from '@/core/cache/queryClient';
import { retryDelay } from '@/core/requests/conventions';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { InstallmentPlan, InstallmentsAnswer } from './fetchInstallments';
import { fetchInstallments, InstallmentFlow } from './fetchInstallments';

export interface InstallmentOption extends InstallmentPlan {
  installmentPayment: number;
  totalPayment: number;
  isInterestFree: boolean;
}

/** The plans of one card, as the screens read them. */
export interface CardInstallments extends InstallmentsAnswer {
  installments: InstallmentOption[];
  /** Of a saved card. */
  cardId?: string;
}

interface Asking {
  total: number;
  flow?: InstallmentFlow;
  eventType?: string;
  startFetching?: boolean;
}

interface OfSavedCards {
  savedCards: readonly { cardId: string; ccNumber: string }[];
}

interface Installments<Data> {
  installmentsData: Data;
  isLoading: boolean;
  isFetching: boolean;
  isError: boolean;
  clearInstallmentsData: () => void;
}

const INSTALLMENTS = 'installments';
const BIN_LENGTH = 9;

const isTyped = (binCard: string): boolean => /^\d+$/.test(binCard);

/** Of a typed number only the part that names the bank leaves the form. */
const cardKeyOf = (binCard: string): string => (isTyped(binCard) ? binCard.slice(0, BIN_LENGTH) : binCard);

/** Forgets all plans. They are filed under what names a card, which no cache may keep once the payment is left. */
export const clearInstallmentsData = (): void => queryClient.removeQueries({ queryKey: [INSTALLMENTS] });

const shape = (answer: InstallmentsAnswer | undefined, cardId?: string): CardInstallments | null =>
  answer
    ? {
        ...answer,
        ...(cardId !== undefined && { cardId }),
        installments: answer.installments.map((plan) => ({
          ...plan,
          installmentPayment: plan.monthlyPayment,
          totalPayment: plan.totalWithFee,
          isInterestFree: plan.installmentFee?.total === 0,
        })),
      }
    : null;

/** The plans of one card, by its number or its token; with an empty `binCard` nothing is asked and there are none. */
export function useInstallments(asking: Asking & { binCard: string }): Installments<CardInstallments | null>;
/** The plans of each saved card, in the order of the cards. */
export function useInstallments(asking: Asking & OfSavedCards): Installments<(CardInstallments | null)[]>;
export function useInstallments(asking: Asking & Partial<OfSavedCards & { binCard: string }>) {
  const { binCard, eventType, savedCards, startFetching = true, total } = asking;
  const flow = asking.flow ?? InstallmentFlow.BOOKING;
  const { currentFlight } = useFlightDetail();
  const trip = { lastName: currentFlight?.lastName, reservationCode: currentFlight?.reservationCode };
  const keys = binCard ? [cardKeyOf(binCard)] : (savedCards ?? []).map(({ ccNumber }) => ccNumber);
  const isSavedCard = !binCard || !isTyped(binCard);

  const queries = useQueries({
    queries: keys.map((key) => ({
      queryKey: [INSTALLMENTS, { binCard: key, total }],
      meta: { of: 'member' },
      queryFn: () => fetchInstallments({ ...trip, binCard: key, eventType, flow, isSavedCard, total }),
      enabled: startFetching && flow === InstallmentFlow.BOOKING,
      retry: 1,
      retryDelay,
    })),
  });

  return {
    installmentsData:
      savedCards && !binCard
        ? queries.map(({ data }, position) => shape(data, savedCards[position]?.cardId))
        : shape(queries[0]?.data),
    isLoading: queries.some(({ isLoading }) => isLoading),
    isFetching: queries.some(({ isFetching }) => isFetching),
    isError: queries.some(({ isError }) => isError),
    clearInstallmentsData,
  };
}
