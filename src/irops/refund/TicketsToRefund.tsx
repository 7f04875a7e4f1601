/*
 * Loads what the tickets of a trip can be refunded for and lets the traveller choose whose to give
 * back. The controller begins a refund in the reservation flow, waits for the quote, and either
 * hands on its tickets or leaves the screen with a refusal. The list is mounted only after
 * loading; its selection hook turns the chosen name numbers into rows, a total and the refund that
 * is stored before the next step opens. Passengers who would be left without an adult are worked
 * out anew on each render and join the choice without being stored in it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { CopyOptions } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { goBack } from '@/core/navigation/leaveScreen';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useDisabledNavigationBack } from '@/core/navigation/useDisabledNavigationBack';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { LoaderContainer } from '@/design-system/components/containers/LoaderContainer';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import { GeneralLoader } from '@/design-system/components/loaders/GeneralLoader';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useLeaveWithTrip } from '@/reservation/data/useLeaveWithTrip';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { IROPS } from '@/telemetry/screens/boundaries';
import type { IropsParams } from '../routes';
import { useIropsViewModel } from '../rules/useIropsViewModel';
import { HeaderIrops } from '../shell/HeaderIrops';
import { IropsBoundary } from '../shell/IropsBoundary';
import { useTimeoutAfterFetching } from '../shell/useTimeoutAfterFetching';
import { ButtonRebook } from './ButtonRebook';
import { withoutAdult } from './companions';
import { GivenUpFlights } from './GivenUpFlights';
import { PassengersTicketsToRefundItem } from './PassengersTicketsToRefundItem';
import type { QuotedTicket } from './quote';
import type { TicketRow } from './tickets';
import { isOpen, refundLabel, rowsOf, totalOf } from './tickets';
import { needsLogin, useRefundsEligibility } from './useRefundsEligibility';

type Props = ScreenProps<IropsParams, 'TicketsToRefund'>;

/** The first step of a refund: whose tickets. */
export const TicketsToRefund = (props: Props) => (
  <IropsBoundary boundaryType={IROPS.TICKETS_REFUND}>
    <TicketsToRefundComponent {...props} />
  </IropsBoundary>
);

/** The tickets as they can be refunded. Leads back by itself where there turn out to be none. */
function useTicketsToRefundController({ navigation, route }: Props) {
  useLeaveWithTrip();
  const { lastName, reservationCode } = useFlightDetail().currentFlight;
  const { isCommercial } = useIropsViewModel({ currentPnrCode: reservationCode, lastName });
  const { isErrorNotEligibleForRefund, isError, isFetching, quote, tellRefusal } = useRefundsEligibility({
    automaticFetch: true,
    involuntaryExchange: true,
    isCommercial: isCommercial ?? false,
  });
  const { setRefund } = useReservationFlow();
  // A new fetch with a quote already at hand does not count as loading. The list stays mounted
  // then, and the traveller's choice with it.
  const isLoading = isFetching && !quote;
  // The steps that follow lie above this one, and change what can still be refunded: only the step in sight tells.
  const isFocused = useIsFocused();
  // Holds back navigation only during the first load and only in sight; without the focus a
  // covered step could block the ones above it.
  useDisabledNavigationBack({ isDisabledAllStack: isLoading && isFocused });

  const exchangeType = route.params?.exchangeType;
  // Begins with neither tickets nor an option. As an effect event it uses the current setRefund,
  // while the effect below runs only for another trip or another type of exchange.
  const begin = useEffectEvent(() => setRefund({ exchangeType, reservationCode }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another trip is another refund
  useEffect(() => begin(), [exchangeType, reservationCode]);

  // Waits for a running fetch to finish, so an earlier failure is not acted on while a new answer
  // is on its way.
  const hasEnded = isFocused && !isFetching && (isError || isErrorNotEligibleForRefund);
  const leave = useEffectEvent(() => {
    // After an error no quote is handed over, even if one is still held from an earlier fetch.
    tellRefusal(isError ? undefined : quote);
    goBack(navigation);
  });
  // Runs when hasEnded changes and not on every render, so one ending is told once and goes back
  // one step.
  useEffect(() => {
    if (hasEnded) leave();
  }, [hasEnded]);

  // An ended quote still counts as loading, which keeps the loader up while the screen leaves
  // instead of showing a list that can't be used.
  return { exchangeType, isLoading: isLoading || hasEnded, tickets: quote?.tickets ?? [] };
}

function TicketsToRefundComponent(props: Props) {
  const { exchangeType, isLoading, tickets } = useTicketsToRefundController(props);
  const { timePassedMessage } = useTimeoutAfterFetching({ customTime: 30_000, isFetching: isLoading });
  return (
    <>
      <HeaderIrops title="IROPS_REFUNDS_RETURN_FLIGHT" hiddeContact={isLoading} showBackButton={!isLoading} />
      {isLoading ? (
        <LoaderContainer>
          <GeneralLoader descriptionLoading={timePassedMessage} />
        </LoaderContainer>
      ) : (
        <Tickets exchangeType={exchangeType} tickets={tickets} navigation={props.navigation} />
      )}
    </>
  );
}

interface TicketsProps extends Pick<Props, 'navigation'> {
  exchangeType?: 'involuntary' | 'voluntary';
  tickets: QuotedTicket[];
}

/**
 * The state holds name numbers only, and everything else is derived on each render, so the choice
 * outlives new row objects. The initial choice is read once, at mounting, and needs the tickets to
 * be there by then; the parent sees to that by showing the loader first.
 */
function useTicketSelection({ exchangeType, navigation, tickets }: TicketsProps) {
  const { currentFlight } = useFlightDetail();
  const { setRefund } = useReservationFlow();
  const rows = rowsOf(currentFlight, tickets);
  const open = rows.filter(isOpen);
  // Who travels alone has nobody to choose, so their ticket is chosen already.
  const [chosen, setChosen] = useState(rows.length === 1 ? open.map(({ nameNumber }) => nameNumber) : []);
  // If Ann is ticked and nobody else is left to fly with her child Ben, Ben is in tied though not
  // in chosen. Ticking Ann off releases him again, because nothing about him was stored.
  const tied = withoutAdult(useMinute(), currentFlight, rows, chosen);
  // Goes through the open rows, so a tied passenger who can't be refunded is not counted, and one
  // who is both ticked and tied is counted once. Tied rows are matched by identity, so
  // withoutAdult must return the row objects it was given.
  const chosenRows = open.filter((row) => chosen.includes(row.nameNumber) || tied.includes(row));
  const chosenTickets = chosenRows.flatMap((row) => row.tickets);
  // The currency of the first quoted ticket is used for the total of all chosen ones.
  const currency = tickets[0]?.currency;
  const refundTotal = totalOf(chosenTickets, 'total');
  return {
    rows,
    /** Who goes along, because nobody would be left to fly with them. */
    tied,
    isEverybody: open.length > 0 && chosenRows.length === open.length,
    hasSeveral: open.length > 1,
    hasUnRefundableItem: rows.some((row) => !isOpen(row) && !row.isRefunded),
    passengerNameNumberSelected: chosenRows.map(({ nameNumber }) => nameNumber),
    total: refundLabel(refundTotal, currency),
    // Changes the ticked passengers only, not the tied ones. The updater form lets quick presses
    // build on each other: A and then B from an empty choice give A and B, also before a render in
    // between.
    toggle: (nameNumber: string): void =>
      setChosen((before) =>
        before.includes(nameNumber) ? before.filter((each) => each !== nameNumber) : [...before, nameNumber],
      ),
    // Takes in open rows only, so passengers who can't be refunded stay out of the choice; false
    // empties it.
    toggleAll: (isChosen: boolean): void =>
      setChosen(isChosen ? open.map(({ nameNumber }) => nameNumber) : []),
    handleContinuePress: (): void => {
      if (needsLogin()) return;
      // Missing entries in fops are dropped while the lists are flattened into one. For the whole
      // trip, tickets refunded earlier count as done: with A refunded before, choosing B and C
      // gives true, and choosing B alone gives false.
      setRefund({
        reservationCode: currentFlight.reservationCode,
        exchangeType,
        currency,
        refundTotal,
        fops: chosenTickets.flatMap(({ fops }) => fops.flatMap((each) => each ?? [])),
        tickets: chosenTickets,
        isWholeTrip: tickets.every((ticket) => ticket.refunded || chosenTickets.includes(ticket)),
      });
      // Has to come after setRefund, because the next step goes back by itself when it is in focus
      // and finds no tickets in the flow.
      navigation.navigate(IropsScreens.REFUND_OPTIONS);
    },
  };
}

/** Whom the chosen ones take along. Who can't be refunded here must not be left behind either, so nobody goes on. */
function Children({ tied }: { tied: TicketRow[] }) {
  const stuck = tied.filter((row) => !isOpen(row));
  // Those who can't be refunded take over the message. With Ben open and Mia not, only Mia is
  // named, the count is 1 and the text is the one for being stuck; with both open, both are named.
  const named = stuck.length > 0 ? stuck : tied;
  const options: CopyOptions = {
    count: named.length,
    names: named.map(({ firstName }) => firstName).join(', '),
  };
  // The frame is rendered also when there is nobody to name; only the text within it comes and
  // goes.
  return (
    <News>
      {named.length > 0 && (
        <TextBase
          copyID={stuck.length > 0 ? 'IROPS_REFUNDS_CHILDREN_STUCK' : 'IROPS_REFUNDS_CHILDREN'}
          copyIDOptions={options}
          textType="callout1"
          align="center"
          isMasked
        />
      )}
    </News>
  );
}

function Tickets(props: TicketsProps) {
  const list = useTicketSelection(props);
  const translate = useTranslate();
  // This list includes the tied passengers, unlike the state called chosen in the hook, so their
  // boxes show as ticked too.
  const { passengerNameNumberSelected: chosen } = list;
  // The total is left out until somebody is chosen. Going on needs at least one passenger and no
  // tied one who can't be refunded; with nobody tied, the second condition holds by itself, since
  // every is true for an empty list.
  return (
    <FlowScreen
      testID="ticketsToRefund"
      heading="IROPS_REFUNDS_SELECT_TICKETS"
      detail="IROPS_REFUNDS_APOLOGIZE"
      footer={
        <TotalFooter
          label="IROPS_REFUNDS_TOTAL"
          amount={(chosen.length > 0 && list.total) || undefined}
          testID="refundTotal"
        >
          <Children tied={list.tied} />
          <GivenUpFlights />
          <AppButton
            copyID="IROPS_REFUNDS_CONTINUE"
            isDisabled={chosen.length === 0 || !list.tied.every(isOpen)}
            onPress={list.handleContinuePress}
          />
          <ButtonRebook screen={IropsScreens.TICKETS_REFUND} />
        </TotalFooter>
      }
    >
      {list.hasUnRefundableItem && (
        <TextBase copyID="IROPS_REFUNDS_TOAST_NON_REFUNDABLE" fontColor="TextSeconday" />
      )}
      <CardList>
        {list.hasSeveral && (
          <PassengersTicketsToRefundItem
            name={translate('IROPS_REFUNDS_SELECT_ALL')}
            isChecked={list.isEverybody}
            onPress={() => list.toggleAll(!list.isEverybody)}
          />
        )}
        {list.rows.map((row) => (
          <PassengersTicketsToRefundItem
            key={row.nameNumber}
            {...row}
            isChecked={chosen.includes(row.nameNumber)}
            isDisabled={!isOpen(row)}
            isTied={list.tied.includes(row)}
            onPress={() => list.toggle(row.nameNumber)}
          />
        ))}
      </CardList>
    </FlowScreen>
  );
}
