import { castRecord } from '@/core/validation/castRecord';

export interface ContactEntry {
  code: string;
  country: string;
  phone: string;
}

/**
 * What holds until the first record has arrived, and for every field that a record lacks: features are off, lists
 * are empty, times are the usual ones. Times before departure and windows are in minutes.
 */
const storefrontDefaults = {
  alertAfterSeconds: 900,
  zqIcon: '',
  zqMainIcon: '',
  zqSkyTeamIcon: '',
  zqrMainIcon: '',
  zqrSecondaryIcon: '',
  androidWallet: false,
  arrivalAirportsDisable: [] as string[],
  biometricRetries: 3,
  checkinAllPax: false,
  closeTimeToBoardDom: 15,
  closeTimeToBoardInt: 20,
  code: '',
  contact: [] as ContactEntry[],
  currency: '',
  currencyAvailableForModify: [] as string[],
  departureAirportsDisable: [] as string[],
  domesticFlag: false,
  domesticTimeToBoard: 40,
  earlyCkiIsActive: false,
  enableZenqWallet: false,
  enableBestMatchModal: false,
  enableBonusRewards: false,
  enableCancels: false,
  enableCheckin: false,
  enableCommercial: false,
  enableDelays: false,
  enableEarlys: false,
  enableNotiReward: false,
  enableNotiRewardPush: false,
  enableNotiSalesOffer: false,
  enableNotiSalesOfferEmail: false,
  enableNotiSalesOfferPush: false,
  enableNotiSalesOfferSMS: false,
  enableNotiUpdates: false,
  enableNotiUpdatesEmail: false,
  enableNotiUpdatesPush: false,
  enableNotiUpdatesSMS: false,
  enableNotiUpdatesWhats: false,
  enableNotificationCenter: false,
  enableOperative: false,
  enableOriginalMethod: false,
  enablePoints: false,
  featuresVersion: '',
  /** From this many passengers on, a reservation checks in as a group. */
  groupsCheckIn: 10,
  /** Boarding passes fetched in one attempt. */
  groupsReprint: 9,
  hertzRedirect: '',
  hideSeatsPostCheckin: false,
  hideSwipeToDelete: false,
  internationalFlag: false,
  internationalTimeToBoard: 60,
  iosWallet: false,
  isActiveLoginEmail: false,
  isActiveTotalRT: false,
  isBookingFlowEnabled: false,
  isCarryOnEnabled: false,
  isEnableCybersourceMYB: false,
  isEnableCybersourceModify: false,
  isEnableNewSeatV: false,
  isEnableUpgradeWithCkn: false,
  isEnabledInstallments: false,
  isFlightCentralOn: false,
  isLoginDown: false,
  isPersoENactive: false,
  isPersoESactive: false,
  isPromoActive: false,
  isScrollEnabledForSelectFare: false,
  languageName: '',
  linkLearnHazmat: '',
  maxLimitToMealPreselect: 4320,
  memberSince: '',
  minLimitToMealPreselect: 1440,
  /** Whether an update that is not required is offered too. */
  modalUpdate: false,
  newSeatmapIropsOn: false,
  newSeatmapOn: false,
  noPricesSevenDayCalendar: false,
  onlyDirectFlight: false,
  persoPrincipalRoute: '',
  redirectIropsToWeb: false,
  redirectPersoWeb: false,
  redirectRefundsToWeb: false,
  remainingTimeToBaggage: 60,
  remainingTimeToOfferUpg: 240,
  remainingTimeToSeats: 60,
  remotePositionCloseTimeToBoard: 20,
  remotePositionTimeToBoard: 50,
  reservasOnHoldWithAncillaries: false,
  retriesSession: 1,
  sendAddTripVars: false,
  sessionExtensions: 1,
  showZQSlogan: false,
  showAffectationOnlySC: false,
  showBPScanner: false,
  showBannerRedirectHertz: false,
  showCarryOn: false,
  showCheckReceipt: false,
  showCopyToken: false,
  showCorporateRedemption: false,
  showFlexibilityPolicy: false,
  showFriendsAndFamily: false,
  showManageBaggage: false,
  showManageSeats: false,
  showMealPreselect: false,
  showMiddleDisruptions: false,
  showMinorDisruptions: false,
  showMissingContactInfoModal: false,
  showMulticity: false,
  showMultiplesTickets: false,
  showNativeOnHold: false,
  showNotificationPreference: false,
  showPassportScanner: false,
  showPaymenPointsBaggage: false,
  showPaymenPointsSeats: false,
  showPoints: false,
  showPointsRedirect: false,
  showRefundButton: false,
  showSaveAllPaxContactInfoToggle: false,
  showSavedPaymentMethods: false,
  showSavedPaymentMethodsInBooking: false,
  showScanExpAddTrip: false,
  showSeasonComponent: false,
  showSeatmapIrops: false,
  showTrackPrices: false,
  showUpgradeBanner: false,
  showUpgradeBannerInApp: false,
  showUpgradeBannerInWeb: false,
  showVisaScanner: false,
  showVoluntaryChanges: false,
  showVoucherConfirmationIropsComponent: false,
  showWebOnHold: false,
  sliderHome: false,
  timeLimitActive: false,
  timeOperatingWindow: 4320,
  upgradeReservasConAncillaries: false,
  upgradeVentanaCKI: false,
  videoSeasonUrl: '',
};

/** Switches, thresholds, lists and links of one market and language. */
export type StorefrontFields = typeof storefrontDefaults;

/** The record as the CMS answers it. */
export interface StorefrontRecord extends Partial<StorefrontFields> {
  /** "en" or "es". */
  languageCode?: string;
  /** The market, such as "us" or "mx". */
  code?: string;
}

const isContact = (entry: Partial<ContactEntry> | null): boolean =>
  [entry?.code, entry?.country, entry?.phone].every((text) => typeof text === 'string');

function read(record: unknown): StorefrontFields {
  const fields = castRecord(storefrontDefaults, record);
  return { ...fields, contact: fields.contact.filter(isContact) };
}

/** The record that was read last, with its fields: dozens of components ask for the same one. */
let latest = { record: undefined as unknown, fields: read(undefined) };

/** Every field of a record; what it lacks, or holds in another form, takes the default. */
export function toStorefront(record: Partial<StorefrontRecord> | undefined): StorefrontFields {
  if (record !== latest.record) latest = { record, fields: read(record) };
  return latest.fields;
}
