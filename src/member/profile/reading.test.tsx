/*
 * Runs the hooks for profile, tracker and digital card against a test backend, through login,
 * logout, late answers and failures. The hooks are mounted first and the login comes after, so
 * they have to react to the session. Each test then compares what the hooks return with the calls
 * that the backend received and with what the vendor log holds. Failures are either queued before
 * the login, when nothing is held yet, or struck after `open` has waited for data.
 */
import { MEMBERS } from '@backend/fixtures/members';
import { act, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { readState } from '@/core/store/access';
import { vendorLog } from '@/platform/vendorLog';
import { QualtricsCustomProperties as Property } from '@/telemetry/surveys/properties';
import { backend } from '@/testing/backend';
import { holdAnswers, underEachFault } from '@/testing/faults';
import { settle } from '@/testing/lifecycle';
import { ANA, LUIS, logIn, logOut } from '@/testing/member';
import { renderAppHook } from '@/testing/render';
import { recordedAs } from '@/testing/vendors';
import { useDigitalCardViewModel } from '../card/useDigitalCardViewModel';
import { readMemberSession } from '../session/memberSession';
import { useProfileTrackerViewModel } from '../tiers/useProfileTrackerViewModel';
import { useProfileData } from './useProfileData';

/**
 * The three hooks run in one component, so a test sees them side by side in the same render.
 */
const useMember = () => ({
  profile: useProfileData(),
  tracker: useProfileTrackerViewModel(),
  card: useDigitalCardViewModel(),
});

async function open(account: string) {
  // Each hook is mounted twice, as when two parts of a screen use it. The second spread replaces
  // the first in the result, but both copies are alive, so a hook that asked for data per mount
  // would show up as a second call.
  const { result } = renderAppHook(() => ({ ...useMember(), ...useMember() }));
  await logIn(account);
  // Waits until all three sources have data. Returning earlier would let a fault strike while
  // there is still nothing to keep.
  await waitFor(() =>
    expect(Object.values(result.current).every(({ isCacheData }) => isCacheData)).toBe(true),
  );
  return result;
}

/**
 * Calls come in order and a later value replaces an earlier one of the same name, so this is what
 * marketing knows at the moment of asking.
 */
const attributes = () =>
  Object.fromEntries(vendorLog.of('marketingCloud', 'setAttribute').map(({ args }) => args));

test('a login reads everything once, and tells trips, consent and marketing who it is', async () => {
  await open(ANA);
  await waitFor(() =>
    expect(attributes()).toMatchObject({
      FirstName: 'ANA SOFIA',
      Puntos: '5000',
      tier: 'Platino',
      LoginApp: 'True',
    }),
  );
  // Gives a late duplicate request the time to appear before the calls are counted.
  await settle();
  const services = ['fetchProfile', 'fetchTracker', 'fetchDigitalCard', 'contactability'];
  expect(services.map((name) => backend.calls(name).length)).toEqual([1, 1, 1, 1]);
  // The session keeps just these four fields of a companion; `toEqual` would fail on a passport or
  // a phone number beside them.
  expect(readMemberSession()?.travelers).toEqual([
    { firstName: 'LUIS', lastName: 'PEREZ', dateOfBirth: '2015-03-01', wheelchair: true },
  ]);
  expect(backend.calls('contactability')[0]?.body).toMatchObject({
    pasoIdentificador: 'Loggin',
    ffNumber: ANA,
    token: null,
    passengers: [{ nombre: 'ANA SOFIA GARCIA', paisResidencia: 'MEX', tipoPasajero: 'Adulto' }],
  });

  const survey = Object.fromEntries(vendorLog.of('survey', 'setString').map(({ args }) => args));
  expect(survey).toMatchObject({ [Property.PFFN_NUMBER]: ANA, [Property.COUNTRY_OF_RESIDENCE]: 'MEX' });

  expect([recordedAs('ProfileData').length, recordedAs('contactability').length]).toEqual([1, 1]);
  // Both events are turned into one text, so a personal value is found at whatever depth it hides.
  // The pattern covers the passport number, names, birth date, phone and mail of the member and
  // her companion.
  const told = JSON.stringify([recordedAs('ProfileData'), recordedAs('contactability')]);
  expect(told).not.toMatch(/A1234567|SOFIA|PEREZ|1990-05|5550100|ana@/);
  expect(JSON.stringify(vendorLog.of('feedback', 'setCustomParameters'))).not.toMatch(
    /A1234567|PEREZ|1990-05/,
  );

  await logOut();
  // The login flag must have changed from True to False; the older value is still in the log, but
  // the last one wins in `attributes`.
  await waitFor(() => expect(attributes()).toMatchObject({ LoginApp: 'False', logOut: 'True' }));
});

test('answers that arrive after a logout leave nothing to the next member', async () => {
  const { result } = renderAppHook(useMember);
  // Only the profile is held back. The tracker still answers, which proves below that the login
  // had got as far as reading data.
  const release = holdAnswers('fetchProfile');
  await logIn(ANA);
  await waitFor(() => expect(result.current.tracker.spanishTier).toBe('PLATINO'));
  await logOut();
  // The answer is let go after the logout on purpose: it belongs to a member who has left, and
  // must not fill the store.
  await release();
  expect([readState().profileSlice.profileData, result.current.tracker.spanishTier]).toEqual([null, '']);
  // The profile never arrived while she was logged in, so no consent request may go out for her.
  expect(backend.calls('contactability')).toEqual([]);

  await logIn(LUIS);
  // The next member sees his own name and figures, so the late answer has not blocked his reading
  // either.
  await waitFor(() => expect(result.current.profile.profileDataUiModel.getFullName()).toBe('LUIS GARCIA'));
  expect(result.current.tracker.profileTrackerUiModel).toMatchObject({ tier: 'ORO', accountBalance: 12_345 });
});

test('tracker and card tell of the same member', async () => {
  const { card, tracker } = (await open(MEMBERS.ORO.accountNumber)).current;
  // The graph tells what is missing for the tier above gold. Points come as formatted text,
  // segments as a plain number.
  expect(tracker.profileTrackerUiModel?.dataToGraph).toEqual({
    copy: 'ZQR_TRACKERS_LEVEL_UP',
    nextTierCopy: 'ZQR_TIER_PLATINUM',
    points: '25,000',
    segments: 19,
  });
  expect(card).toMatchObject({
    englishTier: 'GOLD',
    firstCobrand: 'ZQXGLD',
    colorBackgroundTier: tracker.colorBackgroundTier,
  });
  // `getDate` reads local time. A last day of the month parsed as midnight UTC would read as the
  // 30th west of Greenwich.
  expect(card.digitalCardUiModel.validThrough?.getDate()).toBe(31);
  expect(card.name).toBe(`${MEMBERS.ORO.firstName} ${MEMBERS.ORO.lastName}`);
});

test('a first failure of the tracker shows, asks for feedback once, and a refresh mends it', async () => {
  // Queued before the login, so that the very first reading fails and there are no older figures
  // to fall back on.
  backend.next('fetchTracker', { status: 500 });
  const { result } = renderAppHook(useProfileTrackerViewModel);
  await logIn(ANA);
  // `hasFetchedOnce` with no cached data tells a failed first reading from one that is still under
  // way.
  await waitFor(() =>
    expect(result.current).toMatchObject({ isError: true, hasFetchedOnce: true, isCacheData: false }),
  );
  // The form must open once for the failure, not once per render, so the hooks are left to come to
  // rest before counting.
  await settle();
  expect(vendorLog.of('feedback', 'showForm')).toHaveLength(1);
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current).toMatchObject({ isError: false, spanishTier: 'PLATINO' }));
});

test('a tracker that fails after a logout asks nobody for feedback', async () => {
  renderAppHook(useProfileTrackerViewModel);
  backend.next('fetchTracker', { status: 500 });
  const release = holdAnswers('fetchTracker');
  await logIn(ANA);
  // The request has to be on its way before the logout; otherwise there would be no failure left
  // to arrive late, and the test would pass for nothing.
  await waitFor(() => expect(backend.calls('fetchTracker')).toHaveLength(1));
  await logOut();
  await release();
  expect(vendorLog.of('feedback', 'showForm')).toEqual([]);
});

underEachFault('the profile that is held stays', { service: 'fetchProfile' }, async ({ strike }) => {
  const view = await open(ANA);
  // The fault strikes after `open`, because the first reading must succeed for a profile to be
  // held at all.
  strike();
  await act(() => queryClient.refetchQueries({ queryKey: ['profileData'] }));
  // Waits for the error first. The passports are there from the start, so checking them sooner
  // would prove nothing about the failed reading.
  await waitFor(() => expect(view.current.profile.isErrorGetProfileData).toBe(true));
  expect(view.current.profile.profileDataUiModel.passport).toHaveLength(2);
});

underEachFault('the figures that are held stay', { service: 'fetchTracker' }, async ({ strike }) => {
  const view = await open(ANA);
  strike();
  await act(() => view.current.tracker.refetch());
  // Error and held data are both true here, unlike after a failed first reading, where
  // `isCacheData` is false.
  await waitFor(() => expect(view.current.tracker).toMatchObject({ isError: true, isCacheData: true }));
  expect(view.current.tracker.profileTrackerUiModel?.accountBalance).toBe(5000);
});

underEachFault(
  'the card that is held stays while it is tried again',
  { service: 'fetchDigitalCard' },
  async ({ strike }) => {
    const view = await open(ANA);
    strike();
    // The refetch is not awaited, since the state of interest lies in the middle: one attempt has
    // failed, the next is still to come, and so `isError` is false. Waiting for the end would miss
    // it.
    await act(async () => void view.current.card.refetch());
    await waitFor(() =>
      expect(view.current.card).toMatchObject({ failureCount: 1, isError: false, tier: 'PLATINO' }),
    );
  },
);
