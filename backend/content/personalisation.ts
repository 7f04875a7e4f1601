/*
 * Plays a personalisation service behind a single POST address. A request must first carry one of
 * the known Basic logins; after that its flags, email and action decide which campaigns come back.
 * The campaigns are fixed objects, built when the module loads and looked up by the view that ends
 * the action's name. One member gets a different list on the home view.
 */
import { MEMBERS } from '../fixtures/members';
import type { Endpoint } from '../service';
import { answer, fieldsOf, header, refuse } from '../service';
import { setting } from '../settings';

/** The marketing cloud: what it would show a member next. */

interface PersonalisationRequest {
  action?: string;
  flags?: { noCampaigns?: boolean };
  user?: { attributes?: { emailAddress?: string; locale?: string } };
}

/**
 * The id defaults to the route, such as MEX-CUN. The extras pass an empty destination and use the
 * kind, "seats" or "baggage", as the id instead.
 */
const product = (destination: string, id = `MEX-${destination}`) => ({
  id,
  attributes: {
    archived: { value: false },
    destination: { value: destination, metadata: { gearId: '', lastUpdated: 0, provider: '' } },
    origin: { value: 'MEX', metadata: { gearId: '', lastUpdated: 0, provider: '' } },
    imageUrl: { value: '' },
    promotable: { value: true },
    status: { value: 'ACTIVE', metadata: { gearId: '', lastUpdated: 0, provider: '' } },
  },
  dimensions: { Legs: [], ProductType: [], Subregion: [] },
});

const promotion = (destination: string, price: string, priceMax: string) => ({
  id: `deal-${destination}`,
  destination,
  price,
  priceMax,
  currency: 'MXN',
});

const campaign = (name: string, payload: Record<string, unknown>, experienceName = 'Experience 3') => ({
  type: 'Campaign',
  campaignId: `local-${name}`,
  campaignName: name,
  campaignType: 'ServerSide',
  experienceId: `local-${name}-1`,
  experienceName,
  state: 'Published',
  userGroup: 'Default',
  templateNames: [],
  payload,
});

const DESTINATIONS = ['CUN', 'MID', 'SJD', 'MAD', 'JFK', 'OAX'];

/** Campaigns by the end of the action that names the view. */
const CAMPAIGNS: Record<string, object[]> = {
  'Vista pagina Home': [
    campaign('Next destination', { products: DESTINATIONS.map((code) => product(code)) }),
    campaign('Weekly deals', {
      LastBusqueda: 'CUN',
      promotions: [
        promotion('CUN', 'MX$1,899.00', 'MX$2,499.00'),
        promotion('MID', 'MX$1,349.00', 'MX$1,790.00'),
        promotion('SJD', 'MX$2,190.00', 'MX$2,880.00'),
      ],
    }),
  ],
  'Booker Destination': [campaign('Where to next', { products: DESTINATIONS.map((code) => product(code)) })],
  'Ancillary Home': [campaign('Extras', { products: ['seats', 'baggage'].map((kind) => product('', kind)) })],
};

/** Lucía is known by her last search alone. */
const LAST_SEARCH = [campaign('Last search', { LastBusqueda: 'CUN' }, 'Experience 2')];

/** The app has a user of its own on each platform; a browser counts as Android. */
const logins = ['ANDROID', 'IOS'].map((platform) => {
  // Builds names such as MARKETING_CLOUD_PERSONALIZATION_USER_ANDROID. The settings are read once,
  // on loading, so a later change does not reach the logins.
  const [user, password] = ['USER', 'PASSWORD'].map((what) =>
    setting(`MARKETING_CLOUD_PERSONALIZATION_${what}_${platform}`),
  );
  return `Basic ${btoa(`${user}:${password}`)}`;
});

const personalisation: Endpoint = {
  service: 'personalisation',
  family: 'MCP_API_URL',
  method: 'POST',
  path: '',
  handle: (call) => {
    // The whole header has to equal one of the prepared strings, and this is settled before the
    // body is read.
    if (!logins.includes(header(call, 'Authorization'))) return refuse(401, 'UNAUTHORIZED');
    const { action = '', flags, user } = fieldsOf<PersonalisationRequest>(call);
    // Campaigns need both an email that is not empty and noCampaigns set to false outright; a
    // request that leaves the flag out gets an empty list.
    const email = user?.attributes?.emailAddress;
    // Views and clicks come to the same address, and are only taken note of.
    if (flags?.noCampaigns !== false || !email) return answer({ campaignResponses: [] });
    // Only the end of the action is compared, so whatever stands before the view's name is
    // ignored. An unknown view becomes '', which has no entry and ends in an empty list.
    const view = Object.keys(CAMPAIGNS).find((name) => action.endsWith(name)) ?? '';
    // The last search replaces the home campaigns rather than joining them; on the other views
    // this member gets the same as everyone.
    const isLucia = email === MEMBERS.ORO.email && view === 'Vista pagina Home';
    return answer({ campaignResponses: isLucia ? LAST_SEARCH : (CAMPAIGNS[view] ?? []) });
  },
};

export const personalisationEndpoints = [personalisation];
