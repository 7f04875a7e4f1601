/*
 * Renders the trip's cart leg by leg in a bottom sheet, with the subtotal and a close button. One
 * hook supplies the legs and the callbacks that change the cart; the sheet itself holds just the
 * key of the item being edited. Pressing an item's edit button sets that key, which swaps the list
 * for the payment form inside the same sheet. The form's `onDone` clears the key and the list
 * comes back.
 */
import type { RefObject } from 'react';
import { useState } from 'react';
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { CardList } from '@/design-system/components/flow/cards';
import { PriceRow } from '@/design-system/components/flow/rows';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { priceLabel } from './cartLabels';
import { EditPaymentMethodModal } from './EditPaymentMethodModal';
import type { SummaryItem } from './useCartSummaryController';
import { useCartSummaryController } from './useCartSummaryController';

/** What the current trip's cart holds, where items are removed or paid otherwise. `ref.current.present()` opens it. */
export function CartSummarySheet({ ref }: { ref: RefObject<SheetModalControls | null> }) {
  return (
    <CustomBottomSheetModal ref={ref} enableDynamicSizing testID="cart-summary">
      <CartSummary onClose={() => ref.current?.dismiss()} />
    </CustomBottomSheetModal>
  );
}

function CartSummary({ onClose }: { onClose: () => void }) {
  const { currencyCode, lacksPoints, legs, pointsLeft, subtotal } = useCartSummaryController();
  const [editedKey, setEditedKey] = useState('');
  // Looked up afresh on each render, so the form gets the item's current price and payment. Once
  // the key matches no item, say after a removal, the list shows again.
  const edited = legs.flatMap(({ items }) => items).find(({ key }) => key === editedKey);

  if (edited) {
    return (
      <EditPaymentMethodModal
        item={edited}
        currencyCode={currencyCode}
        lacksPoints={lacksPoints}
        pointsLeft={pointsLeft}
        onDone={() => setEditedKey('')}
      />
    );
  }
  return (
    <SheetBody>
      <TextBase copyID="TH_CART_TITLE" textType="title3" role="heading" />
      {legs.length === 0 && <TextBase copyID="TH_CART_EMPTY" textType="body1" fontColor="TextSeconday" />}
      {legs.map(({ items, legCode, route }) => (
        <CardList key={legCode} heading={asIs(route)}>
          {items.map((item) => (
            <Item
              key={item.key}
              item={item}
              currencyCode={currencyCode}
              onEdit={() => setEditedKey(item.key)}
            />
          ))}
        </CardList>
      ))}
      <TotalFooter label="TH_PAYMENTS_RP_SUBTOTAL" amount={subtotal}>
        <AppButton appearance="outline" copyID="GENERAL_CLOSE" onPress={onClose} />
      </TotalFooter>
    </SheetBody>
  );
}

function Item({
  currencyCode,
  item,
  onEdit,
}: {
  currencyCode: string;
  item: SummaryItem;
  onEdit: () => void;
}) {
  const translate = useTranslate();
  // Changing the payment wins over removing: an item with both callbacks shows the edit button,
  // and its removal is offered in the form. With neither, a spacer takes the button's place.
  const { changePayment, detail, isCash, price, remove, title } = item;
  // The button is a bare icon, so its label has to tell which item it acts on.
  const name = `${title}, ${detail}`;
  return (
    <PriceRow
      title={asIs(title)}
      detail={asIs(detail)}
      amount={priceLabel(price, isCash, currencyCode)}
      isMasked
    >
      {changePayment || remove ? (
        <Action
          accessibilityLabel={translate(changePayment ? 'TH_CART_EDIT_ITEM' : 'TH_CART_REMOVE_ITEM', {
            name,
          })}
          onPress={changePayment ? onEdit : remove}
        >
          <CustomIcon name={changePayment ? 'SystemControlsEdit24' : 'SystemCrossIcon16'} />
        </Action>
      ) : (
        <NoAction />
      )}
    </PriceRow>
  );
}

/**
 * The touch area is 48 wide, but the negative margins leave it 48 − 2 × 12 = 24 in the row, the
 * width of `NoAction`. Change one without the other and the prices no longer line up.
 */
const Action = styled(Touchable)`
  align-items: center;
  justify-content: center;
  width: 48px;
  margin: -12px;
`;

/** Keeps the prices in one column. */
const NoAction = styled.View`
  width: 24px;
`;
