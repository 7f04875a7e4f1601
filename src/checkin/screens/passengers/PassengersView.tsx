/*
 * Draws the step in which passengers are ticked for check-in, wholly from what usePassengerList
 * returns. That list object is spread into both the groups and the footer, so a tick, the button's
 * count and the rows share one state. Its flags pick between placeholders, an error with a retry,
 * and the groups: those who can be ticked, those who must go to the airport, those without an
 * answer and those already in. The agreement sheet sits outside the screen and is opened through
 * the ref from useInfantAgreement.
 */
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ErrorHandlerRetry } from '@/design-system/components/errors/ErrorHandlerRetry';
import { CardList, Column, Row, Texts } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ChildrenAgreementSheet } from './ChildrenAgreementSheet';
import { PassengerCheckinComplete } from './PassengerCheckinComplete';
import { PassengerElegible } from './PassengerElegible';
import { PassengerName } from './PassengerName';
import { PassengerNotElegible } from './PassengerNotElegible';
import { useInfantAgreement, usePassengerList } from './usePassengerList';

/**
 * Upper bound on skeleton rows: a party of 12 gets 9, a party of 2 gets 2.
 */
const MOST_PLACEHOLDERS = 9;

/** The first step of check-in: who goes on. */
export function PassengersView() {
  const agreementRef = useInfantAgreement();
  const list = usePassengerList();
  return (
    <>
      <FlowScreen
        heading={list.showError ? undefined : list.heading}
        detail={list.route}
        footer={list.showPassengerSelection && <Continue {...list} />}
      >
        {list.showError && <ErrorHandlerRetry onRefresh={list.askAgain} />}
        {list.showPassengerSelection && <PassengerSelection {...list} />}
        {list.isLoading && (
          <Column $gap={8} testID="passengersLoading">
            {list.totalPassengers.slice(0, MOST_PLACEHOLDERS).map((nameNumber) => (
              <Skeleton key={nameNumber} width="100%" height={76} />
            ))}
          </Column>
        )}
      </FlowScreen>
      <ChildrenAgreementSheet ref={agreementRef} />
    </>
  );
}

/**
 * Taken from the hook's return type, so a field renamed there fails to compile here.
 */
type List = ReturnType<typeof usePassengerList>;

/**
 * Lays out the four groups in a fixed order. A later group gets its own heading only when an
 * earlier one has somebody in it; otherwise the screen's heading, from headingOf, already says the
 * same and would be repeated. A row in the first group lists the flights left only once some
 * flight is done, since before that every flight is still to come. Its box is disabled for
 * somebody who is ready but not selectable, whereas one with documents missing is not disabled by
 * this.
 */
const PassengerSelection = ({ askAgain, choice, openBoardingPass, progressOf, toggle }: List) => (
  <>
    <CardList>
      {choice.elegible.map((nameNumber) => (
        <PassengerElegible
          key={nameNumber}
          passengerNameNumber={nameNumber}
          countMissing={choice.countMissing(nameNumber)}
          flightsLeft={progressOf(nameNumber).done.length > 0 ? progressOf(nameNumber).left : []}
          isSelected={choice.chosen.includes(nameNumber)}
          isPaxDisabled={choice.isPaxReadyForCKI(nameNumber) && !choice.isPaxSelectable(nameNumber)}
          onToggle={() => toggle(nameNumber)}
        />
      ))}
    </CardList>
    <CardList heading={choice.elegible.length > 0 ? 'CKI_CHECKINHUB_AT_AIRPORT' : undefined}>
      {choice.notElegible.map((nameNumber) => (
        <PassengerNotElegible
          key={nameNumber}
          passengerNameNumber={nameNumber}
          refused={choice.refusedOf(nameNumber)}
        />
      ))}
    </CardList>
    {choice.unanswered.length > 0 && (
      <Column $gap={8}>
        <CardList
          heading={
            choice.elegible.length + choice.notElegible.length > 0 ? 'CKI_CHECKINHUB_UNANSWERED' : undefined
          }
        >
          {choice.unanswered.map((nameNumber) => (
            <Row key={nameNumber}>
              <Texts>
                <PassengerName nameNumber={nameNumber} />
                <TextBase copyID="CKI_CHECKINHUB_UNANSWERED_DETAIL" fontColor="TextSeconday" />
              </Texts>
            </Row>
          ))}
        </CardList>
        <AppButton appearance="outline" copyID="GENERAL_ERROR_BUTTON_TRY" onPress={askAgain} />
      </Column>
    )}
    <CardList
      heading={
        choice.elegible.length + choice.notElegible.length + choice.unanswered.length > 0
          ? 'CKI_CHECKINHUB_ALREADY_IN'
          : undefined
      }
    >
      {choice.checkedIn.map((nameNumber) => (
        <PassengerCheckinComplete
          key={nameNumber}
          passengerNameNumber={nameNumber}
          {...progressOf(nameNumber)}
          onPress={() => openBoardingPass(nameNumber)}
        />
      ))}
    </CardList>
  </>
);

/**
 * Picks the one footer button, and the order of the tests matters. With nobody eligible there is
 * nothing to continue with, so it leads back to the trip. With eligible passengers but none ready,
 * it leads to adding what is missing.
 */
function Continue({ addMissing, backToTrip, choice: { chosen, elegible, ready }, goOn }: List) {
  if (elegible.length === 0) return <AppButton copyID="CKI_CHECKIN_BACK_TO_TRIP" onPress={backToTrip} />;
  if (ready.length === 0) return <AppButton copyID="CKI_CHECKINHUB_ADD_MISSING" onPress={addMissing} />;
  // At least one passenger is ready from here on. With no ticks the button stays visible but
  // disabled, under the plain label; with two ticks the label takes count 2.
  return (
    <AppButton
      copyID={chosen.length > 0 ? 'CKI_CHECKINHUB_CONTINUE_WITH' : 'CKI_CHECKIN_CONTINUE'}
      copyIDOptions={{ count: chosen.length }}
      isDisabled={chosen.length === 0}
      onPress={goOn}
    />
  );
}
