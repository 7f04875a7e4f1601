/*
 * Shows a card that invites to choose a meal and leads out of the app to do it. The card needs a
 * nearest trip within reach and a number of minutes left from the eligibility hook. The first
 * press for a leg opens a sheet that explains the choice; the button in the sheet notes in the
 * store that it was read and goes on, and later presses skip the sheet.
 */
import { useRef } from 'react';
import styled from 'styled-components/native';
import { askToLeaveTheApp } from '@/checkin/navigation/openExternalLinkWithConfirmation';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card, Column, Texts } from '@/design-system/components/flow/cards';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { tripPage } from '@/irops/shell/tripPage';
import { setHasBeenOpen, setReservationLeg } from '../store/mealPreselectModalSlice';
import { isOutOfReach } from '../trip/headerState';
import { useNearestHeader } from '../trip/useNearestHeader';
import type { NearestTrip } from '../trip/useNearestTrip';
import { useEligibilityMealPreSelect } from './useEligibilityMealPreSelect';

/** Invites the travellers of the front cabin to choose their meals. */
export default function MealPreSelectBanner() {
  // Without a trip, or with one out of reach, the invitation is not mounted, so its hooks don't
  // run either.
  const nearest = useNearestHeader();
  return nearest && !isOutOfReach(nearest.header) && <Invitation trip={nearest.trip} />;
}

const MINUTES_PER_HOUR = 60;
const MINUTES_PER_DAY = 24 * MINUTES_PER_HOUR;

function Invitation({ trip }: { trip: NearestTrip }) {
  const { lastName, reservationCode } = trip.reservation;
  const sheet = useRef<SheetModalControls>(null);
  const { firstName, minutesLeft } = useEligibilityMealPreSelect({ lastName, reservationCode });
  const { hasRead, onRead } = useExplanation(trip);
  // Null means no invitation, while 0 still shows one, with 0 days and 0 hours. The return stays
  // below the hooks, which React needs at each render.
  if (minutesLeft === null) return null;

  // Both parts are rounded down. For 3,000 minutes, 2 days take 2,880 and the remaining 120 make 2
  // hours; 59 minutes give 0 and 0.
  const time = {
    day: Math.floor(minutesLeft / MINUTES_PER_DAY),
    hour: Math.floor((minutesLeft % MINUTES_PER_DAY) / MINUTES_PER_HOUR),
  };
  // Closes the sheet before asking, so that it does not stay open behind the question; if it was
  // never mounted, that step does nothing. URLSearchParams escapes the name, so a space in it
  // can't break the address.
  const choose = (): void => {
    sheet.current?.dismiss();
    // No meal is chosen in the app.
    askToLeaveTheApp(`${tripPage()}?${new URLSearchParams({ 'last-name': lastName, pnr: reservationCode })}`);
  };
  // Built once for both the card and the sheet, which therefore show the same time.
  const available = (
    <Row>
      <CustomIcon name="SystemControlsSchedule16" />
      <TextBase
        copyID="TH_MODAL_BANNER_MEAL_PRESELECT_TIME_AVAILABLE"
        copyIDOptions={time}
        fontColor="TextSeconday"
      />
    </Row>
  );
  return (
    <Column $gap={12}>
      <TextBase
        copyID="TH_BANNER_MEAL_PRESELECT_TITLE_SECTION"
        copyIDOptions={{ name: firstName }}
        textType="title4"
        role="heading"
        isMasked
      />
      <Offer>
        <Row>
          <Texts>
            <TextBase copyID="TH_BANNER_MEAL_PRESELECT_HEADER" textType="headline" />
            {available}
          </Texts>
          <CustomIcon name="SystemAmenitiesDrinks48" />
        </Row>
        <AppButton
          appearance="outline"
          copyID="TH_MODAL_BANNER_MEAL_PRESELECT_BOTON"
          onPress={hasRead ? choose : () => sheet.current?.present()}
        />
      </Offer>
      <CustomBottomSheetModal ref={sheet} enableDynamicSizing stackBehavior="replace">
        <SheetBody>
          <Row>
            <CustomIcon name="SystemAmenitiesDrinks48" />
            <Texts>
              <TextBase copyID="TH_MODAL_MEAL_PRESELECT_HEADER" textType="title4" role="heading" />
              {available}
            </Texts>
          </Row>
          <TextBase copyID="TH_MODAL_MEAL_PRESELECT_DESCRIPTION" textType="body1" />
          <AppButton
            copyID="TH_MODAL_BANNER_MEAL_PRESELECT_BOTON"
            onPress={() => {
              // Noted before the question about leaving, so the next press skips the sheet even if
              // the traveller then stays.
              onRead();
              choose();
            }}
          />
        </SheetBody>
      </CustomBottomSheetModal>
    </Column>
  );
}

/** The sheet explains the choice once for each leg. */
function useExplanation({ leg: { legCode }, reservation: { reservationCode } }: NearestTrip) {
  // The store remembers one leg at a time, so reading about another replaces it. The comparison
  // joins reservation code and leg code with an underscore, and the slice has to store the same
  // form, or the sheet would open at each press.
  const dispatch = useAppDispatch();
  const { hasBeenOpen, reservationLeg } = useAppSelector((state) => state.mealPreselectModalSlice);
  return {
    hasRead: hasBeenOpen && reservationLeg === `${reservationCode}_${legCode}`,
    onRead: (): void => {
      // Both actions are needed, as hasRead asks for the flag and for the matching leg.
      dispatch(setReservationLeg({ reservationCode, legCode }));
      dispatch(setHasBeenOpen(true));
    },
  };
}

const Offer = styled(Card)`
  gap: 16px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;
