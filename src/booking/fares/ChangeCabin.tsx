/*
 * Lets the traveller change the cabins or the fares of the flights in the cart, on two tabs that
 * share one `useFareChoice` state. The controller turns the current wish into cabin cards, and a
 * press on a card puts a complete new wish back into that state. The fare tab and the footer read
 * the same state, so the total follows either tab. The confirm button hands `booked` to
 * `checkAncillaries`, and the callback given to `useConfirmFares` leads on to the review of the
 * itinerary.
 */
import { useContext, useState } from 'react';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column, Divider } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import { AppToggle } from '@/design-system/components/selection/AppToggle';
import { TextBase } from '@/design-system/components/text/TextBase';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { SvgIconCached } from '@/reservation/leg-card/fare-family/SvgIconCached';
import { BookingHeader } from '../funnel/BookingHeader';
import { navigateChangeCabinToReviewItinerary } from '../funnel/navigateBooking';
import { FlightType } from '../model/searchAnswer';
import type { BookingFlowParams } from '../routes';
import { Chip, Chips } from './Chips';
import { ChoiceCard } from './ChoiceCard';
import { getCabinOption } from './cabinOptions';
import { allCabins, getCabinConfig } from './cabins';
import { FlightFaresList } from './FlightFaresList';
import { FlightInfoCollapsible, FlightLine } from './FlightInfoCollapsible';
import { useConfirmFares } from './useConfirmFares';
import { useFareChoice } from './useFareChoice';

const { INBOUND, OUTBOUND } = FlightType;

/**
 * Derived from the hook, so a field added to the controller reaches `FlightCabinsList` and
 * `CabinGroup` without a second declaration to keep in step.
 */
type Controller = ReturnType<typeof useChangeCabinController>;

/** Another cabin, or another fare, for the flights that are in the cart. */
export function ChangeCabin() {
  const controller = useChangeCabinController();
  const { choice, isCabinActive, isReturnFlight, isSaving, setIsCabinActive, updateCabin } = controller;
  // The button is disabled while there is no `booked`, because `updateCabin` would then do
  // nothing.
  const footer = (
    <TotalFooter label="BKN_SELECT_FARE_TOTAL" amount={choice.total} testID="bknChangeCabin_lbl_total">
      <AppButton
        idTest="bknChangeCabin_btn_confirm"
        copyID="BKN_CHANGE_CABIN_CONFIRM"
        isDisabled={!choice.booked}
        isLoading={isSaving}
        onPress={updateCabin}
      />
    </TotalFooter>
  );
  // The footer goes away only on the fare tab, and only when `isEachRequestFailed` is set:
  // `FlightFaresList` then shows an error with its own retry. The cabin tab keeps its footer even
  // then.
  return (
    <>
      <BookingHeader title="BKN_CHANGE_CABIN_TITLE" />
      <FlowScreen footer={(isCabinActive || !choice.isEachRequestFailed) && footer}>
        <Chips role="tablist">
          <Chip
            label="BKN_CHANGE_CABIN_CABIN"
            isActive={isCabinActive}
            onPress={() => setIsCabinActive(true)}
          />
          <Chip
            label="BKN_CHANGE_CABIN_FARE"
            isActive={!isCabinActive}
            onPress={() => setIsCabinActive(false)}
          />
        </Chips>
        {isCabinActive ? (
          <FlightCabinsList {...controller} />
        ) : (
          <FlightFaresList choice={choice} isReturnFlight={isReturnFlight} />
        )}
      </FlowScreen>
    </>
  );
}

/**
 * Called once, in `ChangeCabin`, which passes the result down. A second call in a child would hold
 * a tab and a toggle of its own, apart from these.
 */
function useChangeCabinController() {
  const navigation = useNavigation<BookingFlowParams>();
  const isReturnFlight = useRoute<BookingFlowParams, 'ChangeCabin'>().params?.isReturnFlight === true;
  const { isDarkTheme } = useContext(GlobalThemeContext);
  const choice = useFareChoice();
  const { booked, currencyCode, rules, setWish, trip } = choice;
  // Without a setter this keeps the wish of the first render, so options are worked out against
  // the choice that the traveller came with. Reading `choice.wish` there instead would move the
  // starting point with each press.
  const [start] = useState(choice.wish);
  const [isCabinActive, setIsCabinActive] = useState(true);
  // Records only that the toggle was not turned off. Whether it shows as on depends on the cabins
  // too, in `isSameCabin` below.
  const [wantsSameCabin, setWantsSameCabin] = useState(true);
  const { checkAncillaries, isSaving } = useConfirmFares(() =>
    navigateChangeCabinToReviewItinerary(navigation, { currencyCode }),
  );

  // One fare for both flights takes the return into the departure's cabin.
  const { cabins, isSameFare } = choice.wish;
  // With one fare for both flights, a departure in cabin A and a return in B become A and A here.
  // This is a copy for display and for the options; the stored wish changes only through
  // `setWish`.
  const wish = {
    ...choice.wish,
    cabins: { ...cabins, INBOUND: isSameFare ? cabins.OUTBOUND : cabins.INBOUND },
  };
  // The cards and the toggle both go through here, so they judge by the same rules whether a cabin
  // can be had.
  const optionOf = (cabin: string, directions: readonly FlightType[]) =>
    getCabinOption(cabin, { directions, rules, start, trip, wish });

  // `isSameCabin` needs the toggle left on and equal cabins. Cabins A and A with the toggle off
  // still give a panel per flight, so that each can be changed alone; A and B give two panels even
  // if nobody touched the toggle.
  return {
    choice,
    isCabinActive,
    isReturnFlight,
    isSameCabin: wantsSameCabin && wish.cabins.OUTBOUND === wish.cabins.INBOUND,
    isSaving,
    setIsCabinActive,
    cabinText: (direction: FlightType) =>
      getCabinConfig(wish.cabins[direction], isDarkTheme, rules.cabins).cabinText,
    /** The three cabins, for the flights that change theirs together. */
    getCabinInformation: (directions: readonly FlightType[]) =>
      allCabins(rules.cabinListFromCMS).map(({ testID, value }) => {
        // One option covers all the given directions together. For both flights the card is marked
        // only if the wish has each of them in this cabin.
        const option = optionOf(value, directions);
        // The order counts: a field of `option` replaces one of the same name from the cabin's
        // configuration, and the fields written out below replace both.
        return {
          ...getCabinConfig(value, isDarkTheme, rules.cabins),
          ...option,
          fareText: rules.fareTitle(option.fareFamily),
          isSelected: directions.every((direction) => wish.cabins[direction] === value),
          // Stores the whole wish prepared with the option, so the price on the card and the
          // resulting choice come from one calculation.
          onPress: () => setWish(option.wish),
          testID,
        };
      }),
    /** Both flights go into the departure's cabin, else into the return's, else into one that both have. */
    onSwitchUpdate: (isOn: boolean) => {
      // Set before the early return, because with both flights already in one cabin this flag
      // alone switches between the shared list and the two panels. Turning the toggle off leaves
      // the cabins as they are.
      setWantsSameCabin(isOn);
      if (!isOn || wish.cabins.OUTBOUND === wish.cabins.INBOUND) return;
      // For a departure in A, a return in B and the cabins A, B and C, the candidates are A, B, A,
      // B, C; if A is disabled for the pair, B is taken. Repeats do no harm, since the first
      // usable one wins. The departure comes first only through the key order of `wish.cabins`,
      // which the copy above keeps.
      const shared = [
        ...Object.values(wish.cabins),
        ...allCabins(rules.cabinListFromCMS).map(({ value }) => value),
      ]
        .map((cabin) => optionOf(cabin, [OUTBOUND, INBOUND]))
        .find(({ isDisabled }) => !isDisabled);
      // If no cabin suits both flights the wish stays, the cabins still differ, and the toggle
      // goes on showing off.
      if (shared) setWish(shared.wish);
    },
    updateCabin: () => booked && checkAncillaries(booked),
  };
}

function FlightCabinsList(controller: Controller) {
  const { cabinText, choice, getCabinInformation, isReturnFlight, isSameCabin, onSwitchUpdate } = controller;
  const { inbound, outbound } = choice.trip;
  // Stands before the one-way return below, since hooks must run in the same order on each render.
  // The route's flag sets only the first value; later the headers decide.
  const [isReturnOpen, setIsReturnOpen] = useState(isReturnFlight);
  if (!inbound)
    return (
      <Column $gap={16}>
        <FlightLine flight={outbound} />
        <CabinGroup cabins={getCabinInformation([OUTBOUND])} />
      </Column>
    );

  // One boolean serves both panels, so one is open at a time. With `isReturnOpen` true, the
  // departure compares true with true and is collapsed, while the return compares true with false
  // and is open.
  const section = (direction: FlightType) => (
    <FlightInfoCollapsible
      title={direction === OUTBOUND ? 'BKN_REVIEW_ITINERARY_DEPARTURE' : 'BKN_REVIEW_ITINERARY_RETURN'}
      flight={direction === OUTBOUND ? outbound : inbound}
      chosen={cabinText(direction)}
      isCollapsed={isReturnOpen === (direction === OUTBOUND)}
      onPress={() => setIsReturnOpen(!isReturnOpen)}
    >
      <CabinGroup cabins={getCabinInformation([direction])} />
    </FlightInfoCollapsible>
  );
  return (
    <Column $gap={16}>
      <AppToggle
        testID="bknChangeCabin_swch_UseSameCabin"
        title="BKN_CHANGE_CABIN_SAME_CABIN"
        textType="callout1"
        value={isSameCabin}
        handleChange={onSwitchUpdate}
      />
      {isSameCabin ? (
        <>
          <TextBase
            idTest="bknChangeCabin_lbl_RTCabinAllFlights"
            copyID="BKN_CHANGE_CABIN_ALL_FLIGHTS"
            textType="title4"
            role="heading"
          >
            <TextBase idTest="bknChangeCabin_lbl_RTCabin" textType="title4">
              {cabinText(OUTBOUND)}
            </TextBase>
          </TextBase>
          <CabinGroup cabins={getCabinInformation([OUTBOUND, INBOUND])} />
        </>
      ) : (
        <>
          {section(OUTBOUND)}
          <Divider />
          {section(INBOUND)}
        </>
      )}
    </Column>
  );
}

/**
 * A cabin whose fare has no title still gets its card, only without the line that names the fare.
 */
function CabinGroup({ cabins }: { cabins: ReturnType<Controller['getCabinInformation']> }) {
  const translateNow = useTranslate();
  return (
    <Column $gap={8} role="radiogroup" aria-label={translateNow('BKN_CHANGE_CABIN_CABIN')}>
      {cabins.map((cabin) => (
        <ChoiceCard
          key={cabin.testID}
          testID={`bknChangeCabin_card_${cabin.value}`}
          icon={<SvgIconCached image={cabin.icon} width={24} height={24} color={cabin.color} />}
          title={translateNow(asIs(cabin.cabinText))}
          total={cabin.total}
          isDisabled={cabin.isDisabled}
          isSelected={cabin.isSelected}
          onPress={cabin.onPress}
        >
          <Column $gap={2}>
            <TextBase copyID={asIs(cabin.description)} />
            {cabin.fareText !== '' && (
              <TextBase
                copyID="BKN_CHANGE_CABIN_WITH_FARE"
                copyIDOptions={{ fare: cabin.fareText }}
                fontColor="TextSeconday"
              />
            )}
          </Column>
        </ChoiceCard>
      ))}
    </Column>
  );
}
