/*
 * Lays out the receipt of a booking as a modal: a picture of the destination, the flights, the
 * price details and a table of the payment. The reservation code and the payment come from the
 * `booked` param, but the flights come from `useFligthInfo` and the coupon from the booking form,
 * so that state must still be there when the receipt opens.
 */
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatDate } from '@/core/dates/bookingLabels';
import { formatPriceCurrency } from '@/core/money/money';
import type { ModalParams } from '@/core/navigation/params';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FlowRow } from '@/design-system/components/flow/rows';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { cardName } from '@/payments/model/cardTypes';
import { useFrame } from '@/platform/frame';
import type { Booked } from '../pay/bookingPurchase';
import { PriceDetailComponent } from '../pay/PriceDetailComponent';
import { FlightInfo, useFligthInfo } from '../review/FlightInfo';
import { useBookingForm } from '../store/bookingForm';

/** What was bought and how it was paid. It reads the cart, which lives until the confirmation is left. */
export function Receipt({ booked }: ModalParams['BKN_RECEIPT']) {
  // The landscape takes its width as a number, so the padding on both sides is subtracted here:
  // with a padding of 16, a frame of 390 would leave 358.
  const { width } = useFrame();
  const { flightInfoArray } = useFligthInfo();
  // The key is the direction of the flight, which is unique only while the list holds at most one
  // flight each way.
  return (
    <>
      <CustomHeader
        isModal
        setHeaderColorWithTheme
        showBackButton={false}
        showCross
        customHeaderTitle={{
          component: <HeaderTitle title="BKN_RECEIPT_TITLE" detail={booked.answer.reservationCode} />,
        }}
      />
      <FlowScreen testID="bknReceipt">
        <Picture>
          <Landscape airport={booked.arrivalIATA} width={width - 2 * HORIZONTAL_PADDING} height={200} />
        </Picture>
        <Column $gap={16}>
          {flightInfoArray.map((flight) => (
            <FlightInfo key={String(flight.isReturnFlight)} {...flight} />
          ))}
        </Column>
        <PriceDetailComponent title="BKN_RECEIPT_PRICE" isPurchaseSummary />
        <PaymentInformationComponent booked={booked} />
      </FlowScreen>
    </>
  );
}

function PaymentInformationComponent({ booked: { answer, lastDigits } }: { booked: Booked }) {
  const translate = useTranslate();
  const { isAppliedPromo, promoCode } = useBookingForm();
  // These defaults replace undefined but not null. An empty card code or time makes its row below
  // disappear.
  const { cardCode = '', installment, transactionTime = '' } = answer.paymentDetails?.[0] ?? {};
  const money = (amount = 0): string => formatPriceCurrency(amount, answer.currencyCode ?? 'MXN');
  // A falsy value drops its row, so a financing fee of 0 or a coupon that was not applied leaves
  // no empty line. The formatted amount must come after the spread of `installment`, or the raw
  // number would overwrite it. A time that cannot be parsed is shown as it was sent.
  const rows: [label: Copy, value: string | undefined | false][] = [
    ['TH_PAYMENT_METHOD_PAYMENTMETHOD', cardName(cardCode, lastDigits) ?? cardCode],
    [
      'BKN_INSTALLMENTS_PLAN',
      installment &&
        translate('BKN_INSTALLMENTS_PLAN_OPTION', { ...installment, amount: money(installment.amount) }),
    ],
    ['BKN_INSTALLMENTS_FINANCING_FEE', installment?.financingFee ? money(installment.financingFee) : ''],
    [
      'TH_PAYCONFIRMATION_DATE_OF_PURCHASE',
      Date.parse(transactionTime) ? formatDate(new Date(transactionTime)) : transactionTime,
    ],
    ['BKN_COUPON_CODE_BS_APPLIED_COUPON', isAppliedPromo && promoCode],
  ];
  // The labels serve as keys, so each may occur only once in `rows`.
  return (
    <CardList heading="PAY_PAYMENT">
      {rows.map(([label, value]) =>
        value ? <FlowRow key={label} title={label} detail={asIs(value)} isMasked /> : null,
      )}
    </CardList>
  );
}

/**
 * Clipping is what gives the landscape inside the rounded corners.
 */
const Picture = styled.View`
  overflow: hidden;
  border-radius: ${CORNER_RADIUS}px;
`;
