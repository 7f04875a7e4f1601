import type { EventParameters } from '@/platform/vendors';
import { startEvent, startFirebaseEvent } from './send';
import { DefaultValues, Events, Funnels, Methods, SubFunnels } from './vocabulary';

const { NA } = DefaultValues;

type Text = string | undefined;

const place = (funnel: string, subFunnel: Text): EventParameters => ({
  funnel_name: funnel,
  sub_funnel_name: subFunnel,
});

/** Reports something that is told by where it happened alone. */
const logPlace = (eventName: string, funnel: string, subFunnel: Text): void => {
  startEvent(eventName, () => place(funnel, subFunnel));
};

interface OutboundClick {
  tier: Text;
  zone: Text;
  pnr: Text;
  marketNdod: Text;
  marketOd: Text;
  marketSegment: Text;
  region: Text;
  outbound: Text;
  linkUrl: Text;
  linkDomain: Text;
}

const logOutbound = (eventName: string, funnel: string, subFunnel: string, click: OutboundClick): void => {
  startFirebaseEvent(eventName, () => ({
    ...place(funnel, subFunnel),
    zqr_tier: click.tier,
    link_domain: click.linkDomain,
    link_url: click.linkUrl,
    market_ndod: click.marketNdod,
    market_od: click.marketOd,
    market_segment: click.marketSegment,
    outbound: click.outbound,
    pnr: click.pnr,
    region: click.region,
    zone: click.zone,
  }));
};

/** The analytics events of login, sign-up, recovery, contact, promotions and loyalty. */
export const logFirebaseLoginEvent = () => ({
  /** The event is always the same one, whatever name is given. */
  logContactCallEvent(_eventName: string, funnel: string, subFunnel: string, countryCode: string): void {
    startEvent(Events.CONTACT_CALL, () => ({ country_code: countryCode, ...place(funnel, subFunnel) }));
  },

  logContactEvent: logPlace,

  logCreateAccount: (funnel: string, subFunnel: string): void =>
    logPlace(Events.CREATE_ACCOUNT, funnel, subFunnel),

  logErrorEvent(
    errorCategory: Text,
    errorCode: Text,
    errorDesc: Text,
    errorMessage: Text,
    errorSource: Text,
    errorType: Text,
    errorUrl: Text,
    funnel: string,
    path: Text,
    statusCode: string | number | undefined,
    subFunnel: Text,
  ): void {
    startFirebaseEvent(Events.ERROR, () => ({
      error_category: errorCategory,
      error_code: errorCode,
      error_desc: errorDesc,
      error_message: errorMessage,
      error_source: errorSource,
      error_type: errorType,
      error_url: errorUrl,
      path,
      statusCode,
      ...place(funnel, subFunnel),
    }));
  },

  logInEvent(
    method: string = Methods.EMAIL,
    funnel: string = Funnels.ZQR,
    successType?: string,
    biometricType?: string,
  ): void {
    startEvent(Events.LOGIN, () => ({
      biometric_type: biometricType,
      hnd_carrier: NA,
      method,
      success_type: successType,
      ...place(funnel, SubFunnels.LOGIN),
    }));
  },

  logLoginSuccess(
    eventName: string,
    funnel: string,
    subFunnel: string = SubFunnels.PROFILE,
    biometricType?: string,
    method?: string,
    risk?: string,
  ): void {
    startEvent(eventName, () => ({
      biometric_type: biometricType,
      method,
      risk,
      ...place(funnel, subFunnel),
    }));
  },

  logOutBoundRedemption(
    eventName: string,
    funnel: string,
    subFunnel: string,
    tier: Text,
    zone: Text,
    pnr: Text,
    marketNdod: Text,
    marketOd: Text,
    marketSegment: Text,
    region: Text,
    outbound: Text,
    linkUrl: Text,
    linkDomain: Text,
  ): void {
    logOutbound(eventName, funnel, subFunnel, {
      tier,
      zone,
      pnr,
      marketNdod,
      marketOd,
      marketSegment,
      region,
      outbound,
      linkUrl,
      linkDomain,
    });
  },

  /** As for a redemption, but the arguments come in another order. */
  logOutBoundTier(
    eventName: string,
    funnel: string,
    subFunnel: string,
    tier: Text,
    zone: Text,
    pnr: Text,
    linkDomain: Text,
    linkUrl: Text,
    marketNdod: Text,
    marketOd: Text,
    marketSegment: Text,
    region: Text,
    outbound: Text,
  ): void {
    logOutbound(eventName, funnel, subFunnel, {
      tier,
      zone,
      pnr,
      marketNdod,
      marketOd,
      marketSegment,
      region,
      outbound,
      linkUrl,
      linkDomain,
    });
  },

  logRecoverPassword(
    eventName: string,
    funnel: string,
    subFunnel: string,
    recoveryType: string | null = null,
  ): void {
    startFirebaseEvent(eventName, () => ({ recovery_type: recoveryType, ...place(funnel, subFunnel) }));
  },

  /** Describes a newly saved card; nothing is sent. */
  logSaveCardsEvent: (cardType: string, bankId: string) => ({
    bank_id: bankId,
    card_type: cardType,
    funnel_name: Funnels.ZQR,
    share_brand: NA,
    sub_funnel_name: SubFunnels.PAYMENT_METHODS,
  }),

  logSelectPromotionEvent(
    eventName: string,
    funnel: string,
    subFunnel: string,
    itemId: Text,
    itemName: Text,
    discount: number,
    price: number,
    creativeName: Text,
    creativeSlot: Text,
  ): void {
    const item = {
      creative_name: creativeName,
      creative_slot: creativeSlot,
      discount,
      item_id: itemId,
      item_name: itemName,
      price,
    };
    startFirebaseEvent(eventName, () => ({ items: [item], ...place(funnel, subFunnel) }));
  },

  logSignOut: (funnel: string = Funnels.ZQR, subFunnel?: string): void =>
    logPlace(Events.SIGN_OUT, funnel, subFunnel),

  logSignUp(method: string = Methods.EMAIL, funnel: string = Funnels.ZQR, subFunnel?: string): void {
    startEvent(Events.SIGN_UP, () => ({ method, ...place(funnel, subFunnel) }));
  },

  logTravelersEvent: (eventName: string, funnel: string, subFunnel: string = SubFunnels.PROFILE): void =>
    logPlace(eventName, funnel, subFunnel),

  logViewPromotionEvent: ({
    itemId,
    itemName,
    screen,
    title,
  }: {
    itemId?: string;
    itemName?: string;
    screen: string;
    title?: string;
  }): Promise<void> =>
    startFirebaseEvent(Events.VIEW_PROMOTION, () => ({
      items: [
        {
          creative_name: title || NA,
          creative_slot: NA,
          discount: 0,
          item_id: itemId || NA,
          item_name: itemName || NA,
          price: 0,
        },
      ],
      ...place(Funnels.ZQR, screen),
    })),
});

/** Reports that a traveller or one of their documents was saved. */
export const handleFirebasePaxEvent = (
  eventName: string,
  subFunnel: string,
  funnel: string = Funnels.ZQR,
): void => logFirebaseLoginEvent().logTravelersEvent(eventName, funnel, subFunnel);
