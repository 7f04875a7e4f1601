import type { Endpoint } from '../service';
import { answer, fieldsOf, header, refuse } from '../service';

/** The marketing cloud: what it would show a member next. */

interface PersonalisationRequest {
  action?: string;
  flags?: { noCampaigns?: boolean };
  user?: { attributes?: { emailAddress?: string; locale?: string } };
}

const product = (destination: string) => ({
  id: `MEX-${destination}`,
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

const campaign = (name: string, payload: Record<string, unknown>) => ({
  type: 'Campaign',
  campaignId: `local-${name}`,
  campaignName: name,
  campaignType: 'ServerSide',
  experienceId: `local-${name}-1`,
  experienceName: 'Experience 3',
  state: 'Published',
  userGroup: 'Default',
  templateNames: [],
  payload,
});

const DESTINATIONS = ['CUN', 'MID', 'SJD', 'MAD', 'JFK', 'OAX'];

/** Campaigns by the end of the action that names the view. */
const CAMPAIGNS: Record<string, object[]> = {
  'Vista pagina Home': [
    campaign('Next destination', { products: DESTINATIONS.map(product) }),
    campaign('Weekly deals', {
      LastBusqueda: 'CUN',
      promotions: [
        promotion('CUN', 'MX$1,899.00', 'MX$2,499.00'),
        promotion('MID', 'MX$1,349.00', 'MX$1,790.00'),
        promotion('SJD', 'MX$2,190.00', 'MX$2,880.00'),
      ],
    }),
  ],
  'Booker Destination': [campaign('Where to next', { products: DESTINATIONS.map(product) })],
};

const personalisation: Endpoint = {
  service: 'personalisation',
  family: 'MCP_API_URL',
  method: 'POST',
  path: '',
  handle: (call) => {
    if (!header(call, 'Authorization').startsWith('Basic ')) return refuse(401, 'UNAUTHORIZED');
    const { action = '', flags, user } = fieldsOf<PersonalisationRequest>(call);
    const wantsCampaigns = flags?.noCampaigns === false && !!user?.attributes?.emailAddress;
    const view = Object.keys(CAMPAIGNS).find((name) => action.endsWith(name)) ?? '';
    return answer({ campaignResponses: wantsCampaigns ? (CAMPAIGNS[view] ?? []) : [] });
  },
};

export const personalisationEndpoints = [personalisation];
