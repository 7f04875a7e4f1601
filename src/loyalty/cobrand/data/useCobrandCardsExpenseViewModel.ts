/*
 * Runs one query per card and joins the answers with the cards and the editors' texts. Cards whose
 * query has no data yet are left out of the model, and there is no model until the cards
 * themselves are known.
 */
import { useQueries, useQueryClient } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { readAsMember } from '@/member/profile/asMember';
import type { CobrandCards } from './CobrandCards';
import { CobrandCardsExpense } from './CobrandCardsExpense';
import type { ExpenseAnswer, ExpenseRequest } from './fetchCobrandCards';
import { fetchCobrandCardsExpense } from './fetchCobrandCards';
import type { BenefitTexts } from './useCobrandCardBenefitsUIModel';

/** The key holds a contract number: it must never be among the stored queries. */
const keyOf = (request: ExpenseRequest) => ['cobrandCardsExpense', JSON.stringify(request)];

interface ExpenseInput extends Pick<BenefitTexts, 'getFirstCobrandCardBenefitWithMatch'> {
  accountNumber: string;
  cobrandCardsUiModel?: CobrandCards;
  /** What to ask the tracker, once for each card. */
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
  // One answer that is not marked fresh enables all the queries again. When all are fresh they are
  // disabled, but still hand out their cached data.
  const areAllFresh = payload.every(
    (request) => client.getQueryData<ExpenseAnswer>(keyOf(request))?.isFresh === true,
  );
  const results = useQueries({
    queries: payload.map((request) => ({
      queryKey: keyOf(request),
      meta: { of: 'member' },
      // The member is spread last, so its fields win over those of the request.
      queryFn: () =>
        readAsMember(accountNumber, (member) => fetchCobrandCardsExpense({ ...request, ...member })),
      staleTime: LIFETIMES.aDay,
      gcTime: LIFETIMES.aDay,
      enabled: accountNumber !== '' && !areAllFresh,
      retryOnMount: false,
      refetchOnReconnect: true,
    })),
  });
  // Results come in the order of the payload, so the index tells whose contract an answer belongs
  // to. Empty results may only be dropped after that pairing, or later answers would shift to the
  // wrong contract.
  const answers = results.flatMap(({ data }, index) => {
    const contractNumber = payload[index]?.contractNumber;
    return data && contractNumber !== undefined ? { ...data, contractNumber } : [];
  });
  return {
    cobrandCardsExpenseUiModel:
      cobrandCardsUiModel &&
      new CobrandCardsExpense(cobrandCardsUiModel, answers, getFirstCobrandCardBenefitWithMatch),
    isLoading: results.some(({ isLoading }) => isLoading),
  };
}
