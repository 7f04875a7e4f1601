import type { EnvironmentName } from './environment';
import { getEnvironment } from './environment';
import { localAddress } from './localAddress';

/** The back-end families. */
export const BASEURL = {
  ANCILLARIES: 'ANCILLARIES',
  BOOKING: 'BOOKING',
  CHECKIN: 'CHECKIN',
  CMS_URL: 'CMS_URL',
  IROPS: 'IROPS',
  LOYALTY: 'LOYALTY',
  MCP_API_URL: 'MCP_API_URL',
  MYTRIPS: 'MYTRIPS',
  PAYMENTS: 'PAYMENTS',
  PROFILE: 'PROFILE',
  WEB: 'WEB',
} as const;

export type BaseUrl = keyof typeof BASEURL;

type UrlTable = Partial<Record<EnvironmentName, Record<BaseUrl, string>>>;

/** Ends a base address in "/"; the marketing cloud's is a whole address, to which nothing is added. */
const complete = (family: BaseUrl, address: string): string =>
  address.endsWith('/') || family === BASEURL.MCP_API_URL ? address : `${address}/`;

/** The bundler writes each setting into the code by its full name, so they are spelt out one by one. */
const fromBuild: Record<BaseUrl, string | undefined> = {
  ANCILLARIES: process.env.EXPO_PUBLIC_URL_ANCILLARIES,
  BOOKING: process.env.EXPO_PUBLIC_URL_BOOKING,
  CHECKIN: process.env.EXPO_PUBLIC_URL_CHECKIN,
  CMS_URL: process.env.EXPO_PUBLIC_URL_CMS,
  IROPS: process.env.EXPO_PUBLIC_URL_IROPS,
  LOYALTY: process.env.EXPO_PUBLIC_URL_LOYALTY,
  MCP_API_URL: process.env.EXPO_PUBLIC_URL_PERSONALISATION,
  MYTRIPS: process.env.EXPO_PUBLIC_URL_MYTRIPS,
  PAYMENTS: process.env.EXPO_PUBLIC_URL_PAYMENTS,
  PROFILE: process.env.EXPO_PUBLIC_URL_PROFILE,
  WEB: process.env.EXPO_PUBLIC_URL_WEB,
};

const urlsOfBuild = Object.fromEntries(
  (Object.keys(BASEURL) as BaseUrl[]).map((family) => [
    family,
    complete(family, fromBuild[family] || localAddress(family)),
  ]),
) as Record<BaseUrl, string>;

class Configuration {
  private table: UrlTable = {};
  private environment: EnvironmentName = 'DEV';

  init(table: UrlTable, environment: EnvironmentName): void {
    this.table = table;
    this.environment = environment;
  }

  /** The environment that the addresses are those of. */
  getEnvironment(): EnvironmentName {
    return this.environment;
  }

  /** Base address of a family, ending in "/"; for the marketing cloud its one address as it stands. */
  getURL(family: BaseUrl): string {
    return this.table[this.environment]?.[family] ?? '';
  }
}

export const ConfigManager = new Configuration();

// A build knows the addresses of its own environment only.
ConfigManager.init({ [getEnvironment()]: urlsOfBuild }, getEnvironment());

/** What stands between a family's base and a service path. */
export const MiddleURL = { UC: 'uc', V1_UC: 'v1/uc', V2_UC: 'v2/uc', CMS: 'api/v1' } as const;

export const Services = {
  LOGIN: '/login',
  TRACKER: '/tracker',
  DIGITALCARD: '/digitalcard',
  PROFILE: '/profile',
  ACCOUNT_STATEMENT: '/account-statement',
  COBRAND_CARDS: '/cobrandcards',
  COBRAND_CARDS_EXPENSE: '/cobrandcards/expense-and-benefits',
  ENROLLMENT: '/enrollment/enroll',
  CALCULATOR: '/calculator',
  OTP: '/otp',
  PAYMENT_DATA: '/paymentdata',
} as const;

export const ServicesCMS = {
  COBRAND_BENEFITS: '/cobrandcardbenefitsapp',
  COBRAND_MODAL_HUB: '/modalcobrandapp',
  COBRAND_ACQUISITION: '/cobrandacquisitionapp',
  PROMOTIONS: '/promotionsapp',
  REDEMPTIONS: '/redemptionsapp',
  ACCOUNT_STATEMENT: '/myactivityapp',
  OTHER_WAYS_EARN: '/otherwaysreedeemapp',
  ENROLLMENT: '/enrollmentapp',
  ERROR_MESSAGE: '/error-messages-app',
} as const;
