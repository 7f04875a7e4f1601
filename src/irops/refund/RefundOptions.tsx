/*
 * Lets the traveller choose the form of the refund and carries that choice into the last step. The
 * options are built from the storefront switches and the sums of the tickets in the reservation
 * flow, and one of them is kept chosen in a radio group. Confirming passes the login check and
 * then the check-in modal before it writes the option into the flow and navigates. The step lives
 * on the tickets that were stored before it, and goes back when they are gone.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { useEffect, useEffectEvent, useState } from 'react';
import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatNumberWithComma } from '@/core/money/money';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { goBack } from '@/core/navigation/leaveScreen';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { useVisit } from '@/reservation/data/useVisit';
import { IROPS } from '@/telemetry/screens/boundaries';
import type { IropsParams } from '../routes';
import { PaxOffLoadModalProvider, usePaxOffLoadModal } from '../shell/check-in/PaxOffLoadModal';
import { HeaderIrops } from '../shell/HeaderIrops';
import { IropsBoundary } from '../shell/IropsBoundary';
import { ButtonRebook } from './ButtonRebook';
import { fullNameNumber } from './fulfilment';
import { GeneralCompensationSelection } from './GeneralCompensationSelection';
import { GivenUpFlights } from './GivenUpFlights';
import type { RefundOption } from './refundOption';
import { REFUND_OPTION } from './refundOption';
import { refundLabel, totalOf } from './tickets';
import { usePressButtonIropsMetrics } from './usePressButtonIropsMetrics';
import { needsLogin } from './useRefundsEligibility';

type Props = ScreenProps<IropsParams, 'RefundOptions'>;

/** The second step of a refund: in which form. */
export const RefundOptions = (props: Props) => (
  <IropsBoundary boundaryType={IROPS.REFUND_OPTIONS}>
    <HeaderIrops title="IROPS_REFUNDS_RETURN_FLIGHT" />
    <PaxOffLoadModalProvider>
      <RefundOptionsComponent {...props} />
    </PaxOffLoadModalProvider>
  </IropsBoundary>
);

/**
 * Leaves out the two props that depend on the current choice, which useOptions does not know; the
 * component adds them for each option.
 */
type Option = Omit<ComponentProps<typeof GeneralCompensationSelection>, 'checked' | 'onSelect'>;

/** The ways that the storefront offers. Money goes back the way it came, whether the service has named it or not. */
function useOptions() {
  const { enableOriginalMethod, enablePoints, enableZenqWallet } = useStorefront();
  const { currency = '', refundTotal, tickets } = useReservationFlow().currentRefund;
  // An unknown sum counts as 0 and so takes the way off the list, since credit and points must
  // both be above 0 to be offered.
  const credit = totalOf(tickets, 'walletCredit') ?? 0;
  const points = totalOf(tickets, 'points') ?? 0;
  // The order here is the order on the screen, and the first one left is the fallback choice. A
  // credit of 120 against a total of 100 is recommended, 100 against 100 is not; with an unknown
  // total the credit is compared with itself and is not recommended either. The original payment
  // falls out at a total of exactly 0, while an undefined total keeps it.
  const options: (Option | false)[] = [
    enableZenqWallet &&
      credit > 0 && {
        value: REFUND_OPTION.ZENQWALLET_CREDIT,
        label: 'IROPS_REFUNDS_ZENQWALLET',
        description: 'IROPS_REFUNDS_DESCRIPTION_ZENQWALLET',
        iconName: 'SystemCompensationZenqwalletCredit40',
        amount: refundLabel(credit),
        unit: asIs(currency),
        // A recommended way is told to be the one that is worth the most.
        isRecommended: credit > Number(refundTotal ?? credit),
      },
    enablePoints &&
      points > 0 && {
        value: REFUND_OPTION.REDEEMABLE_POINTS,
        label: 'IROPS_REFUNDS_REDEEMABLE_POINT',
        description: 'IROPS_REFUNDS_DESCRIPTION_POINT',
        iconName: 'SystemCompensationRedeemablePoints40',
        amount: formatNumberWithComma(points),
        unit: 'IROPS_REFUNDS_POINTS',
      },
    enableOriginalMethod &&
      refundTotal !== 0 && {
        value: REFUND_OPTION.ORIGINAL_PAYMENT_METHOD,
        label: 'IROPS_REFUNDS_ORIGINAL_PAYMENT',
        description: 'IROPS_REFUNDS_DESCRIPTION_ORIGINAL_PAYMENT',
        iconName: 'SystemCompensationCreditDebit40',
        amount: refundLabel(refundTotal),
        unit: asIs(currency),
      },
  ];
  return options.filter((option) => option !== false);
}

function RefundOptionsComponent({ navigation }: Props) {
  const translate = useTranslate();
  const options = useOptions();
  const { currentRefund, setRefund } = useReservationFlow();
  const { currentFlight } = useFlightDetail();
  const startVisit = useVisit(currentFlight.reservationCode);
  const checkinRemoval = usePaxOffLoadModal();
  const { sendPressButtonIropsMetrics } = usePressButtonIropsMetrics(IropsScreens.REFUND_OPTIONS);
  // The money goes back the way it came, unless the traveller wants something else.
  const [refundOption, setRefundOption] = useState<RefundOption>(REFUND_OPTION.ORIGINAL_PAYMENT_METHOD);
  // The way held in state may not be on offer: with the original method switched off, the first
  // option takes its place without a press. The state itself stays as it was, so that way is
  // chosen again if it returns. An empty list leaves this undefined, which disables the confirm
  // button.
  const chosen = options.find(({ value }) => value === refundOption) ?? options[0];

  // A logout in another window forgets whose tickets were chosen, and so does a page that is loaded anew.
  const isForgotten = useIsFocused() && !currentRefund.tickets;
  // An effect event sees the latest navigation without being a dependency, so the effect below
  // runs on a change of isForgotten alone.
  const chooseAgain = useEffectEvent(() => goBack(navigation));
  useEffect(() => {
    // The flag needs focus, so this step does not go back while another one covers it.
    if (isForgotten) chooseAgain();
  }, [isForgotten]);

  const confirmRefund = async (): Promise<void> => {
    // Whoever still needs to log in stops here, before the statistics and the modal.
    if (!chosen || needsLogin()) return;
    sendPressButtonIropsMetrics('ConfirmRefund');
    // Started before the modal opens, so the visit covers the whole wait for the traveller's
    // answer.
    const ifStillHere = startVisit();
    const isFree = await checkinRemoval?.showPaxOffLoadModal({
      trip: currentFlight,
      involuntaryExchange: currentRefund.exchangeType === 'involuntary',
      metrics: { screen: IropsScreens.REFUND_OPTIONS },
      nameNumbers: currentRefund.tickets?.map(({ passenger }) => fullNameNumber(passenger.nameNumber)),
    });
    // Stops on a refusal, and also on undefined, which is what the optional call gives when there
    // is no modal to ask.
    if (!isFree) return;
    // The option is stored before the navigation, so the last step can find it in the flow as well
    // as in its route params. Both take the way that was chosen at the press, even if the screen
    // has rendered again during the wait.
    ifStillHere(() => {
      setRefund({ ...currentRefund, refundOption: chosen.value });
      navigation.navigate(IropsScreens.COMPENSATION_SUCCESS, { refundOption: chosen.value });
    });
  };

  return (
    <FlowScreen
      testID="refundOptions"
      heading="IROPS_REFUNDS_REFUND_OPTION"
      detail="IROPS_REFUNDS_APOLOGIZE_OPTION_REFUND"
      footer={
        <>
          <GivenUpFlights />
          <AppButton copyID="IROPS_REFUNDS_CONFIRM" isDisabled={!chosen} onPress={confirmRefund} />
          <ButtonRebook screen={IropsScreens.REFUND_OPTIONS} />
        </>
      }
    >
      <Options role="radiogroup" aria-label={translate('IROPS_REFUNDS_REFUND_OPTION')}>
        {options.map((option) => (
          <GeneralCompensationSelection
            key={option.value}
            {...option}
            checked={option === chosen}
            onSelect={setRefundOption}
          />
        ))}
      </Options>
    </FlowScreen>
  );
}

const Options = styled.View`
  gap: 12px;
`;
