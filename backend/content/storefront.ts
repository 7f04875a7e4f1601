/*
 * Answers the app's request for the storefront record: contact numbers, links, time limits and the
 * switches that turn features on or off. The handler turns the storefront_id into a language,
 * builds a fresh record for that language and for the origin of the request, and lays on top
 * whatever has been changed in the world. Those changes live in the object that world.of holds for
 * storefrontChanges: the control routes write into it and the handler reads it on each call, so a
 * change shows from the next request on, while the defaults stay as written here.
 */
import type { ContactEntry, StorefrontFields } from '@/core/cms/storefront/record';
import type { Endpoint, Language } from '../service';
import { answer, refuse, SPOKEN } from '../service';
import type { World } from '../world';
import { pageUrl } from './pages';

/** The ids by which a storefront is asked for. */
const IDS: Record<Language, readonly string[]> = { en: ['66016', '67070'], es: ['66144'] };

/**
 * Both lists hold the same five codes and phone numbers, so a new number has to be entered twice.
 * Only the country names and the order differ: the English list opens with US, the Spanish one
 * with MX. The record carries the list itself, not a copy, so code that receives it must not sort
 * or edit it in place.
 */
const contact: Record<Language, ContactEntry[]> = {
  en: [
    { code: 'US', country: 'United States and Canada', phone: '+1 800 555 0147' },
    { code: 'MX', country: 'Mexico', phone: '+52 55 5555 0133' },
    { code: 'CO', country: 'Colombia', phone: '+57 601 555 0112' },
    { code: 'ES', country: 'Spain', phone: '+34 915 550 118' },
    { code: 'AR', country: 'Argentina', phone: '+54 11 5555 0164' },
  ],
  es: [
    { code: 'MX', country: 'México', phone: '+52 55 5555 0133' },
    { code: 'US', country: 'Estados Unidos y Canadá', phone: '+1 800 555 0147' },
    { code: 'CO', country: 'Colombia', phone: '+57 601 555 0112' },
    { code: 'ES', country: 'España', phone: '+34 915 550 118' },
    { code: 'AR', country: 'Argentina', phone: '+54 11 5555 0164' },
  ],
};

/**
 * These fields are spread into the record first. An English storefront gets the code "us" and USD,
 * a Spanish one "mx" and MXN, while currencyAvailableForModify names both currencies in either
 * language. Being keyed by Language, this table, IDS and contact must each gain an entry when a
 * language is added, or the types no longer check.
 */
const byLanguage: Record<Language, Pick<StorefrontFields, 'code' | 'currency' | 'languageName'>> = {
  en: { code: 'us', currency: 'USD', languageName: 'English' },
  es: { code: 'mx', currency: 'MXN', languageName: 'Español' },
};

/** Minutes before a departure. */
export const SALES_END = { remainingTimeToBaggage: 240, remainingTimeToSeats: 60 };

/** The airline as it is on an ordinary day: everything that the app can do is switched on. */
const storefront = (language: Language, origin: string): StorefrontFields => ({
  ...byLanguage[language],
  contact: contact[language],
  currencyAvailableForModify: ['MXN', 'USD'],
  departureAirportsDisable: [],
  arrivalAirportsDisable: [],

  zqIcon: '/cms/files/icons/tail.svg',
  zqMainIcon: '/cms/files/icons/tail.svg',
  zqSkyTeamIcon: '/cms/files/icons/alliance.svg',
  zqrMainIcon: '/cms/files/icons/star.svg',
  zqrSecondaryIcon: '/cms/files/icons/star.svg',
  hertzRedirect: pageUrl(origin, 'car-rental'),
  linkLearnHazmat: pageUrl(origin, 'hazardous-materials'),
  videoSeasonUrl: '',
  featuresVersion: '1',
  persoPrincipalRoute: 'MEX-CUN',
  memberSince: '2019',

  alertAfterSeconds: 900,
  biometricRetries: 3,
  closeTimeToBoardDom: 15,
  closeTimeToBoardInt: 20,
  domesticTimeToBoard: 40,
  internationalTimeToBoard: 60,
  remotePositionTimeToBoard: 50,
  remotePositionCloseTimeToBoard: 20,
  groupsCheckIn: 10,
  groupsReprint: 9,
  minLimitToMealPreselect: 1440,
  maxLimitToMealPreselect: 43_200,
  remainingTimeToOfferUpg: 240,
  ...SALES_END,
  retriesSession: 1,
  sessionExtensions: 1,
  timeOperatingWindow: 4320,

  androidWallet: true,
  checkinAllPax: true,
  domesticFlag: true,
  earlyCkiIsActive: true,
  enableBestMatchModal: true,
  enableBonusRewards: true,
  enableCancels: true,
  enableCheckin: true,
  enableCommercial: true,
  enableDelays: true,
  enableEarlys: true,
  enableNotiReward: true,
  enableNotiRewardPush: true,
  enableNotiSalesOffer: true,
  enableNotiSalesOfferEmail: true,
  enableNotiSalesOfferPush: true,
  enableNotiSalesOfferSMS: true,
  enableNotiUpdates: true,
  enableNotiUpdatesEmail: true,
  enableNotiUpdatesPush: true,
  enableNotiUpdatesSMS: true,
  enableNotiUpdatesWhats: true,
  enableNotificationCenter: true,
  enableOperative: true,
  enableOriginalMethod: true,
  enablePoints: true,
  enableZenqWallet: true,
  internationalFlag: true,
  iosWallet: true,
  isActiveLoginEmail: true,
  isActiveTotalRT: true,
  isBookingFlowEnabled: true,
  isCarryOnEnabled: true,
  isEnableCybersourceMYB: true,
  isEnableCybersourceModify: true,
  isEnableNewSeatV: true,
  isEnableUpgradeWithCkn: true,
  isEnabledInstallments: true,
  isFlightCentralOn: true,
  isPersoENactive: true,
  isPersoESactive: true,
  isPromoActive: true,
  isScrollEnabledForSelectFare: true,
  modalUpdate: true,
  newSeatmapIropsOn: true,
  newSeatmapOn: true,
  reservasOnHoldWithAncillaries: true,
  sendAddTripVars: true,
  showAffectationOnlySC: true,
  showBPScanner: true,
  showBannerRedirectHertz: true,
  showCarryOn: true,
  showCheckReceipt: true,
  showCorporateRedemption: true,
  showFlexibilityPolicy: true,
  showFriendsAndFamily: true,
  showManageBaggage: true,
  showManageSeats: true,
  showMealPreselect: true,
  showMiddleDisruptions: true,
  showMissingContactInfoModal: true,
  showMulticity: true,
  showMultiplesTickets: true,
  showNativeOnHold: true,
  showNotificationPreference: true,
  showPassportScanner: true,
  showPaymenPointsBaggage: true,
  showPaymenPointsSeats: true,
  showPoints: true,
  showPointsRedirect: true,
  showRefundButton: true,
  showSaveAllPaxContactInfoToggle: true,
  showSavedPaymentMethods: true,
  showSavedPaymentMethodsInBooking: true,
  showScanExpAddTrip: true,
  showSeatmapIrops: true,
  showTrackPrices: false,
  showUpgradeBanner: true,
  showUpgradeBannerInApp: true,
  showVisaScanner: true,
  showVoluntaryChanges: true,
  showVoucherConfirmationIropsComponent: true,
  showZQSlogan: true,
  sliderHome: true,
  timeLimitActive: true,

  hideSeatsPostCheckin: false,
  hideSwipeToDelete: false,
  isLoginDown: false,
  noPricesSevenDayCalendar: false,
  onlyDirectFlight: false,
  redirectIropsToWeb: false,
  redirectPersoWeb: false,
  redirectRefundsToWeb: false,
  showCopyToken: false,
  showMinorDisruptions: false,
  showSeasonComponent: false,
  showUpgradeBannerInWeb: false,
  showWebOnHold: false,
  upgradeReservasConAncillaries: false,
  upgradeVentanaCKI: false,
});

/** Fields that a person or a test has set otherwise. */
export const storefrontChanges = (_world: World): Partial<StorefrontFields> => ({});

const storefrontRecord: Endpoint = {
  service: 'storefront',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/storefrontApp',
  handle: ({ query, request, world }) => {
    // The language follows from the id alone, not from a header: 67070 leads to "en" and 66144 to
    // "es". Ids are compared as strings. SPOKEN sets the order of the search, so an id listed
    // under two languages would go to the one that comes first there.
    const languageCode = SPOKEN.find((code) => IDS[code].includes(query.get('storefront_id') ?? ''));
    // An absent or unlisted id ends here, since there is no default language to fall back on.
    if (!languageCode) return refuse(404, 'STOREFRONT_NOT_FOUND');
    // The car rental and hazardous materials links are built on the scheme, host and port that the
    // caller used, so they lead back to this server under whichever address the device reached it.
    // The icons need no origin, as they are plain paths.
    const origin = new URL(request.url).origin;
    // The order of the spreads decides who wins: defaults first, then the language, then the
    // changes. With { isLoginDown: true } set in the world, that one field turns true and the rest
    // keeps its default. The merge is shallow, so a changed contact replaces the whole list.
    return answer({ ...storefront(languageCode, origin), languageCode, ...world.of(storefrontChanges) });
  },
};

export const storefrontEndpoints = [storefrontRecord];
