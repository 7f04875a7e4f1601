/*
 * Runs the offers on Home against a test backend: where an offer leads, what shows while services
 * fail or have nothing to give, and what analytics and the marketing cloud are told. Most tests go
 * through visitHome, which renders the small Home below and then logs a member in; faults and
 * switches are set on the backend before that, so that they are in place for the first requests.
 * The last three render only the view listener or a hook.
 */
import { changeStorefront } from '@backend/control';
import { act, screen, waitFor } from '@testing-library/react-native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { sendViewOf, ViewNames } from '@/core/navigation/viewEvents';
import { EventNames } from '@/member/personalisation/personalisation';
import ViewEvents, { useMCPersonViewModel } from '@/member/personalisation/ViewEvents';
import { vendorLog } from '@/platform/vendorLog';
import { backend } from '@/testing/backend';
import { LUIS, logIn } from '@/testing/member';
import { press } from '@/testing/press';
import { renderAppHook, renderScreen } from '@/testing/render';
import { useDeviceDateChange } from '../perso/useDeviceDateChange';
import { HeroCard } from './HomeHero';
import HomeOffer from './HomeOffer';
import HomeOffers from './HomeOffers';

/** The app has the switches and the profile before anything shows. */
function Home() {
  useStorefront(true);
  return (
    <>
      <ViewEvents />
      <HeroCard onOffer={() => undefined} />
      <HomeOffer />
      <HomeOffers />
    </>
  );
}

async function visitHome() {
  const { navigation } = renderScreen(<Home />);
  await logIn(LUIS);
  return navigation;
}

/**
 * The bodies of the requests to the personalisation service so far. Clicks and page views both
 * arrive there and are told apart by click, action and flags.
 */
const asked = (): { flags?: { noCampaigns?: boolean }; click?: object; action?: string }[] =>
  backend.calls('personalisation').map(({ body }) => body as object);

test('an offer leads to the search for it, and its press is counted once', async () => {
  const navigation = await visitHome();
  await press('Fly to Cancún');
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'BottomTabNavigationView',
    params: { screen: 'Booking', params: { screen: 'Booker', params: { iata: 'CUN' } } },
  });
  // The app does not wait for the click metric, so the test has to. Comparing the whole list makes
  // a second click fail.
  await waitFor(() =>
    expect(asked().flatMap(({ click }) => click ?? [])).toEqual([
      {
        campaignId: 'local-Weekly deals',
        experienceId: 'local-Weekly deals-1',
        iata: 'CUN',
        promotionType: 3,
      },
    ]),
  );
  expect(vendorLog.of('analytics', 'logEvent').map(({ args }) => args)).toContainEqual([
    'select_promotion',
    expect.objectContaining({
      currency: 'MXN',
      items: [expect.objectContaining({ discount: 2499, item_name: 'CUN', price: 1899 })],
    }),
  ]);
});

test('where offers are sold on the website, the traveler is asked before leaving', async () => {
  changeStorefront({ redirectPersoWeb: true }, backend.world);
  const navigation = await visitHome();
  await press('Fly to Cancún');
  await screen.findByText('This page opens outside the app.');
  await press('Cancel');
  // Tested is the route the screen was rendered in, so cancelling has led nowhere.
  expect(navigation.getCurrentRoute()?.name).toBe('Tested');
});

test.each<[string, string, object]>([
  ['the marketing cloud is down', 'personalisation', { status: 500 }],
  ['the editors answer nonsense', 'cmsPersoService', { status: 200, body: { items: [7] } }],
])('while %s, a member sees what the airline promotes to their level', async (_what, service, fault) => {
  backend.next(service, { ...fault, times: 99 });
  await visitHome();
  await screen.findByText('Gold members board first');
  // Absence is checked only after the promotion has appeared; right after the render these lines
  // would pass because nothing had loaded yet.
  expect(screen.queryByText('Two flights to Gold')).toBeNull();
  expect(screen.queryByText('For you')).toBeNull();
});

test('editors who offer nothing, or only a picture, are no failure', async () => {
  backend.next('cmsPersoService', { body: {}, times: 9 });
  backend.next('promotions', { body: { promos: [{ promo: { allUsers: true, image: 'a.png' } }] }, times: 9 });
  await visitHome();
  await screen.findByText('All offers');
  expect(screen.queryByText(/We couldn’t load your offers/)).toBeNull();
});

test('what could not be loaded is asked for again at a press', async () => {
  // Only the promotions keep failing, so the offer that appears after the press must come from
  // asking the personalisation service again.
  backend.next('personalisation', { status: 500 });
  backend.next('promotions', { status: 500, times: 99 });
  await visitHome();
  await press(/We couldn’t load your offers/);
  await screen.findByRole('button', { name: 'Fly to Cancún' });
});

test('while the level is unknown, a member sees only what is for everybody', async () => {
  // Without the card the level is missing, and without personalisation there is no destination to
  // offer, so Home is left with the promotions marked for all users.
  for (const service of ['personalisation', 'fetchDigitalCard'])
    backend.next(service, { status: 500, times: 99 });
  await visitHome();
  await screen.findByText('A weekend in the city');
  expect(screen.queryByText('Fly now, earn double')).toBeNull();
});

test('the marketing cloud hears of each view of a member, again on a return, and of no guest', async () => {
  // Requests that are no page view yield an empty array, which flatMap drops.
  const views = () => asked().flatMap(({ action, flags }) => (flags?.noCampaigns && action) || []);
  const view = (name: string) => act(async () => sendViewOf(name, 'en'));
  renderScreen(<ViewEvents />);
  await view('Home');
  await logIn(LUIS);
  await waitFor(() => expect(views()).toHaveLength(1));
  // The login reports the page already open. Of the three views that follow, the second Home in a
  // row adds nothing, so the list ends at three entries.
  for (const name of ['Booker', 'Home', 'Home']) await view(name);
  await waitFor(() =>
    expect(views()).toEqual(['Home', 'Booker', 'Home'].map((name) => `App IOS - Vista pagina ${name}`)),
  );
});

test('what happens on a view goes with it', async () => {
  await logIn(LUIS);
  const { result } = renderAppHook(useMCPersonViewModel);
  const eventData = { eventName: EventNames.ADD_TO_CART, user: { id: 'cart' } };
  await act(async () => result.current.sendViewEvent(ViewNames.VIEW_BOOKER, 'es', { eventData }));
  await waitFor(() => expect(asked()).toHaveLength(1));
  expect(asked()[0]).toMatchObject({
    flags: { noCampaigns: true },
    source: { locale: 'es_MX' },
    ...eventData,
  });
  // The dotted path looks inside user: the event's own user goes out as given, without attributes
  // added to it.
  expect(asked()[0]).not.toHaveProperty('user.attributes');
});

test('a new day is noticed once', () => {
  const onChange = jest.fn();
  const { rerender } = renderAppHook(() => useDeviceDateChange(onChange));
  rerender({});
  expect(onChange).not.toHaveBeenCalled();
  // The clock moves on by 86,400,000 milliseconds, one day. The first render after that must call
  // onChange, the second must not.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 86_400_000);
  rerender({});
  rerender({});
  // Restored before the check, so that a failing check cannot leave the clock moved.
  clock.mockRestore();
  expect(onChange).toHaveBeenCalledTimes(1);
});
