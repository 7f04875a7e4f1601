import type { EventParameters } from '@/platform/vendors';
import { startEvent, startFirebaseEvent } from './send';
import { DefaultValues, Events, Funnels, Methods, SubFunnels } from './vocabulary';

/**
 * The analytics events of login, sign-up, recovery, contact, promotions and loyalty. They belong to the loyalty
 * funnel; the sub-funnel says on which of its screens something happened.
 */

const { NA } = DefaultValues;

const place = (subFunnel?: string, funnel: string = Funnels.ZQR): EventParameters => ({
  funnel_name: funnel,
  sub_funnel_name: subFunnel,
});

interface Place {
  subFunnel?: string;
}

/** Someone opened a contact's phone number or website. */
export const logContactCallEvent = ({ countryCode, subFunnel }: Place & { countryCode: string }): void => {
  startEvent(Events.CONTACT_CALL, () => ({ country_code: countryCode, ...place(subFunnel) }));
};

/** Someone opened a chat, of which each has an event of its own. */
export const logContactEvent = ({ event, subFunnel }: Place & { event: string }): void => {
  startEvent(event, () => place(subFunnel));
};

/** A valid sign-up form asks for the code. */
export const logCreateAccount = ({ subFunnel }: Place): void => {
  startEvent(Events.CREATE_ACCOUNT, () => place(subFunnel));
};

interface ShownError {
  /** What the service gave as its reason. */
  code?: string;
  /** The part of the service that failed. */
  source: string;
  statusCode?: string | number;
  /** The name of the service. */
  path: string;
  subFunnel: string;
}

/** A member was shown that a service failed. */
export const logErrorEvent = ({ code, path, source, statusCode, subFunnel }: ShownError): void => {
  startFirebaseEvent(Events.ERROR, () => ({
    error_category: NA,
    error_code: code,
    error_desc: NA,
    error_message: NA,
    error_source: source,
    error_type: NA,
    error_url: subFunnel,
    path,
    statusCode,
    ...place(subFunnel),
  }));
};

interface Identified {
  biometricType?: string;
  method?: string;
}

/** A login with how it ended. Nothing sends it: `logLoginSuccess` tells of the logins. */
// Kept, though nothing uses it yet.
export const logInEvent = ({
  biometricType,
  method = Methods.EMAIL,
  successType,
}: Identified & { successType?: string }): void => {
  startEvent(Events.LOGIN, () => ({
    biometric_type: biometricType,
    hnd_carrier: NA,
    method,
    success_type: successType,
    ...place(SubFunnels.LOGIN),
  }));
};

/** A member has logged in, coming from the screen that the sub-funnel names. */
export const logLoginSuccess = ({
  biometricType,
  method,
  risk,
  subFunnel = SubFunnels.PROFILE,
}: Place & Identified & { risk?: string }): void => {
  startEvent(Events.LOGIN, () => ({ biometric_type: biometricType, method, risk, ...place(subFunnel) }));
};

interface OutboundClick extends Place {
  /** The member's tier, or that of the benefit. */
  tier?: string;
  linkDomain: string;
  linkUrl: string;
  /** The trip at hand, whose markets are pairs of airports; `marketNdod` has each pair in alphabetical order. */
  marketNdod: string;
  marketOd: string;
  marketSegment: string;
  pnr: string;
  region: string;
  zone: string;
}

/** A redemption or a tier's benefit leads out of the app. */
export const logOutBoundRedemption = (click: OutboundClick): void => {
  startFirebaseEvent(Events.OUTBOUND_CLICK, () => ({
    ...place(click.subFunnel),
    zqr_tier: click.tier,
    link_domain: click.linkDomain,
    link_url: click.linkUrl,
    market_ndod: click.marketNdod,
    market_od: click.marketOd,
    market_segment: click.marketSegment,
    outbound: 'true',
    pnr: click.pnr,
    region: click.region,
    zone: click.zone,
  }));
};

interface Recovery extends Place {
  event: typeof Events.PWD_OTP | typeof Events.PWD_CONFIRMATION;
  /** What the member gave to be recognised by; null where that was not asked. */
  recoveryType?: string | null;
}

/** A step of recovering or changing the password is done. */
export const logRecoverPassword = ({ event, recoveryType = null, subFunnel }: Recovery): void => {
  startFirebaseEvent(event, () => ({ recovery_type: recoveryType, ...place(subFunnel) }));
};

/** Describes a newly saved card. Nothing is sent: the event has no name yet. */
// Kept, though nothing uses it yet.
export const logSaveCardsEvent = ({ bankId, cardType }: { bankId: string; cardType: string }) => ({
  bank_id: bankId,
  card_type: cardType,
  share_brand: NA,
  ...place(SubFunnels.PAYMENT_METHODS),
});

interface Promotion extends Place {
  /** The kind of the banner. */
  itemId: string;
  title: string;
}

const promotion = ({ itemId, subFunnel, title }: Promotion): EventParameters => ({
  items: [{ creative_name: title, creative_slot: NA, discount: 0, item_id: itemId, item_name: NA, price: 0 }],
  ...place(subFunnel),
});

/** A banner came into sight. */
export const logViewPromotionEvent = ({ itemId, subFunnel, title }: Promotion): void => {
  startFirebaseEvent(Events.VIEW_PROMOTION, () =>
    promotion({ itemId: itemId || NA, subFunnel, title: title || NA }),
  );
};

/** A banner was pressed. */
export const logSelectPromotionEvent = (banner: Promotion): void => {
  startFirebaseEvent(Events.SELECT_PROMOTION, () => promotion(banner));
};

export const logSignOut = ({ subFunnel }: Place): void => {
  startEvent(Events.SIGN_OUT, () => place(subFunnel));
};

/** A new member has been logged in for the first time. */
export const logSignUp = ({ method = Methods.EMAIL, subFunnel }: Place & { method?: string }): void => {
  startEvent(Events.SIGN_UP, () => ({ method, ...place(subFunnel) }));
};

interface SavedTraveler extends Place {
  event: string;
  /** A booking saves travellers too, in its own funnel. */
  funnel?: string;
}

/** A traveller or one of their documents was saved. */
export const logTravelersEvent = ({ event, funnel, subFunnel = SubFunnels.PROFILE }: SavedTraveler): void => {
  startEvent(event, () => place(subFunnel, funnel));
};
