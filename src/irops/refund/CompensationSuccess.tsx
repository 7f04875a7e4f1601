/*
 * Shows how a refund ended: a loader while the controller is busy, then the page that fits the
 * ending. The controller hook is called once, below the boundary, and its whole result is spread
 * into the page that is drawn, so the pages share one ending, one refund and one set of handlers.
 * An ending of kind done leads to the full or the partly refunded page; everything else, also no
 * ending at all, goes to NotRefunded, which sorts out the remaining cases. On the full page the
 * form that the traveller chose decides the message, the card with the amount and the second
 * button.
 */
import styled, { useTheme } from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { formatNumberWithComma, pointsLabel } from '@/core/money/money';
import type { ScreenProps } from '@/core/navigation/navigation';
import { capitalizeFirstLetters } from '@/core/text/text';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { LoaderContainer } from '@/design-system/components/containers/LoaderContainer';
import { Card, CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { PriceRow } from '@/design-system/components/flow/rows';
import { GeneralLoader } from '@/design-system/components/loaders/GeneralLoader';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { IROPS } from '@/telemetry/screens/boundaries';
import { RewardsCard } from '../confirmation/RewardsCard';
import type { IropsParams } from '../routes';
import { HeaderIrops } from '../shell/HeaderIrops';
import { IropsBoundary } from '../shell/IropsBoundary';
import { useTimeoutAfterFetching } from '../shell/useTimeoutAfterFetching';
import { withoutAdult } from './companions';
import { fullNameNumber } from './fulfilment';
import { REFUND_OPTION } from './refundOption';
import { refundedOf } from './refundPurchase';
import { refundLabel, returnedPointsOf, totalOf } from './tickets';
import { useCompensationSuccessController } from './useCompensationSuccessController';

type Props = ScreenProps<IropsParams, 'CompensationSuccess'>;

/** The last step of a refund: it is sent, and the traveller learns what has come of it. */
export const CompensationSuccess = (props: Props) => (
  <IropsBoundary boundaryType={IROPS.COMPENSATION_SUCCESS}>
    <CompensationSuccessComponent {...props} />
  </IropsBoundary>
);

/**
 * Derived from the hook, so a field that changes there is checked in each page here without a
 * second declaration.
 */
type Controller = ReturnType<typeof useCompensationSuccessController>;

function CompensationSuccessComponent({ navigation }: Props) {
  const controller = useCompensationSuccessController(navigation);
  // The back button is off in every state and the cross waits for the end of loading, so the
  // header leaves through the leave handler. The done pages look at the ending alone and not at
  // isLoading, so the controller must not report both at once.
  const { ending, isLoading, leave } = controller;
  const { timePassedMessage } = useTimeoutAfterFetching({ isFetching: isLoading });
  return (
    <>
      <HeaderIrops
        title="IROPS_REFUNDS_RETURN_FLIGHT"
        hiddeFromRefund
        hiddeContact={isLoading}
        showBackButton={false}
        showCross={!isLoading}
        customGoBack={leave}
      />
      {isLoading && (
        <LoaderContainer>
          <GeneralLoader descriptionLoading={timePassedMessage} />
        </LoaderContainer>
      )}
      {ending?.kind === 'done' &&
        (ending.isPartly ? <PartlyRefunded {...controller} /> : <Refunded {...controller} />)}
      {!isLoading && ending?.kind !== 'done' && <NotRefunded {...controller} />}
    </>
  );
}

/** What was granted, in the form that the traveller chose. */
function messageOf({ option, refund }: Controller): [Copy, CopyOptions?] {
  // Returns a pair of copy and options, which Refunded hands to Outcome as detail and
  // detailOptions.
  const { currency, refundTotal, tickets } = refund;
  // A sum of points that nobody knows is written as 0.
  if (option === REFUND_OPTION.REDEEMABLE_POINTS)
    return [
      'IROPS_REFUNDS_DESCRIPTION_POINTS',
      { points: formatNumberWithComma(totalOf(tickets, 'points') ?? 0) },
    ];
  // Unlike the points, an unknown credit gets no fallback here, so refundLabel receives undefined.
  if (option === REFUND_OPTION.ZENQWALLET_CREDIT)
    return [
      'IROPS_REFUNDS_PRICES_REFUND',
      { price: refundLabel(totalOf(tickets, 'walletCredit'), currency) },
    ];
  // Only undefined counts as unknown and leaves the price out; a total of 0 is still named.
  return refundTotal === undefined
    ? ['IROPS_REFUNDS_SENT_BACK']
    : ['IROPS_REFUNDS_PROCESSED_REFUND', { price: refundLabel(refundTotal, currency) }];
}

function Refunded(controller: Controller) {
  const { firstName, goHome, goToPoints, goToTrip, option } = controller;
  const { showCheckReceipt } = useStorefront();
  const [message, messageOptions] = messageOf(controller);
  // Decides both the label and the target of the second button: points lead to goToPoints, every
  // other form to goToTrip.
  const isForPoints = option === REFUND_OPTION.REDEEMABLE_POINTS;
  return (
    <FlowScreen
      testID="refundDone"
      footer={
        <>
          <AppButton copyID="IROPS_REFUNDS_DONE" onPress={goHome} />
          {showCheckReceipt && (
            <AppButton
              appearance="outline"
              copyID={isForPoints ? 'IROPS_CTA_BUTTON_VIEW' : 'IROPS_CTA_BUTTON_CHECK'}
              onPress={isForPoints ? goToPoints : goToTrip}
            />
          )}
        </>
      }
    >
      <Outcome
        kind="done"
        title="IROPS_CONFIRMATION_SUCCESS_HEADER"
        titleOptions={{ firstName: capitalizeFirstLetters(firstName) }}
        detail={message}
        detailOptions={messageOptions}
      />
      <Granted {...controller} />
      <ReturnedPoints {...controller} />
    </FlowScreen>
  );
}

function Granted({ goToBooking, option, refund }: Controller) {
  // The empty default keeps fops[0] below from throwing when no form of payment was stored; it is
  // then undefined.
  const { currency, fops = [], refundTotal, tickets } = refund;
  const { colors } = useTheme();
  // The forms are told apart as in messageOf, so the card and the sentence above it speak of the
  // same one. Whatever is neither points nor wallet credit counts as the original payment.
  if (option === REFUND_OPTION.REDEEMABLE_POINTS)
    return <RewardsCard points={totalOf(tickets, 'points') ?? 0} />;
  if (option === REFUND_OPTION.ZENQWALLET_CREDIT)
    return (
      <Wallet>
        <TextBase copyID="IROPS_REFUNDS_ZENQWALLET" fontColor="TextSeconday" />
        <TextBase textType="largeTitle3" hasEqualFigures isMasked>
          {refundLabel(totalOf(tickets, 'walletCredit'), currency)}
        </TextBase>
        <AppButton appearance="outline" copyID="IROPS_REFUNDS_BOOK_NOW" onPress={goToBooking} />
      </Wallet>
    );
  // One row stands for the whole refund: with two cards in fops it carries the number of the first
  // and the full refundTotal. Without any, the title names the original payment instead.
  return (
    <CardList>
      <PriceRow
        icon={<CustomIcon name="SystemAmenitiesCreditCard24" color={colors.Text.TextPrimary} />}
        title={fops[0] ? 'IROPS_BONUS_CARD' : 'IROPS_REFUNDS_ORIGINAL_PAYMENT'}
        titleOptions={{ number: fops[0]?.fop }}
        amount={refundLabel(refundTotal, currency)}
        isMasked
      />
    </CardList>
  );
}

function ReturnedPoints({ refund }: Controller) {
  const { colors } = useTheme();
  // Depends on the tickets alone, so the row can appear beside any chosen form. The comparison
  // below yields false for 0, which React skips; a bare 0 would be rendered as a string outside a
  // text component, which React Native does not allow.
  const points = returnedPointsOf(refund.tickets);
  return (
    points > 0 && (
      <CardList>
        <PriceRow
          icon={<CustomIcon name="SystemRedeemPoints24" color={colors.Text.TextPrimary} />}
          title="IROPS_REFUNDS_PAID_WITH_POINTS"
          amount={pointsLabel(points)}
        />
      </CardList>
    )
  );
}

/** The trip shows a refund of some of the tickets, and had no more to say of the others. */
function PartlyRefunded({ currentFlight, ending, goToContact, goToTrip, refund }: Controller) {
  // Without an ending this is undefined, and both lists below then come out empty.
  const refunded = ending && refundedOf(refund, ending).tickets;
  // Runs over the tickets twice, first for true and then for false, so the order of that array
  // decides which list is which. With tickets A, B and C of which A and C went through, done holds
  // the name numbers of A and C, and open that of B. The match is by identity, so refundedOf has
  // to return the very objects in refund.tickets. The defaults cover a refund without tickets.
  const [done = [], open = []] = [true, false].map((isDone) =>
    refund.tickets
      ?.filter((ticket) => refunded?.includes(ticket) === isDone)
      .map(({ passenger }) => fullNameNumber(passenger.nameNumber)),
  );
  // Expects full name numbers, the form that fullNameNumber gave to both lists above.
  const namesOf = (nameNumbers: string[]): string =>
    nameNumbers.map((each) => currentFlight.getPassengerBasicInfoByNameNumber(each).firstName).join(', ');
  // Who has just been refunded was still company for the children.
  const party = currentFlight.passengers2.map((passenger) => ({
    nameNumber: passenger.passengerNameNumber,
    isRefunded: passenger.isRefunded() && !done.includes(passenger.passengerNameNumber),
  }));
  // If Ann was refunded just now and her child Ben was not, Ann enters the party as not refunded
  // but stands in done as chosen, so Ben can be found to be left without an adult. Had she been
  // marked as refunded already, this refund would not show as the one that left him alone. One
  // such child is enough to change the text.
  const leavesChild = withoutAdult(useMinute(), currentFlight, party, done).length > 0;
  return (
    <FlowScreen
      testID="refundPartly"
      footer={
        <>
          <AppButton copyID="IROPS_NON_ELIGIBLE_CONTACT" onPress={goToContact} />
          <AppButton appearance="text" copyID="IROPS_CONFIRMATION_GO_TRIP" onPress={goToTrip} />
        </>
      }
    >
      <Outcome
        kind="warning"
        title="IROPS_REFUNDS_PARTLY_TITLE"
        detail={leavesChild ? 'IROPS_REFUNDS_PARTLY_CHILDREN' : 'IROPS_REFUNDS_PARTLY'}
        detailOptions={{ done: namesOf(done), open: namesOf(open) }}
        isMasked
      />
    </FlowScreen>
  );
}

/** The refund was refused or its end is unknown; or there was none to send, as on a page that was loaded anew. */
function NotRefunded(controller: Controller) {
  const { ending, goToTickets, goToTrip, hasChanged, isNotShown, leave, lookAgain, retry } = controller;
  // After this return there is an ending, which the reading of its kind further down relies on.
  if (!ending)
    return (
      <FlowScreen footer={<AppButton copyID="IROPS_CONFIRMATION_GO_TRIP" onPress={goToTrip} />}>
        <Outcome
          kind="empty"
          icon="SystemWallet24"
          title="IROPS_REFUNDS_NOTHING_TITLE"
          detail="IROPS_REFUNDS_NOTHING"
        />
      </FlowScreen>
    );
  // Checked before the cases of doubt, so a refund that has changed offers only the way back to
  // the tickets and no retry, whatever the kind of its ending.
  if (hasChanged)
    return (
      <FlowScreen
        testID="refundChanged"
        footer={<AppButton copyID="IROPS_REFUNDS_SEE_CHANGE" onPress={goToTickets} />}
      >
        <Outcome kind="warning" title="IROPS_REFUNDS_CHANGED_TITLE" detail="IROPS_REFUNDS_CHANGED" />
      </FlowScreen>
    );
  // An unknown end offers lookAgain in place of retry, so the traveller is not invited to send a
  // refund twice while the first may have gone through.
  const isUnknown = ending.kind === 'unknown';
  // Both doubts share the title, the testID and the way to the trip. They differ in the detail and
  // the first button: not shown offers retry, as a plain refusal does. Only the refusal has leave
  // as its second button, for another way to be refunded.
  const isInDoubt = isUnknown || isNotShown;
  const doubt = isUnknown ? 'IROPS_REFUNDS_UNKNOWN' : 'IROPS_REFUNDS_NOT_SHOWN';
  return (
    <FlowScreen
      testID={isInDoubt ? 'refundUnknown' : 'refundRefused'}
      footer={
        <>
          <AppButton
            copyID={isUnknown ? 'IROPS_REFUNDS_LOOK_AGAIN' : 'GENERAL_ERROR_BUTTON_TRY'}
            onPress={isUnknown ? lookAgain : retry}
          />
          <AppButton
            appearance="text"
            copyID={isInDoubt ? 'IROPS_CONFIRMATION_GO_TRIP' : 'IROPS_REFUNDS_OTHER_WAY'}
            onPress={isInDoubt ? goToTrip : leave}
          />
        </>
      }
    >
      <Outcome
        kind="warning"
        title={isInDoubt ? 'IROPS_REFUNDS_UNKNOWN_TITLE' : 'IROPS_REFUNDS_REFUSED_TITLE'}
        detail={isInDoubt ? doubt : 'IROPS_REFUNDS_REFUSED'}
      />
    </FlowScreen>
  );
}

const Wallet = styled(Card)`
  gap: 8px;
`;
