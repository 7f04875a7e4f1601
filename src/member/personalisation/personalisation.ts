import { BASEURL, ConfigManager } from '@/core/config/urls';
import { service } from '@/core/requests/service';
import { aGoodStatus } from '@/core/validation/expected';
import { isIOS } from '@/platform/device';
import type { Attributes } from '@/platform/vendors';
import type { Campaign } from './campaigns';
import { aCampaignAnswer } from './campaigns';

// One address of the marketing cloud takes three kinds of request, which it tells apart by their `flags`.

const platform = isIOS ? 'IOS' : 'Android';

const [user, password] = isIOS
  ? [
      process.env.EXPO_PUBLIC_MARKETING_CLOUD_PERSONALIZATION_USER_IOS,
      process.env.EXPO_PUBLIC_MARKETING_CLOUD_PERSONALIZATION_PASSWORD_IOS,
    ]
  : [
      process.env.EXPO_PUBLIC_MARKETING_CLOUD_PERSONALIZATION_USER_ANDROID,
      process.env.EXPO_PUBLIC_MARKETING_CLOUD_PERSONALIZATION_PASSWORD_ANDROID,
    ];

const base64 = (text: string): string =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''));

const common = {
  url: () => ConfigManager.getURL(BASEURL.MCP_API_URL),
  method: 'POST',
  headers: () => ({
    Authorization: `Basic ${base64(`${user ?? ''}:${password ?? ''}`)}`,
    'Content-Type': 'application/json',
  }),
} as const;

/** Names the view in every request. */
const actionOf = (viewName: string): string => `App ${platform} - ${viewName}`;

const sourceOf = (locale: string, action: string) => ({
  application: platform,
  channel: 'Server',
  locale,
  pageType: action,
});

export interface ExperienceRequest {
  email: string;
  /** "en_US" or "es_MX". */
  locale: string;
  /** One of `ViewNames`. */
  viewName: string;
  /** For monitoring alone, as is the trip that was on show. */
  persoAttributes?: Attributes;
  reservationContext?: { reservationCode: string; lastName: string };
}

/** The campaigns that the marketing cloud would show a member on a view. */
export const fetchExperiencePerso = service<ExperienceRequest, { campaignResponses: Campaign[] }, Campaign[]>(
  {
    ...common,
    name: 'experiencePerso',
    body: ({ email, locale, viewName }) => {
      const action = actionOf(viewName);
      return {
        action,
        flags: { noCampaigns: false },
        source: sourceOf(locale, action),
        user: { attributes: { emailAddress: email, locale } },
      };
    },
    expects: aCampaignAnswer,
    answer: ({ campaignResponses }) => campaignResponses,
    event: {
      recorder: 'general',
      eventType: 'mobileRequestEventsCKI',
      customAttributes: ({ persoAttributes }) => persoAttributes ?? {},
      names: ({ reservationContext }) => reservationContext ?? {},
    },
  },
);

/** What the marketing cloud calls the events that may go with a view. */
// Kept, though nothing uses it yet.
export const EventNames = {
  ADD_TO_CART: 'Agregar al carrito',
  REMOVE_FROM_CART: 'Remover del carrito',
  CART_ABANDONED: 'Carrito abandonado',
  SEARCH_DESTINATION: 'Destino de búsqueda',
} as const;

interface ViewRequest {
  email: string;
  ffn: string;
  locale: string;
  viewName: string;
  /** What happened on the view; it takes the place of whatever is sent under the same name. */
  eventData?: object;
}

/** Tells which screen the member is on. */
export const fetchMcPerso = service<ViewRequest>({
  ...common,
  name: 'viewPerso',
  body: ({ email, eventData, ffn, locale, viewName }) => {
    const action = actionOf(viewName);
    return {
      action,
      flags: { noCampaigns: true },
      source: sourceOf(locale, action),
      user: { attributes: { ffn_dn_id: ffn, id: email } },
      ...eventData,
    };
  },
  expects: aGoodStatus,
  event: null,
});

/** Tells that the member has pressed an offer. */
export const fetchMetricPerso = service<{ email: string; viewName: string; eventData: object }>({
  ...common,
  name: 'metricPerso',
  body: ({ email, eventData, viewName }) => ({
    source: { channel: 'Server', pageType: actionOf(viewName) },
    user: { id: email },
    ...eventData,
  }),
  expects: aGoodStatus,
  event: null,
});
