/*
 * Records two unrelated events: a seat paid for by a benefit, and a screen shown for a disrupted
 * trip. The first goes to startFirebaseEvent, the second to recordReplayedEvent, whose callback
 * adds the replay link. Both map a small input object straight to parameters and keep no state.
 */
import { startFirebaseEvent } from '../analytics/send';
import { Events } from '../analytics/tripEvents';
import { DefaultValues, Funnels, RedeemType, SubFunnels } from '../analytics/vocabulary';
import { recordReplayedEvent } from '../monitoring';
import { getIropsType } from '../requests/attributes';
import { CustomEvents } from '../screens/customEvents';

/**
 * For the market MEX, JFK the event carries "MEXJFK" as market_od and "JFKMEX" as market_ndod. The
 * sort runs on a copy, because sorting in place would reorder the caller's array.
 */
interface RedeemedSeat {
  /** Origin and destination. */
  market: readonly string[];
  /** "zqplus-14C" */
  seatSelected: string;
  /**
   * Cut to its first three characters when sent; a shorter text goes out whole.
   */
  segmentRegion: string;
}

/** A benefit has paid for a seat. */
export const reedemSeatAnalyticData = ({
  market,
  seatSelected,
  segmentRegion,
}: RedeemedSeat): Promise<void> =>
  startFirebaseEvent(Events.REEDEM_SEAT, () => ({
    clid_benefits: DefaultValues.NA,
    funnel_name: Funnels.TRAVEL_HUB,
    market_ndod: [...market].sort().join(''),
    market_od: market.join(''),
    market_segment: market.join(''),
    redeem_type: RedeemType.ZQR,
    region: segmentRegion.slice(0, 3),
    seat_type: seatSelected,
    share_brand: DefaultValues.NA,
    sub_funnel_name: SubFunnels.SEATMAP,
  }));

interface IropsView {
  /**
   * Serves twice: as the event type given to recordReplayedEvent and as an attribute.
   */
  boundaryType: string;
  currentFlight?: { lastName?: string; reservationCode?: string; transactionId?: string };
  isCommercial?: boolean;
  /**
   * A false is sent as "false"; null and undefined become a dash.
   */
  isCanceled?: boolean;
  isDelayed?: boolean;
}

/** Records that a screen is shown for a disrupted trip. */
export const succesRateViewCustomEvent = (view: IropsView): Promise<void> =>
  recordReplayedEvent(CustomEvents.SUCCESS_SCREEN, view.boundaryType, (fullstory) => ({
    boundaryType: view.boundaryType,
    eventPerView: 'true',
    flow: 'Irops',
    fullstory,
    iropsType: getIropsType(view.isCommercial),
    isCanceled: String(view.isCanceled ?? '-'),
    isDelayed: String(view.isDelayed ?? '-'),
    lastName: view.currentFlight?.lastName || '-',
    reservationCode: view.currentFlight?.reservationCode || '-',
    transactionId: view.currentFlight?.transactionId || '-',
  }));
