/*
 * Sells seats and bags for an existing reservation, and assigns seats without payment. Both
 * endpoints flatten the request into one list of items, each with its passenger's name number, and
 * regroup the outcomes by passenger for the answer. The paid path checks and prices the list
 * first, then hands `charge` the amount due, a possible refusal and a callback that delivers the
 * items and reports what to charge.
 */
import { addAmounts } from '@/core/money/addAmounts';
import type {
  BuyingPassenger,
  PaidProduct,
  PaymentRequest,
  ProductsAnswer,
  ProductToBuy,
} from '@/extras/pay/services';
import type { ReservationRecord } from '@/reservation/model/record';
import { plainSeatCode } from '@/seatmap/model/seatMapResponse';
import { bagPriceOf, deliverBag, withBag } from '../extras/bags';
import { lookUp } from '../reservations/reservations';
import { assignSeat, seatRefusal, tripSeatPrice } from '../seats/assignSeat';
import type { Endpoint } from '../service';
import { answer, fieldsOf, refuse } from '../service';
import type { World } from '../world';
import { charge, newDocumentNumber } from './charge';
import { BAD_REQUEST, enciphered } from './cipher';

type Wanted = ProductToBuy & { nameNumber: string };

const NOT_FOUND = 'ERR.TC.RESERVATION.NOT_FOUND';

/**
 * Copies the passenger's number onto each product, so that the later steps can treat an item on
 * its own. `answerOf` needs it to put the items back under their passengers.
 */
const wantedBy = (passengers: BuyingPassenger[] = []): Wanted[] =>
  passengers.flatMap(({ nameRefNumber, products }) =>
    products.map((each) => ({ ...each, nameNumber: nameRefNumber })),
  );

const seatWish = (
  { reservationCode }: ReservationRecord,
  { nameNumber, seatCode = '', segmentCode = '' }: Wanted,
) => ({
  nameNumber,
  reservationCode,
  seatCode,
  segmentCode,
});

const bagWish = ({ code, legCode = '', nameNumber }: Wanted) => ({
  code,
  legCode,
  passengerNameNumber: nameNumber,
});

/**
 * A seat code makes the item a seat, priced by segment; anything else is taken for a bag, whose
 * price depends on the fare family of its leg.
 */
const priceOf = (record: ReservationRecord, { code, legCode, seatCode, segmentCode = '' }: Wanted) =>
  seatCode
    ? tripSeatPrice(record, segmentCode, seatCode)
    : bagPriceOf(code, record.bookedLegCollection.find((leg) => leg.legCode === legCode)?.fareFamily);

/**
 * Money and points are added up apart: a bag of 500 bought with money and a seat of 3000 points
 * bought as REWARDS give an amount of 500 and 3000 points. An item never counts in both sums.
 */
function costOf(record: ReservationRecord, wanted: Wanted[]) {
  const prices = (inPoints: boolean) =>
    wanted
      .filter(({ purchaseType }) => (purchaseType === 'REWARDS') === inPoints)
      .map((each) => priceOf(record, each));
  return {
    amount: addAmounts(prices(false).map((price) => price?.total)),
    points: addAmounts(prices(true).map((price) => price?.totalCPPoints)),
  };
}

function isPaidAlready(
  record: ReservationRecord,
  { code, legCode, nameNumber, seatCode, segmentCode }: Wanted,
) {
  const passenger = record.passengers.find(({ passengerNameNumber }) => passengerNameNumber === nameNumber);
  if (seatCode)
    return passenger?.seats.some(
      (seat) => seat.segmentCode === segmentCode && plainSeatCode(seat.seatCode) === plainSeatCode(seatCode),
    );
  // A bag is bought for a leg, but its record lists segment codes joined by dots. The first
  // segment of the leg stands for it: if that is S1, an extra with 'S1.S2' matches.
  const flight = record.bookedLegCollection.find((leg) => leg.legCode === legCode)?.segments[0]?.segmentCode;
  return passenger?.ancillaries.some(
    (extra) =>
      extra.code === code && extra.status === 'PAID' && extra.segmentCode.split('.').includes(flight ?? '-'),
  );
}

/**
 * Only asks whether delivery would work: the result of `withBag` is compared with undefined and
 * dropped. The delivery itself happens in the callback given to `charge`.
 */
const canBeHad = (record: ReservationRecord, item: Wanted, world: World): boolean =>
  item.seatCode ? !seatRefusal(seatWish(record, item), world) : withBag(record, bagWish(item)) !== undefined;

/**
 * Passengers appear in the order of their first item, once each even if the request names them
 * twice. `outcomeOf` runs exactly once per item, which matters because the callers assign seats
 * and deliver bags inside it.
 */
const answerOf = (wanted: Wanted[], outcomeOf: (item: Wanted) => PaidProduct): ProductsAnswer => ({
  passengers: [...new Set(wanted.map(({ nameNumber }) => nameNumber))].map((nameRefNumber) => ({
    nameRefNumber,
    products: wanted
      .filter(({ nameNumber }) => nameNumber === nameRefNumber)
      .map((item) => {
        const { code, legCode, seatCode, segmentCode } = item;
        return { code, legCode, seatCode, segmentCode, ...outcomeOf(item) };
      }),
  })),
});

/** Charges only what it could deliver: a seat may have been taken since it was chosen. */
const payExtras = enciphered<PaymentRequest>(
  'postPayment',
  'rest/v1/pc/payment-revenue-dc/ancillaries',
  ({ lastName = '', passengers, paymentDetails, reservationCode }, call) => {
    const { world } = call;
    const record = lookUp({ code: reservationCode, lastName }, world);
    if (!record) return refuse(404, NOT_FOUND);
    const wanted = wantedBy(passengers);
    // An item needs a price above zero in the currency it is bought with; a missing price counts
    // as 0. A bag priced in money only can therefore not be bought as REWARDS.
    const isSold = (item: Wanted): boolean =>
      (priceOf(record, item)?.[item.purchaseType === 'REWARDS' ? 'totalCPPoints' : 'total'] ?? 0) > 0;
    // The length is tested separately because `every` is true for an empty list.
    if (wanted.length === 0 || !wanted.every(isSold)) return refuse(400, BAD_REQUEST);
    // One item paid before refuses the whole purchase, whereas an unavailable item does so only if
    // no other can be had. With one seat taken and one bag free, the purchase goes on and delivery
    // leaves the seat out.
    const isRefused =
      wanted.some((item) => isPaidAlready(record, item)) ||
      !wanted.some((item) => canBeHad(record, item, world));

    return charge(call, {
      kind: 'extras',
      reservationCode: record.reservationCode,
      lines: paymentDetails,
      due: costOf(record, wanted),
      instead: isRefused ? refuse(409, 'NO_PRODUCTS_ASSOCIATED') : undefined,
      deliver: ({ isPartial }) => {
        const delivered: Wanted[] = [];
        const answer = answerOf(wanted, (item) => {
          // A partial outcome delivers one item, the first that succeeds: if the first of three
          // fails and the second works, the third is not tried.
          if (isPartial && delivered.length > 0) return {};
          // The number is drawn before the attempt because the seat or bag is stored with it. A
          // failed item shows no number in the answer.
          const emd = newDocumentNumber();
          const points = item.purchaseType === 'REWARDS' ? priceOf(record, item)?.totalCPPoints : undefined;
          const isDone = item.seatCode
            ? !assignSeat({ ...seatWish(record, item), emd, points }, world).reason
            : deliverBag(record.reservationCode, world, { ...bagWish(item), emd, points });
          if (!isDone) return {};
          delivered.push(item);
          return { associatedFlight: { issuedDocumentNumber: emd } };
        });
        return { answer, charged: costOf(record, delivered) };
      },
    });
  },
);

const updateProducts: Endpoint = {
  service: 'updateProducts',
  family: 'PAYMENTS',
  method: 'POST',
  path: 'pc/update-products',
  handle: (call) => {
    const { lastName = '', passengers, reservationCode } = fieldsOf<PaymentRequest>(call);
    const record = lookUp({ code: reservationCode, lastName }, call.world);
    if (!record) return refuse(404, NOT_FOUND);
    // Each item goes to `assignSeat` with neither a document number nor points, and `charge` is
    // not involved.
    return answer(
      answerOf(wantedBy(passengers), (item) => ({ id: assignSeat(seatWish(record, item), call.world).id })),
    );
  },
};

export const extrasPaymentEndpoints = [payExtras, updateProducts];
