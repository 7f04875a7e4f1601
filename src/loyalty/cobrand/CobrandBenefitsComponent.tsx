/*
 * Chooses between loading or failure, a member without cards, and the cards with their benefits.
 * The carousel reports the position of the card on show, and the sections below are drawn from the
 * card at that position. A pressed benefit goes, with that card's anniversary, to the one sheet
 * that both benefit lists share.
 */
import { useRef, useState } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { localLabel } from '@/core/dates/wallClock';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { Column } from '@/design-system/components/flow/cards';
import { Outcome } from '@/design-system/components/flow/Outcome';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { issuerOf } from '@/member/card/DigitalCard';
import { CobrandBenefitBottomSheet } from './benefits/CobrandBenefitBottomSheet';
import { CobrandBenefitsList } from './benefits/CobrandBenefitsList';
import { CobrandLifetimeBenefits } from './benefits/CobrandLifetimeBenefits';
import type { OpenedBenefit } from './benefits/useCobrandBenefitContentController';
import { CobrandAsistance } from './CobrandAsistance';
import { CobrandCarousel, DAY_OF_YEAR } from './CobrandCarousel';
import type { CobrandBenefit } from './data/CobrandCardsExpense';
import { useCobrandCardsViewModel } from './data/useCobrandCardsViewModel';
import { CobrandBenefitsViewMode } from './viewMode';

/** The member's co-brand cards, with the spend and the benefits of the one on show. */
export function CobrandBenefitsComponent({ viewMode }: { viewMode: CobrandBenefitsViewMode }) {
  const { cardsCount, cardsWithBenefits, isError, isLoading, refetch } = useCobrandCardsViewModel();
  const count = `(${cardsCount})`;
  // Tested before the count, so that a count of 0 without an answer isn't shown as having no card.
  if (isLoading || isError)
    return (
      <SectionNotLoaded
        isLoading={isLoading}
        text="ZQR_COBRAND_ERROR_INFO_NOT_AVAILABLE"
        retry={refetch}
        height={320}
      />
    );
  if (cardsCount === 0)
    return viewMode === CobrandBenefitsViewMode.Hub ? (
      // The offers that follow in the hub say what a card gives.
      <Heading copyID="ZQR_COBRAND_NO_CARD" />
    ) : (
      <Outcome
        kind="empty"
        icon="SystemAmenitiesCreditCard24"
        title="ZQR_COBRAND_NO_CARD"
        detail="ZQR_COBRAND_NO_CARD_DETAIL"
      />
    );
  // Only the hub needs this heading. With two cards it takes the plural text followed by "(2)";
  // with one, the singular and no count.
  return (
    <Column $gap={24}>
      {viewMode === CobrandBenefitsViewMode.Hub && (
        <HubTitleContainer role="heading">
          <TextBase
            copyID={cardsCount > 1 ? 'ZQR_COBRAND_YOUR_COBRANDS' : 'ZQR_COBRAND_YOUR_COBRAND'}
            textType="title4"
          />
          {cardsCount > 1 && (
            <TextBase textType="title4" fontColor="TextSeconday">
              {count}
            </TextBase>
          )}
        </HubTitleContainer>
      )}
      {/* A card more or less begins anew, with carousel and list on the same card. */}
      <Cards
        key={cardsWithBenefits.map(({ cardId, contractNumber }) => cardId + contractNumber).join()}
        cards={cardsWithBenefits}
        retry={refetch}
      />
    </Column>
  );
}

/**
 * Shares its name with the component below, which TypeScript allows as types and values are kept
 * apart: `cards: Cards` means this type, `<Cards>` the component.
 */
type Cards = ReturnType<typeof useCobrandCardsViewModel>['cardsWithBenefits'];

/**
 * The parent's key is built from card ids and contract numbers, so new amounts for the same cards
 * in the same order keep the chosen position, while another set of cards mounts this again at the
 * first.
 */
function Cards({ cards, retry }: { cards: Cards; retry: () => unknown }) {
  const sheet = useRef<SheetModalControls>(null);
  // A card that is alone never reports a change, so the position stays 0 for it.
  const [index, setIndex] = useState(0);
  // Undefined if no card is at this position, which is why each section below asks for the card
  // first.
  const card = cards[index];
  // The anniversary belongs to the card and not to the benefit, so it is handed over here for the
  // sheet's line on renewal.
  const openBenefit = (benefit: CobrandBenefit): void =>
    sheet.current?.present({
      benefit,
      anniversaryDate: card?.anniversaryDate ?? '',
    } satisfies OpenedBenefit);

  // An awaited card shows a skeleton in place of its benefits. One that is neither awaited nor
  // complete shows the message with a retry, and still lists the benefits it has. The bank's
  // assistance depends on none of this and follows in each case.
  return (
    <>
      <CobrandCarousel data={cards} onChangeItem={setIndex} />
      {card?.isAwaited && <Skeleton width="100%" height={280} />}
      {card && !card.isComplete && !card.isAwaited && (
        <SectionNotLoaded text="ZQR_COBRAND_SPEND_NOT_LOADED" retry={retry} />
      )}
      {card && !card.isAwaited && (
        <>
          {card.benefitsList.length > 0 && (
            <Column $gap={8}>
              <Heading copyID="ZQR_COBRAND_WITH_PURCHASES" />
              {card.statementDate && (
                <TextBase
                  copyID="ZQR_COBRAND_SPEND_UNTIL"
                  copyIDOptions={{ date: localLabel(card.statementDate, DAY_OF_YEAR) }}
                  fontColor="TextSeconday"
                />
              )}
              <CobrandBenefitsList data={card.benefitsList} spend={card} openBenefit={openBenefit} />
            </Column>
          )}
          {card.benefitsLifetime.length > 0 && (
            <Column $gap={8}>
              <Heading copyID="ZQR_COBRAND_ALWAYS" />
              <CobrandLifetimeBenefits data={card.benefitsLifetime} openBenefit={openBenefit} />
            </Column>
          )}
        </>
      )}
      {card && <CobrandAsistance issuer={issuerOf(card.cardId)} />}
      <CobrandBenefitBottomSheet ref={sheet} />
    </>
  );
}

const Heading = ({ copyID }: { copyID: CopyId }) => (
  <TextBase copyID={copyID} textType="title4" role="heading" />
);

const HubTitleContainer = styled.View`
  flex-direction: row;
  gap: 4px;
`;
