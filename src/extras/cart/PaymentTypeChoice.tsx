import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatPriceCurrency, pointsLabel } from '@/core/money/money';
import { ChoiceRow } from '@/design-system/components/flow/ChoiceRow';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { Amounts } from '@/design-system/components/flow/rows';
import type { ItemPrice } from './cartLabels';

interface PaymentTypeChoiceProps {
  heading?: Copy;
  /** Missing while there is nothing to pay. */
  price?: ItemPrice;
  currencyCode: string;
  isCash: boolean;
  onChange: (isCash: boolean) => void;
  /** What the cart leaves of the member's balance, if that is known. */
  pointsLeft?: number;
  /** Why points can't be chosen. */
  noPoints?: Copy;
}

/** Money or points, each with its price. Points that don’t cover it say so, and can be chosen all the same. */
export function PaymentTypeChoice(props: PaymentTypeChoiceProps) {
  const { currencyCode, heading, isCash, noPoints, onChange, pointsLeft, price } = props;
  const translate = useTranslate();
  const balanceOf = (points: number): Copy => {
    const left = translate('TH_BAGS_POINTS_LEFT', { points: pointsLabel(Math.max(0, points)) });
    const lacksPoints = price !== undefined && price.totalCPPoints > points;
    return asIs(lacksPoints ? `${translate('TH_PAY_NOT_ENOUGH_POINTS_TITLE')}\n${left}` : left);
  };
  return (
    <Column role="radiogroup" aria-label={translate(heading ?? 'TH_BAGS_HOW_TO_PAY')}>
      <CardList heading={heading}>
        <ChoiceRow title="TH_BAGS_PAY_WITH_CARD" isChosen={isCash} onPress={() => onChange(true)}>
          {price && <Amounts amount={formatPriceCurrency(price.total, currencyCode)} />}
        </ChoiceRow>
        <ChoiceRow
          title="TH_BAGS_PAY_WITH_POINTS"
          detail={noPoints ?? (pointsLeft === undefined ? undefined : balanceOf(pointsLeft))}
          isChosen={!isCash}
          isDisabled={noPoints !== undefined}
          onPress={() => onChange(false)}
        >
          {!!price?.totalCPPoints && <Amounts amount={pointsLabel(price.totalCPPoints)} />}
        </ChoiceRow>
      </CardList>
    </Column>
  );
}
