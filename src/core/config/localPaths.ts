import type { BaseUrl } from './urls';

/** Paths of the families on the local back end; the CMS one must not hold "/cms/", which file addresses drop. */
export const LOCAL_PATHS: Record<BaseUrl, string> = {
  ANCILLARIES: 'api/ancillaries/',
  BOOKING: 'api/booking/',
  CHECKIN: 'api/checkin/',
  CMS_URL: 'api/content/',
  IROPS: 'api/irops/',
  LOYALTY: 'api/loyalty/',
  MCP_API_URL: 'api/personalisation/',
  MYTRIPS: 'api/mytrips/',
  PAYMENTS: 'api/payments/',
  PROFILE: 'api/profile/',
  WEB: 'web/',
};

/** Paths of the providers that are none of the airline's families. */
export const LOCAL_PROVIDER_PATHS = { IDENTITY: 'api/identity/', PLACES: 'api/places/' };
