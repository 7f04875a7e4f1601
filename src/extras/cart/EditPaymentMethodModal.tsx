/*
 * Keeps the choice between money and points as a draft, so the cart stays as it is until Save.
 * Saving checks the balance, hands a changed choice to the item's own callback and then calls
 * `onDone`; cancelling calls `onDone` alone.
 */
import { useState } from 'react';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column } from '@/design-system/components/flow/cards';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { TextBase } from '@/design-system/components/text/TextBase';
import { PaymentTypeChoice } from './PaymentTypeChoice';
import { payWithCardAlert } from './payWithCardAlert';
import type { SummaryItem } from './useCartSummaryController';

interface EditPaymentMethodModalProps {
  item: SummaryItem;
  currencyCode: string;
  pointsLeft?: number;
  lacksPoints: (needed: number) => boolean;
  onDone: () => void;
}

/** Switches one item of the cart between money and points, or takes it out. */
export function EditPaymentMethodModal({
  currencyCode,
  item,
  lacksPoints,
  onDone,
  pointsLeft,
}: EditPaymentMethodModalProps) {
  const [isCash, setIsCash] = useState(item.isCash);
  // `pointsLeft` already excludes what this item takes, so its points are added back for the
  // choice: 3,000 left and 2,000 held show as 5,000.
  const held = item.isCash ? 0 : item.price.totalCPPoints;

  const save = (): void => {
    // An item that already pays with points is counted in the balance, so just a switch from money
    // is checked. The alert's button sets the draft back to money, and the form stays open.
    if (item.isCash && !isCash && lacksPoints(item.price.totalCPPoints)) {
      payWithCardAlert({ onPress: () => setIsCash(true) });
      return;
    }
    // Saving an unchanged choice leaves the cart alone.
    if (isCash !== item.isCash) item.changePayment?.(isCash);
    onDone();
  };
  const remove = (): void => {
    item.remove?.();
    onDone();
  };

  return (
    <SheetBody>
      <Column $gap={4}>
        <TextBase textType="title3" role="heading">
          {item.title}
        </TextBase>
        <TextBase fontColor="TextSeconday" isMasked>
          {item.detail}
        </TextBase>
      </Column>
      <PaymentTypeChoice
        price={item.price}
        currencyCode={currencyCode}
        isCash={isCash}
        onChange={setIsCash}
        pointsLeft={pointsLeft === undefined ? undefined : pointsLeft + held}
      />
      <Column $gap={8}>
        <AppButton copyID="TH_BAGS_SAVE" onPress={save} />
        {item.remove && <AppButton appearance="outline" copyID="TH_BAGS_REMOVE_OPT" onPress={remove} />}
        <AppButton appearance="text" copyID="GENERAL_CANCEL" onPress={onDone} />
      </Column>
    </SheetBody>
  );
}
