import { useQueries, useQueryClient } from '@tanstack/react-query';
import { asMember } from '@/member/profile/asMember';
import type { CobrandCards } from './CobrandCards';
import { CobrandCardsExpense } from './CobrandCardsExpense';
import type { CobrandCard, ExpenseAnswer, ExpenseRequest } from './fetchCobrandCards';
import { fetchCobrandCardsExpense } from './fetchCobrandCards';
import type { BenefitTexts } from './useCobrandCardBenefitsUIModel';

const DAY = 86_400_000;

/** The key holds a contract number: it must never be among the stored queries. */
const keyOf = (request: ExpenseRequest) => ['cobrandCardsExpense', JSON.stringify(request)];

const trackerOf = (request: ExpenseRequest) => ({
  queryKey: keyOf(request),
  queryFn: () =>
    asMember(request.accountNumber, (member) => fetchCobrandCardsExpense({ ...request, ...member })),
  staleTime: DAY,
  gcTime: DAY,
});

/** An answer that came later holds, whatever became of another try. */
export type AnswerState = 'loading' | 'failed' | 'ready';

interface ExpenseInput extends Pick<BenefitTexts, 'getFirstCobrandCardBenefitWithMatch'> {
  accountNumber: string;
  cobrandCardsUiModel?: CobrandCards;
  /** One for each card. */
  payload?: ExpenseRequest[];
}

/** The spend and the benefits of each card, from a tracker of its own. */
export function useCobrandCardsExpenseViewModel({
  accountNumber,
  cobrandCardsUiModel,
  getFirstCobrandCardBenefitWithMatch,
  payload = [],
}: ExpenseInput) {
  const client = useQueryClient();
  const areAllFresh = payload.every(
    (request) => client.getQueryData<ExpenseAnswer>(keyOf(request))?.isFresh === true,
  );
  const results = useQueries({
    queries: payload.map((request) => ({
      ...trackerOf(request),
      enabled: accountNumber !== '' && !areAllFresh,
      retryOnMount: false,
      refetchOnReconnect: true,
    })),
  });
  const answers = results.flatMap(({ data }, index) => {
    const contractNumber = payload[index]?.contractNumber;
    return data && contractNumber !== undefined ? { ...data, contractNumber } : [];
  });
  return {
    cobrandCardsExpenseUiModel:
      cobrandCardsUiModel &&
      new CobrandCardsExpense(cobrandCardsUiModel, answers, getFirstCobrandCardBenefitWithMatch),
    /** Whether the tracker of a card has answered. */
    stateOf: ({ cardId, contractNumber }: CobrandCard): AnswerState => {
      const asked = payload.findIndex(
        (request) => request.cardCode === cardId && request.contractNumber === contractNumber,
      );
      if (results[asked]?.data) return 'ready';
      return results[asked]?.isLoading ? 'loading' : 'failed';
    },
    refetch: (requests = payload) =>
      Promise.allSettled(
        requests.map((request) => client.fetchQuery({ ...trackerOf(request), staleTime: 0 })),
      ),
  };
}
