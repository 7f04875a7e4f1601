/*
 * Follows benefit sharing from the remarks written on a reservation to the card and the screens
 * behind it. Two tables check the parts that need no screen. Most other tests log a member in, add
 * a trip, render the card with its stack, and compare what is shown with what the backend has
 * stored or been asked. Held answers and failing services place an event between a request and its
 * answer, which is where a double write or a lost result would show.
 */
import { changeReservation, lateness, reservationOf } from '@backend/reservations/reservations';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { translate } from '@/core/copy/translate';
import { FriendsAndFamilyType } from '@/extras/benefits/eligibilityFF';
import { eligibilityKey } from '@/extras/benefits/useEligibilityFF';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { removeTripFromDevice } from '@/reservation/data/removing/removeTrips';
import { readReservations } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import { backend } from '@/testing/backend';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { ANA, LUIS, logIn } from '@/testing/member';
import { WithStorefront, withoutPausesBetweenLooks } from '@/testing/payments';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import FriendsAndFamily from './card/FriendsAndFamily';
import { sharingCardOf } from './card/sharingCard';
import { updatePNRFFTransformer } from './data/remarks';
import { renewSharing } from './data/renewSharing';
import FriendsAndFamilyStack from './FriendsAndFamilyStack';

withoutPausesBetweenLooks();

/**
 * The card table goes by the type alone and leaves the name number empty; the remarks table needs
 * the number, because each remark ends with it.
 */
const passenger = (type: string, nameNumber = '', ffTierLevel = 'GOLD') => ({
  friendsAndFamilyType: type,
  passengerInfo: { ffTierLevel },
  passengerNameNumber: nameNumber,
});

// A sharer already on record gets no second TOPTIER remark. Companions are numbered on from
// totalSelectedPaxs: with one chosen before, the next two are PLAA2 and PLAA3. PLATINUM is cut to
// PLA, while PH stays as it is.
test.each([
  [
    'a first share',
    '',
    'PLATINUM',
    0,
    ['FF/TOPTIER/PLA/DAY/01.01', 'FF/PLAA1/DAY/02.01', 'FF/PLAA2/DAY/03.01'],
  ],
  [
    'the sharer is on record',
    'FF/TOPTIER/PLA/20270301/01.01',
    'PLATINUM',
    1,
    ['FF/PLAA2/DAY/02.01', 'FF/PLAA3/DAY/03.01'],
  ],
  ['a short tier', '', 'PH', 0, ['FF/TOPTIER/PH/DAY/01.01', 'FF/PHA1/DAY/02.01', 'FF/PHA2/DAY/03.01']],
])('the remarks of %s', (_, remark, tier, totalSelectedPaxs, remarks) => {
  // Just after midnight where the phone is.
  const now = new Date(2027, 2, 5, 0, 1).getTime();
  const { bodyRQ } = updatePNRFFTransformer.toApiModel(now, {
    currentFlight: new FlightDetail({ remarks: [{ text: remark }] as never }),
    eligiblePaxs: [passenger('ELIGIBLE', '02.01'), passenger('ELIGIBLE', '03.01')],
    topTierPax: passenger('TOP_TIER', '01.01', tier),
    totalSelectedPaxs,
  });
  // The day must be the phone's own: in a zone ahead of UTC, one minute past midnight on 5 March
  // is still 4 March in UTC.
  expect(bodyRQ.remarks).toEqual(remarks.map((text) => text.replace('DAY', '20270305')));
});

const { ADD_FFN, ELIGIBLE, NON_ELIGIBLE, SELECTED, TOP_TIER } = FriendsAndFamilyType;
const [SHARE, SEE, MINE, GET] = [
  'Share benefits',
  'See shared benefits',
  'See my benefits',
  'Get the benefits',
];

// The first type is the member's, the list holds the others. One selected companion leaves 2 - 1 =
// 1 place, so an eligible one can still be shared with; two leave none, so the sharer can only
// look and an eligible member is offered nothing.
test.each([
  [TOP_TIER, [ELIGIBLE], SHARE],
  [TOP_TIER, [ADD_FFN], SHARE],
  [TOP_TIER, [SELECTED, ELIGIBLE], SHARE],
  [TOP_TIER, [SELECTED], SEE],
  [TOP_TIER, [SELECTED, SELECTED, ELIGIBLE], SEE],
  [TOP_TIER, [NON_ELIGIBLE], undefined],
  [SELECTED, [ELIGIBLE], MINE],
  [ELIGIBLE, [], GET],
  [ELIGIBLE, [SELECTED, SELECTED], undefined],
  [NON_ELIGIBLE, [ELIGIBLE], undefined],
])('to a %s with %j the trip offers: %s', (mine, others, button) => {
  // The member is part of the party too, and as the same object, so an eligible member is also
  // found among the eligible.
  const me = passenger(mine);
  const all = [me, ...others.map((type) => passenger(type))];
  const ofType = (type: string) => all.filter(({ friendsAndFamilyType }) => friendsAndFamilyType === type);
  const selected = ofType(SELECTED);
  const card = sharingCardOf({
    me,
    selected,
    eligible: ofType(ELIGIBLE),
    withoutNumber: ofType(ADD_FFN),
    placesLeft: 2 - selected.length,
  });
  // Without a card there is no title to translate, and undefined is compared as it is.
  expect(card && translate(card.buttonTitle)).toBe(button);
});

/**
 * The login comes first, then the trip is added and opened, so the card finds both when it
 * renders. Waiting for the card also proves that the sharing is known, since nothing is drawn
 * before there is a sharer. The navigation is returned for tests that check where the member ends
 * up.
 */
async function openCard(code: string, account = ANA) {
  await logIn(account);
  await addTrip(code);
  openTrip(code);
  const { navigation } = renderScreen(
    <WithStorefront>
      <FriendsAndFamily currentLegCode={{ leg: { fareFamily: 'BASIC' } } as LegEntry} />
    </WithStorefront>,
    { route: 'TRAVEL_HUB_STACK', screens: { FRIENDS_AND_FAMILY_STACK: FriendsAndFamilyStack } },
  );
  await screen.findByTestId('benefit-sharing');
  return navigation;
}

/**
 * Waits for the text, so that a press also serves as a check that the step before has finished.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
/**
 * Reads what the backend has stored, not what the app shows. Other remarks are dropped, and an
 * unknown trip gives an empty list.
 */
const remarksOf = (code: string) =>
  reservationOf(code, backend.world)?.remarks.flatMap(({ text }) => (text?.startsWith('FF/') ? text : [])) ??
  [];
/**
 * Counts requests, where remarksOf counts what was kept; a double write could show in one and not
 * in the other.
 */
const writes = () => backend.calls('updateRemarks').length;

describe('with one companion', () => {
  test('one press shares once, and the companion gets the free bag', async () => {
    await openCard('SHAR20');
    const release = holdAnswers('updateRemarks');
    await press(SHARE);
    // The first write is still without an answer here, which is when a second press could do harm.
    await press(SHARE);
    await waitFor(() => expect(writes()).toBe(1));
    await release();
    await screen.findByText('Luis has your benefits on this trip.');
    // One request carries two remarks, one for the sharer and one for the companion.
    expect([writes(), remarksOf('SHAR20').length]).toEqual([1, 2]);
    expect(reservationOf('SHAR20', backend.world)?.passengers[1]?.passengerInfo.beneficiaryTier).toBe(
      'PLATINUM',
    );
  });

  test('the way back ends at the trip that lies below', async () => {
    const navigation = await openCard('SHAR20');
    await press(SHARE);
    await screen.findByText('Benefits shared');
    fireEvent.press(screen.getByRole('button', { name: 'Back' }));
    // The whole sharing stack must be gone, not just its top screen, or a further step back would
    // lead into it again.
    expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['TRAVEL_HUB_STACK']);
  });

  test('who leaves the trip and comes back while it is written can’t write it twice', async () => {
    await openCard('SHAR20');
    const release = holdAnswers('updateRemarks');
    await press(SHARE);
    await waitFor(() => expect(writes()).toBe(1));
    // Unmounting throws away whatever the card itself remembered, so the knowledge of a write
    // under way has to outlive it.
    screen.unmount();
    await openCard('SHAR20');
    fireEvent.press(screen.getByRole('button', { name: SHARE }));
    // Gives a second write time to go out while the first is still held; without this pause the
    // count below could be right too early.
    await settle();
    await release();
    await screen.findByText('See shared benefits');
    expect([writes(), remarksOf('SHAR20').length]).toEqual([1, 2]);
  });

  underEachFault(
    'the sharing itself',
    { service: 'updateRemarks', takesSilence: true, writes: true },
    async ({ isHandled, mend, strike }) => {
      await openCard('SHAR20');
      strike();
      await press(SHARE);
      // Some faults are overcome without the member's help and go straight to the result. For the
      // others the failure must be told, nothing may be stored, and a second press after mending
      // must succeed.
      if (!isHandled) {
        await screen.findByText('Something went wrong');
        expect([remarksOf('SHAR20'), screen.queryByText('Benefits shared')]).toEqual([[], null]);
        mend();
        await press('Close');
        await press(SHARE);
      }
      await screen.findByText('Benefits shared');
      // Two remarks and not four: trying again must not add to what an earlier attempt wrote.
      expect(remarksOf('SHAR20')).toHaveLength(2);
    },
  );

  test('what is written holds although the trip can’t be read again', async () => {
    await openCard('SHAR20');
    const release = holdAnswers('updateRemarks');
    await press(SHARE);
    await waitFor(() => expect(writes()).toBe(1));
    // Set while the write is still held, so that it meets the reading that follows the write and
    // not the one that opened the card.
    backend.next('reservation', { status: 500, times: 9 });
    await release();
    await screen.findByText('Luis has your benefits on this trip.');
  });

  test('who shared on another phone is not asked to share again', async () => {
    await openCard('SHAR20');
    // Changed after the card was drawn, which therefore still offers to share. The press has to
    // find out the present state before it writes.
    changeReservation('SHAR20', backend.world, (record) => ({
      ...record,
      passengers: record.passengers.map((each, index) =>
        index === 1
          ? { ...each, passengerInfo: { ...each.passengerInfo, beneficiaryTier: 'PLATINUM' } }
          : each,
      ),
    }));
    await press(SHARE);
    await screen.findByText('Benefits shared');
    expect(writes()).toBe(0);
  });
});

describe('with a party to choose from', () => {
  // Only the beginning of the name is matched, because a box may say more than the passenger's
  // name.
  const box = (name: string) => screen.getByRole('checkbox', { name: new RegExp(`^${name}`) });
  const enter = async (account: string) => {
    fireEvent.changeText(await screen.findByLabelText('Member number'), account);
    await settle();
    await press('Add the number');
    await settle();
  };

  // In this party a press on the card opens the choice of companions instead of writing at once.
  async function openSelection(account = ANA) {
    const navigation = await openCard('SHAR21', account);
    await press(SHARE);
    await screen.findByText('Who gets your benefits?');
    return navigation;
  }

  test('a missing number is added, and two at most are chosen', async () => {
    await openSelection();
    await press('Add');
    await enter('100000017');
    await screen.findByText('Another passenger has this number');
    // A number that is already on the trip is refused on the phone, before any request goes out.
    expect(backend.calls('ffnassociation')).toEqual([]);
    await enter('500654321');
    await screen.findByText('Check the member number');
    await enter('000500654322');
    await screen.findByText('Member 500654322');
    // Twelve digits were typed, eleven are sent, and the screen shows the number without leading
    // zeros. The last call is the one to look at, since the number tried before may have been sent
    // as well.
    expect(backend.calls('ffnassociation').at(-1)?.body).toEqual({
      accountNumber: '00500654322',
      loyaltyProgram: 'ZQ',
      pnr: 'SHAR21',
    });

    // Three boxes are pressed, but the third has no effect: the button counts two, and Eva is not
    // named in the result.
    for (const name of ['Luis Garcia', 'Pedro Garcia', 'Eva Garcia']) fireEvent.press(box(name));
    await press('Share with 2 companions');
    await screen.findByText('Luis and Pedro have your benefits on this trip.');
  });

  test('a number that was taken is not called wrong when the trip can’t be read again', async () => {
    await openSelection();
    await press('Add');
    // Set only once the choice is open, so the failure hits the reading after the number was
    // taken.
    backend.next('reservation', { status: 500, times: 9 });
    await enter('500654322');
    await screen.findByText('The member number is on this trip now');
  });

  test('a number that was taken is not called missing while the trip shows it late', async () => {
    await openSelection();
    // The backend takes the number at once but shows it on the trip only much later.
    backend.world.of(lateness).seconds = 600;
    await press('Add');
    await enter('500654322');
    await screen.findByText('The member number is on this trip now');
    await screen.findByText(/^Member number added/);
    expect(screen.queryByText('Member number missing')).toBeNull();
    // Until the trip shows the number, Pedro can be neither chosen nor asked for it again.
    expect(box('Pedro Garcia')).toBeDisabled();

    screen.unmount();
    // Ends the delay, so that the reopened trip shows the number.
    backend.world.of(lateness).before = [];
    await openSelection();
    await screen.findByText('Member 500654322');
  });

  test('a companion of a higher level takes over the sharing', async () => {
    const navigation = await openSelection();
    await press('Add');
    await enter('300000031');
    await screen.findByText('Pedro has the highest level now and can share benefits');
    await screen.findByText('Pedro has the highest level');
    // The member is no longer the one who shares, so the choice closes and the trip is shown
    // again.
    expect(navigation.getCurrentRoute()?.name).toBe('TRAVEL_HUB_STACK');
  });
});

test('a trip that is removed while its sharing is asked for stays removed', async () => {
  const trip = await addTrip('CKIN02');
  const answer = holdAnswers('reservation');
  // Not awaited: the trip has to be removed while this request is still open. Only then is the
  // answer let go and the renewal waited for.
  const renewed = renewSharing(trip);
  await act(() => removeTripFromDevice('CKIN02'));
  await act(answer);
  await act(() => renewed);
  // The late answer may bring back neither the reservation nor the eligibility that belongs to it.
  expect(readReservations()).toEqual([]);
  expect(queryClient.getQueryData(eligibilityKey('CKIN02'))).toBeUndefined();
});

test('a companion may take the benefits that are on offer', async () => {
  await openCard('SHAR20', LUIS);
  screen.getByText('You get them. This can’t be undone.');
  await press(GET);
  await screen.findByText('You have Ana Sofia’s benefits on this trip.');
  // The same two remarks are written as when the sharer does it.
  expect(remarksOf('SHAR20')).toHaveLength(2);
  // The cached eligibility must know of it too, or the offer could be made a second time.
  expect(queryClient.getQueryData(eligibilityKey('SHAR20'))).toMatchObject({ beneficiariesSelected: true });
});
