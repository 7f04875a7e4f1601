/*
 * Lets the traveller pick one row from a list of payment plans and confirm it with the footer
 * button. The controller hook holds the choice as a position in `installmentsData`; that position
 * checks the matching radio button, picks the button's wording and is finally handed to
 * `onSelectOption`. Tapping a row changes only this local state, and the parent hears of the
 * choice when the footer button is pressed. Because a position is kept and not the plan itself,
 * the order of the list has to hold while the screen is open.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatNumberDecimals, formatNumberWithComma } from '@/core/money/money';
import { Badge } from '@/design-system/components/badges/Badge';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, CardList, Divider, Row, Texts } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FlowRow } from '@/design-system/components/flow/rows';
import { RadioButton } from '@/design-system/components/selection/RadioButton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { badgeProps, CardIcon } from '../cards/list/cardLooks';
import { cardName, changeCardType } from '../model/cardTypes';
import type { PlanRow } from './planRows';

/**
 * The picker shows no fee, so it does not ask for one; full `PlanRow` objects still fit.
 * `totalPayments` also serves as the React key of a row, so no two plans in one list may share it.
 */
type Plan = Omit<PlanRow, 'installmentFee'>;

interface SelectPaymentPlanProps {
  /** Of its number only the last four characters are shown. */
  cardData?: { cardHolderName?: string; cardType?: string; maskedCreditCard?: string };
  /** The single payment first. */
  installmentsData: readonly Plan[];
  isLoading?: boolean;
  /**
   * Receives the position in `installmentsData`, not the number of payments: with rows of 1, 3 and
   * 6 payments, choosing 6 passes 2. The caller has to look the plan up in the same list.
   */
  onSelectOption: (index: number) => void;
}

/** The body of a screen on which the traveller chooses between one payment and the card's monthly plans. */
export function SelectPaymentPlan({
  cardData,
  installmentsData,
  isLoading,
  onSelectOption,
}: SelectPaymentPlanProps) {
  const translate = useTranslate();
  const { changeOption, copyIdButton, selectedOption } = usePaymentPlanController();
  const cardType = changeCardType(cardData?.cardType);
  // If this comes back empty, the row's title falls back to the PAY_CARD_ENDING copy, which takes
  // the last four characters as `lastDigits`. A name that is found is shown through `asIs` instead
  // of being looked up as a copy id.
  const name = cardName(cardType, cardData?.maskedCreditCard);
  return (
    <FlowScreen
      heading="TH_INSTALLMENTS_HEADING"
      footer={
        <AppButton
          copyID={copyIdButton}
          copyIDOptions={{ quantityPayments: installmentsData[selectedOption]?.totalPayments }}
          isDisabled={!installmentsData[selectedOption]}
          isLoading={isLoading}
          onPress={() => onSelectOption(selectedOption)}
        />
      }
    >
      {cardData && (
        <CardList>
          <FlowRow
            icon={<CardIcon cardType={cardType} />}
            title={name ? asIs(name) : 'PAY_CARD_ENDING'}
            titleOptions={{ lastDigits: cardData.maskedCreditCard?.slice(-4) }}
            detail={asIs(cardData.cardHolderName ?? '')}
            isMasked
          />
        </CardList>
      )}
      <Plans role="radiogroup" aria-label={translate('TH_INSTALLMENTS_PAYMENT_PLAN_TITLE')}>
        {installmentsData.map((plan, index) => (
          <PaymentPlanOption
            key={plan.totalPayments}
            {...plan}
            testID={`paymentPlanOption${index}`}
            isSelected={index === selectedOption}
            isLastItem={index === installmentsData.length - 1}
            onPress={() => changeOption(index)}
          />
        ))}
      </Plans>
    </FlowScreen>
  );
}

/** The traveller's choice of a plan. No row is chosen for them, not even the single payment. */
export function usePaymentPlanController() {
  // -1 matches no position, so no radio button is checked and `installmentsData[-1]` is undefined,
  // which keeps the footer button disabled until a row is tapped.
  const [selectedOption, changeOption] = useState(-1);
  const chosen =
    selectedOption === 0 ? 'TH_INSTALLMENTS_SELECT_ONE_PLAN_PAYMENT' : 'TH_INSTALLMENTS_SELECT_PLAN_PLURAL';
  // Position -1 gives the prompt to select a plan, 0 the wording for one payment, and 1 or above
  // the plural. Position 0 is taken to be the single payment without looking at the plan, so that
  // row must come first.
  const copyIdButton: Copy = selectedOption < 0 ? 'TH_INSTALLMENTS_SELECT_PAYMENT_PLAN' : chosen;
  return { changeOption, copyIdButton, selectedOption };
}

interface PaymentPlanOptionProps extends Plan {
  isSelected?: boolean;
  isLastItem?: boolean;
  onPress: () => void;
  testID?: string;
}

/**
 * The sign is fixed here and the currency is named only in the total line, as MXN, so amounts in
 * another currency would be mislabelled.
 */
const priceOf = (amount: number): string =>
  `$ ${formatNumberWithComma(formatNumberDecimals(Number(amount)))}`;

export function PaymentPlanOption({
  isLastItem,
  isSelected = false,
  onPress,
  testID,
  ...plan
}: PaymentPlanOptionProps) {
  const { amountPrice, isInterestFree, totalPayments, totalPrice } = plan;
  return (
    <>
      <Touchable testID={testID} role="radio" aria-checked={isSelected} onPress={onPress}>
        <Row>
          <RadioButton isSelected={isSelected} />
          <Texts>
            <TextBase
              copyID="TH_INSTALLMENTS_PLAN_OPTION"
              copyIDOptions={{ amount: priceOf(amountPrice), quantityPayments: totalPayments }}
              textType="body2"
            />
            <TextBase
              copyID="TH_INSTALLMENTS_TOTAL_AMOUNT"
              copyIDOptions={{ amount: priceOf(totalPrice), currency: 'MXN' }}
              textType="callout1"
              fontColor="TextSeconday"
            />
            {isInterestFree && (
              <Mark>
                <Badge {...badgeProps.INTEREST_FREE} />
              </Mark>
            )}
          </Texts>
        </Row>
      </Touchable>
      {!isLastItem && <Divider />}
    </>
  );
}

/**
 * Wraps the badge only when there is one, so rows that charge interest get no extra gap.
 */
const Mark = styled.View`
  margin-top: 6px;
`;

const Plans = styled(Card)`
  padding: 0 16px;
`;
