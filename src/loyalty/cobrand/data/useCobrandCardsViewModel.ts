import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { untilItArrives } from '@/core/cms/untilItArrives';
import { memberQuery, useAccountNumber } from '@/member/profile/asMember';
import { CobrandCards } from './CobrandCards';
import { cardWithBenefits } from './cardsWithBenefits';
import type { CobrandCard } from './fetchCobrandCards';
import { fetchCobrandCards } from './fetchCobrandCards';
import { refreshCobrandCards } from './refreshCobrandCards';
import { useCobrandCardBenefitsUIModel } from './useCobrandCardBenefitsUIModel';
import { useCobrandCardsExpenseViewModel } from './useCobrandCardsExpenseViewModel';

/** The member's co-brand cards with their spend and benefits; every screen shares the answers. */
export function useCobrandCardsViewModel() {
  const accountNumber = useAccountNumber();
  const cards = useQuery({
    ...memberQuery(accountNumber, ['cobrandCards'], LIFETIMES.aDay, fetchCobrandCards),
    ...untilItArrives,
  });
  const cobrandCardsUiModel = cards.data && new CobrandCards(cards.data);
  const texts = useCobrandCardBenefitsUIModel();
  const expense = useCobrandCardsExpenseViewModel({
    accountNumber,
    cobrandCardsUiModel,
    getFirstCobrandCardBenefitWithMatch: texts.getFirstCobrandCardBenefitWithMatch,
    payload: cobrandCardsUiModel?.cards.map(({ anniversaryDate, cardId, contractNumber }) => ({
      accountNumber,
      anniversaryDate,
      cardCode: cardId,
      contractNumber,
    })),
  });
  const tracked = expense.cobrandCardsExpenseUiModel?.cobrandCardsUpdated ?? [];

  const describe = (card: CobrandCard) => {
    const withSpend = tracked.find(
      ({ cardId, contractNumber }) => cardId === card.cardId && contractNumber === card.contractNumber,
    );
    const isComplete = withSpend !== undefined && texts.isSuccessCobrandCardBenefits;
    return {
      ...cardWithBenefits(card, withSpend, texts),
      isComplete,
      /** Spend or benefits are on their way, which come after the card itself. */
      isAwaited: !isComplete && (expense.isLoading || texts.isLoadingCobrandCardBenefits),
    };
  };

  return {
    cardsWithBenefits: (cobrandCardsUiModel?.cards ?? []).map(describe),
    cardsCount: cobrandCardsUiModel?.cards.length ?? 0,
    /** The cards themselves are on their way for the first time. */
    isLoading: cards.isLoading,
    /** There is nothing to show, because the cards could not be had. */
    isError: cards.isError && !cards.data,
    refetch: refreshCobrandCards,
  };
}
