/*
 * Drives the trips screen of the redemption stack through the whole ancillaries navigator against
 * a faked backend, and checks the two pure pieces beneath it with tables of cases. The screen
 * tests share openTrips, which logs a member in, adds trips by code and renders the stack with
 * TRIPS_FOUND in front. From there they press rows and buttons by their visible text, then look at
 * the text that follows, the store or the current route. Changes to a trip go through
 * backend.world, so the screen learns of them by asking.
 */
import { changeTrip } from '@backend/control';
import { withBag } from '@backend/extras/bags';
import { changeReservation } from '@backend/reservations/reservations';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import AncillariesStack from '@/app/navigation/AncillariesStack';
import { queryClient } from '@/core/cache/queryClient';
import { translate } from '@/core/copy/translate';
import { readState } from '@/core/store/access';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { ANA, LUIS, logIn } from '@/testing/member';
import { WithStorefront } from '@/testing/payments';
import { renderScreen } from '@/testing/render';
import { addTrip } from '@/testing/trips';
import { RedemptionBenefit } from '../common/redemptionBenefit';
import { getCommentReason, ReservationsEligibility } from './eligibilityBenefits';

const { BAG, SEAT } = RedemptionBenefit;

// The same code can read differently by benefit, and without a benefit the bag wording is
// expected. A code that isn't known must give undefined, not the raw code.
test.each([
  ['CLASSIC_TIER_LEVEL', SEAT, 'Your level has no free seat'],
  ['CLASSIC_TIER_LEVEL', BAG, 'Your level has no free bag'],
  ['CLASSIC_TIER_LEVEL', undefined, 'Your level has no free bag'],
  ['PASSENGER_NOT_IN_RESERVATION', BAG, 'Your member number isn’t on this trip'],
  ['LEG_REMAINING_TIME_240_OPERATING_CARRIER_AF', BAG, 'The flight leaves too soon'],
  ['OPERATING_CARRIER_AF', SEAT, 'Another airline operates the flight'],
  ['SOMETHING_NEW', BAG, undefined],
  ['', SEAT, undefined],
])('the reason "%s" for a %s reads: %s', (code, benefit, text) => {
  const reason = getCommentReason(code, benefit);
  expect(reason && translate(reason)).toBe(text);
});

// One leg that is eligible is enough for the trip, yet the reason of a refused leg is still
// reported: A refused and the next leg eligible gives true with 'A'. A leg that has a reason but
// no isEligible is passed over, so the last case gives 'B'.
test.each([
  [
    [
      { isEligible: false, reason: 'A' },
      { isEligible: false, reason: 'B' },
    ],
    false,
    'A',
  ],
  [[{ isEligible: false, reason: 'A' }, { isEligible: true }], true, 'A'],
  [[{ reason: 'A' }, { isEligible: false, reason: 'B' }], false, 'B'],
])('a trip with the legs %j can take the benefit: %s', (bookedLegCollection, isEligible, reason) => {
  const trip = new ReservationsEligibility({ reservationCode: 'X', bookedLegCollection });
  expect([trip.isEligible(), trip.getReason()]).toEqual([isEligible, reason]);
});

/** The account brings two trips of Ana's that lack her number. */
async function openTrips(redemptionBenefit: RedemptionBenefit, codes: string[] = [], account = ANA) {
  await logIn(account);
  for (const code of codes) await addTrip(code);
  return renderScreen(
    <WithStorefront>
      <AncillariesStack />
    </WithStorefront>,
    {
      route: 'ANCILLARIES_STACK',
      params: {
        screen: 'REDEMPTIONS_STACK',
        params: { screen: 'TRIPS_FOUND', params: { redemptionBenefit } },
      },
    },
  );
}

/**
 * Takes the last match, because a text can stand on the screen more than once.
 */
const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1) as never);

test('the free bag is used on the trip that is chosen, and a trip that can’t take it says why', async () => {
  const { navigation } = await openTrips(BAG, ['STBY11', 'TIER16']);
  await screen.findByText('Which trip is your free bag for?');
  // The first 'Why not?' belongs to another trip, so the second is taken.
  const [, onStandby] = await screen.findAllByLabelText('Why not?');
  fireEvent.press(onStandby as never);
  await screen.findByText('Standby trips have no free bag');
  await press('MEX to CUN');
  await press('Continue to baggage');
  await screen.findByText('What are you taking?');
  // Proves that going on made the chosen trip the current one in the store before the baggage
  // screen used it.
  expect(readState().reserveFlow.currentPnrCode).toBe('TIER16');
  await waitFor(() => expect(screen.getAllByText('Get it free')).toHaveLength(2));

  // Used on one leg, it is used for the trip.
  const bag = { benefit: 'isRedemptionTier', code: '08K', passengerNameNumber: '01.01' } as const;
  // If withBag gives nothing back, the record stays as it was.
  changeReservation('TIER16', backend.world, (record) => {
    const legCode = record.bookedLegCollection[0]?.legCode ?? '';
    return withBag(record, { ...bag, legCode }) ?? record;
  });
  // Going back puts the trips screen in focus again, which triggers a new question. Four rows are
  // then refused: the account's two trips and the two added here.
  act(() => navigation.goBack());
  // Two trips may go to the same place.
  await waitFor(() => expect(screen.getAllByText(/2\d{3} Not available on this trip$/)).toHaveLength(4));
});

test('a canceled trip takes no free bag', async () => {
  // Both flights are canceled before the screen opens, so its first answer already concerns a
  // canceled trip.
  for (const flight of [1, 2]) changeTrip({ code: 'TIER16', flight, isCancelled: true }, backend.world);
  await openTrips(BAG, ['TIER16']);
  // Each trip is asked about by itself.
  await waitFor(() => expect(screen.getAllByLabelText('Why not?')).toHaveLength(3));
  fireEvent.press(screen.getAllByLabelText('Why not?').at(-1) as never);
  await screen.findByText('Your flights on this trip are canceled');
});

// No trip codes are passed, so the list stays empty. The source name in the route is the one that
// the controller hands to navigateToAddTrip.
test('without a trip it offers to add one', async () => {
  const { navigation } = await openTrips(SEAT, [], LUIS);
  await press('Add a trip');
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'Modal',
    params: { sourceScreen: 'Redemptions' },
  });
});

underEachFault(
  'the eligibility of the trips',
  { service: 'benefitEligibility' },
  async ({ mend, strike }) => {
    // The fault has to be in place before the screen opens, or the first question would succeed.
    strike();
    await openTrips(SEAT, ['TIER16']);
    await screen.findByText('We couldn’t check your trips');
    // It asks anew for each trip of the account that comes.
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    // Looked for a second time once nothing is being fetched, so that a message that vanishes with
    // a later question doesn't pass.
    await screen.findByText('We couldn’t check your trips');
    // Mended before the press, since the retry would otherwise meet the same fault.
    mend();
    await press('Try again');
    await waitFor(() => expect(screen.getAllByText('MEX to CUN')).toHaveLength(2));
  },
);
