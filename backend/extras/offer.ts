/*
 * Serves the bags of a reservation: one endpoint lists what can be bought for the legs asked
 * about, the other spends a passenger's benefit on bags. Both look the reservation up by its code
 * in the world of the call, answer 404 without one, and deal only with legs that isOnSale lets
 * through. A redemption passes its checks first and then hands the bags one by one to deliverBag,
 * with the mark of the benefit that pays.
 */
import { bagsCodeOrder, CarryOnCode } from '@/core/reservation/bagCodes';
import { RedemptionTypes } from '@/core/reservation/redemption';
import type { OfferAnswer, OfferItem } from '@/extras/model/Ancillaries';
import type { OfferRequest } from '@/extras/services/ancillariesOffer';
import type { RedeemBagsAnswer, RedeemBagsRequest } from '@/extras/services/ancillariesUpdate';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegRecord } from '@/reservation/model/record';
import { benefitsOf } from '../booking/fareTerms';
import { CARRIER } from '../fixtures/parts';
import { reservationOf } from '../reservations/reservations';
import type { Endpoint } from '../service';
import { answer, fieldsOf, refuse, succeeded } from '../service';
import { terse } from '../terse';
import { BAGS, bagPriceOf, deliverBag, groupCodeOf, isOnSale, RATES } from './bags';
import { benefitsOfPassenger } from './benefits';

const NOT_FOUND = 'ERR.AC.ANCILLARIES.NOT_FOUND';
/**
 * The only codes that a benefit can be redeemed for; a carry-on or any other code is turned down
 * as not available.
 */
const HEAVY_BAGS: readonly string[] = bagsCodeOrder.extraBags;

/**
 * Splits the legs between the two carry-on codes. A leg counts as domestic only when its entity is
 * exactly 'DOM'.
 */
const hasCarryOn = ({ fareFamily, legEntity }: LegRecord): boolean =>
  benefitsOf(fareFamily ?? '', legEntity === 'DOM').carryOn.quantity > 0;

/** The bag as an item of the offer; none when no leg takes it. */
function itemsOf(code: string, legs: LegRecord[]): OfferItem[] {
  // Callers spread or flatten the result, so an unknown code or an empty list of legs simply adds
  // no item.
  const bag = BAGS.get(code);
  if (!bag || legs.length === 0) return [];
  return [
    {
      rficSubcode: code,
      groupCode: groupCodeOf(code),
      commercialName: bag.name,
      owningCarrierCode: CARRIER,
      baggageWeightCollection: [
        { baggageWeightUnit: 'kg', baggageFreeWeight: bag.kg },
        { baggageWeightUnit: 'lb', baggageFreeWeight: bag.lb },
      ],
      currencyPerLeg: legs.flatMap(({ fareFamily, legCode }) => {
        // A leg whose fare has no price for the bag is left out, though the item itself stays.
        const currency = bagPriceOf(code, fareFamily);
        return currency ? { legCode, currency, pointsAvailable: true } : [];
      }),
    },
  ];
}

const offer: Endpoint = {
  service: 'ancillariesOffer',
  family: 'ANCILLARIES',
  method: 'POST',
  path: 'ac/ancillaries/v2',
  handle: (call) => {
    const { legs: asked = [], reservationCode = '' } = fieldsOf<OfferRequest>(call);
    const record = reservationOf(reservationCode, call.world);
    if (!record) return refuse(404, NOT_FOUND);
    // The request only selects: legs come from the record, in its order, so an unknown leg code is
    // ignored and a repeated one adds nothing.
    const legs = record.bookedLegCollection.filter(
      (leg) => isOnSale(leg) && asked.some(({ legCode }) => legCode === leg.legCode),
    );
    // Each leg falls under exactly one carry-on code. With one leg that includes a carry-on and
    // one that does not, both codes are offered, each for its own leg.
    const offered: OfferAnswer = {
      carryOn: [
        ...itemsOf(CarryOnCode.ADD_ON_CARRY_ON, legs.filter(hasCarryOn)),
        ...itemsOf(
          CarryOnCode.CARRY_ON,
          legs.filter((leg) => !hasCarryOn(leg)),
        ),
      ],
      extraBags: bagsCodeOrder.extraBags.flatMap((code) => itemsOf(code, legs)),
      extraBagsLight: bagsCodeOrder.extraBagsLight.flatMap((code) => itemsOf(code, legs)),
      ...RATES,
    };
    return answer(terse(offered));
  },
};

/** For each kind of redemption: the benefit that it needs, and how the bag is marked. */
const REDEMPTIONS = new Map<
  unknown,
  [
    'tierBenefits' | 'cobrandBenefits' | 'f&fBenefits',
    'isRedemptionTier' | 'isRedemptionCobrand' | 'isRedemptionFF',
  ]
>([
  [RedemptionTypes.TIER, ['tierBenefits', 'isRedemptionTier']],
  [RedemptionTypes.COBRAND, ['cobrandBenefits', 'isRedemptionCobrand']],
  [RedemptionTypes.FRIENDS_AND_FAMILY, ['f&fBenefits', 'isRedemptionFF']],
]);

/** A passenger redeems once for a trip, one bag on each leg. */
const redeem: Endpoint = {
  service: 'redeemBag',
  family: 'ANCILLARIES',
  method: 'PUT',
  path: 'ac/ancillaries/v2',
  handle: (call) => {
    const { redemptionType, reservationCode = '', travelerInfo = [] } = fieldsOf<RedeemBagsRequest>(call);
    // Only the first traveller of the request is served; further ones are ignored.
    const { ancillaries = [], nameNumber = '' } = travelerInfo[0] ?? {};
    const record = reservationOf(reservationCode, call.world);
    const trip = new FlightDetail(record);
    const passenger = trip.getPaxByNameNumber(nameNumber);
    // One check covers both a missing reservation and a name number that is not on it.
    if (!record || !passenger) return refuse(404, NOT_FOUND);

    // An unknown kind of redemption leaves both names undefined and so ends in the 403 below.
    const [grant, benefit] = REDEMPTIONS.get(redemptionType) ?? [];
    if (!grant || !benefitsOfPassenger(passenger.passengerInfo, call.world)?.[grant]?.baggage)
      return refuse(403, 'ERR.AC.ANCILLARIES.NO_BENEFIT');
    // Asked before any bag is delivered, so one request may still bring bags for several legs.
    if (trip.hasRedeemBags(nameNumber)) return refuse(409, 'ERR.AC.ANCILLARIES.ALREADY_REDEEMED');

    // Legs that can still take a bag. Delete returns true only the first time, so a second bag for
    // the same leg fails.
    const open = new Set(record.bookedLegCollection.filter(isOnSale).map(({ legCode }) => legCode));
    const outcomes = ancillaries.map(({ ancillary: { rficSubcode: code }, legCode }) => {
      // The order matters: a wrong code stops before the delete and leaves the leg open for a
      // later bag in the list, while a failed delivery has already used the leg up.
      const isDelivered =
        HEAVY_BAGS.includes(code) &&
        open.delete(legCode) &&
        deliverBag(reservationCode, call.world, { benefit, code, legCode, passengerNameNumber: nameNumber });
      return { code, reason: isDelivered ? undefined : 'ERR.AC.ANCILLARIES.NOT_AVAILABLE' };
    });
    // One failure is enough to list every outcome; bags delivered before or after it stay
    // delivered and carry no reason.
    return outcomes.some(({ reason }) => reason)
      ? answer([{ ancillaries: outcomes }] satisfies RedeemBagsAnswer)
      : succeeded.withEmptyRecord();
  },
};

export const bagEndpoints = [offer, redeem];
