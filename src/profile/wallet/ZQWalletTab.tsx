/*
 * Draws the wallet section of the hub from the saved cards, with the first as a full card face and
 * the rest as tiles in a row that scrolls sideways. The controller hook turns the query's model
 * into ShownCards, and a press passes that small card to the detail screen as its first picture.
 * Without cards it shows the empty notice, and the button for adding one joins it only once the
 * model is there.
 */
import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { CardIcon } from '@/payments/cards/list/cardLooks';
import { NoCards } from '@/payments/cards/list/SelectPaymentMethod';
import { usePaymentMethodsNewViewModel } from '@/payments/cards/usePaymentMethods';
import type { ProfileDataParams } from '../routes';
import { CardFace } from './CardFace';
import type { ShownCard } from './shownCard';
import { expiryLabel, maskedLabel, shownCardOf, truncateName } from './shownCard';

/** The hub's wallet: the default card, a tile for each other card, and the way to all of them. Children stand below. */
export function ZQWalletTab({ children, testID }: PropsWithChildren<{ testID?: string }>) {
  const navigation = useNavigation<ProfileDataParams>();
  const { creditCards, isLoaded, shorten } = useCreditCardController();
  // The first card is the summary. With no cards it is undefined, and with a single card others is
  // empty, so the row of tiles is left out.
  const [summary, ...others] = creditCards;
  // Gets the card as it came from the controller. The shortened name is made only for the face on
  // this tab, so the detail screen receives the full one.
  const open = (card: ShownCard): void => navigation.navigate('PaymentMethodsList', { card });

  // The empty notice also stands while the cards are missing from the query. The add button waits
  // for isLoaded, so a member whose cards are still to come is not asked to add one.
  return (
    <Column $gap={16} testID={testID}>
      {summary ? (
        <>
          <TextBase copyID="TH_PAYMENT_METHOD_SAVED_CARDS" textType="title4" role="heading" />
          <Touchable onPress={() => open(summary)}>
            <CardFace card={{ ...summary, cardHolderName: shorten(summary.cardHolderName) }} />
          </Touchable>
          {others.length > 0 && (
            <Tiles horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={TILES}>
              {others.map((card) => (
                <Tile key={card.cardId} onPress={() => open(card)}>
                  <CardIcon cardType={card.cardType} />
                  <Column>
                    <TextBase copyID={asIs(maskedLabel(card))} textType="body2" isMasked />
                    <TextBase copyID={asIs(expiryLabel(card))} fontColor="TextSeconday" isMasked />
                  </Column>
                </Tile>
              ))}
            </Tiles>
          )}
          <CardList>
            <FlowRow
              title="ZQR_WALLET_VIEW_ALL"
              detail="ZQR_WALLET_VIEW_ALL_HINT"
              onPress={() => navigation.navigate('ManagePaymentMethods')}
            />
          </CardList>
        </>
      ) : (
        <NoCards />
      )}
      {isLoaded && !summary && (
        <AppButton
          copyID="ZQR_PAYMENTS_ADD_NEW_PAYMENT_CARD"
          onPress={() => navigation.navigate('PaymentMethod')}
        />
      )}
      {children}
    </Column>
  );
}

/**
 * Keeps the model's order, on which the component relies when it takes the first card as the
 * summary.
 */
function useCreditCardController() {
  const { paymentMethodsUiModel } = usePaymentMethodsNewViewModel();
  const breakpoint = useBreakpoint();
  return {
    /** The default one first. */
    creditCards: paymentMethodsUiModel?.getOrderedCards().map(shownCardOf) ?? [],
    isLoaded: paymentMethodsUiModel !== null,
    // Bound to the current breakpoint, so the room for the name follows the width of the screen.
    shorten: (name: string): string => truncateName(name, breakpoint),
  };
}

/**
 * Gives back inside the scroll view the padding that the negative margin of Tiles takes away: the
 * first tile starts level with the page's text, yet tiles scroll to the very edge. Both must use
 * the same constant.
 */
const TILES = { gap: 8, paddingHorizontal: HORIZONTAL_PADDING };

/** Reaches the edges of the screen, so that no tile is cut off at the page's margin. */
const Tiles = styled.ScrollView`
  margin: 0 -${HORIZONTAL_PADDING}px;
`;

/**
 * The width is only a minimum, so a longer label widens its tile.
 */
const Tile = styled(Touchable)`
  gap: 16px;
  min-width: 143px;
  padding: 16px;
  ${cardGround}
`;
