/*
 * Derives what a fare family includes and puts it into words for the traveller. A single table of
 * benefits, computed from the family's name, feeds the benefits answer, the trip's rules and the
 * baggage offers of the booking, so a change to it alters all of them. The benefits endpoint works
 * from request headers alone and needs no session, while the rules endpoint reads the fares
 * selected in the session.
 */
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import type { FareBenefits } from '@/reservation/fares/fareFamilyBenefits';
import type { Endpoint } from '../service';
import { answer, header, refuse, toSpoken } from '../service';
import { inSession } from './session';

const LIGHT = 25;
const HEAVY = 32;
/**
 * Rounded to whole pounds: 25 kg gives 55 and 32 kg gives 70.
 */
const inPounds = (kilograms: number): number => Math.round(kilograms * 2.2);

/** `isDomestic`: within the country an infant travels without a bag of its own. */
export function benefitsOf(fareFamily: string, isDomestic: boolean): FareBenefits {
  const { isFlex, isSummit, stem } = fareFamilyFacts(fareFamily);
  const isPlus = stem === 'ZQPLUS';
  const isLight = fareFamily === 'MAIN_LIGHT';
  // The light fare counts as basic too, so it has no checked bag and no seat selection. It is told
  // apart again further down: only the other basic fares get the bag discount, and only the light
  // one loses its carry-on.
  const isBasic = isLight || stem === 'BASIC' || fareFamily === 'MAIN_BASIC';
  // Summit and plus are tested first, so a family of theirs keeps two bags even if it would also
  // count as basic.
  const bags = isSummit || isPlus ? 2 : isBasic ? 0 : 1;
  const weight = isSummit ? HEAVY : LIGHT;
  // In the checked bags, quantity is the adult's count. An infant gets one bag only outside the
  // country, and only if the fare includes any at all.
  return {
    checkedBags: {
      quantity: bags,
      weightKg: weight,
      weightLb: inPounds(weight),
      quantities: { ADT: bags, INF: isDomestic || bags === 0 ? 0 : 1 },
    },
    checkedBagsDiscount: isBasic && !isLight ? 20 : 0,
    carryOn: { quantity: isLight ? 0 : 1, weightKg: isSummit ? 18 : 10, weightLb: isSummit ? 40 : 22 },
    personalItem: 1,
    // The older classic fare pays for every seat.
    seatSelection: !isBasic && fareFamily !== 'CLASSIC',
    // No cabin's lowest fare can be changed.
    exchanges: !isLight && !fareFamily.endsWith('BASIC'),
    refunds: isFlex,
    priorityServices: isPlus || isSummit,
  };
}

/** As the service tells it: nothing of what the fare lacks, and no count by passenger where an infant has no bag. */
function toldBenefits({ carryOn, checkedBags, checkedBagsDiscount, ...benefits }: FareBenefits) {
  // Takes the count by passenger type out of the checked bags, leaving a version with just
  // quantity and weights for fares where the infant's count is 0.
  const { quantities, ...bags } = checkedBags;
  return {
    ...benefits,
    checkedBags: quantities.INF > 0 ? checkedBags : bags,
    checkedBagsDiscount: checkedBagsDiscount || undefined,
    carryOn: carryOn.quantity > 0 ? carryOn : undefined,
  };
}

const fareBenefits: Endpoint = {
  service: 'fareBenefits',
  family: 'MYTRIPS',
  method: 'GET',
  path: 'tc/benefits',
  handle: (call) => {
    const fareFamily = header(call, 'fareFamily');
    // The route must be sent, but its value has no influence on the answer.
    if (!fareFamily || !header(call, 'route')) return refuse(400, 'ERR.TC.BENEFITS.BAD_REQUEST');
    // DOM and FRO count as within the country. Any other region, or none, is treated as abroad,
    // which can give an infant a bag.
    return answer(toldBenefits(benefitsOf(fareFamily, ['DOM', 'FRO'].includes(header(call, 'legRegion')))));
  },
};

/** The rules of a trip: of two fares the stricter one holds. */
function rulesOf(fareFamilies: readonly string[]) {
  // The domestic flag changes nothing but the infant's bag count, which the rules do not mention,
  // so a fixed value does here.
  const fares = fareFamilies.map((fareFamily) => benefitsOf(fareFamily, true));
  // One fare that cannot be changed or refunded decides for the whole trip. The list must not be
  // empty: these checks would then pass and the minimum below would be Infinity.
  const canChange = fares.every(({ exchanges }) => exchanges);
  const isFlex = fares.every(({ refunds }) => refunds);
  // A fare without a carry-on contributes 0 and so wins the minimum: 0 and 10 kg give 0, and the
  // text then promises a personal item only. With 18 and 10 kg the trip is told 10.
  const kilograms = Math.min(...fares.map(({ carryOn }) => carryOn.quantity * carryOn.weightKg));
  const change = {
    en: isFlex
      ? 'You can change your date and time before departure without a fee. Any fare difference applies.'
      : 'You can change your date and time before departure for a fee, plus any fare difference.',
    es: isFlex
      ? 'Puedes cambiar la fecha y la hora antes de la salida, sin cargo. Aplica la diferencia de tarifa.'
      : 'Puedes cambiar la fecha y la hora antes de la salida por un cargo, más la diferencia de tarifa.',
  };
  // Both languages hold the same rules in the same order as pairs of title and content, so an edit
  // to one needs its counterpart in the other. The 10% for infants is written out in the text and
  // has to agree with INFANTS_SHARE in the cart.
  return {
    en: [
      ['Changes', canChange ? change.en : 'Your fare doesn’t allow changes.'],
      [
        'Cancellations',
        isFlex
          ? 'Cancel before your flight for a full refund.'
          : 'Cancel within 24 hours of purchase for a full refund. After that, your fare isn’t refundable.',
      ],
      ['No-show', 'If you miss your flight without letting us know, your ticket loses its value.'],
      [
        'Baggage',
        kilograms > 0
          ? `Each passenger may bring one personal item and one carry-on of up to ${kilograms} kg.`
          : 'Each passenger may bring one personal item.',
      ],
      ['Children', 'Infants under two travel on an adult’s lap for 10% of the fare.'],
    ],
    es: [
      ['Cambios', canChange ? change.es : 'Tu tarifa no permite cambios.'],
      [
        'Cancelaciones',
        isFlex
          ? 'Cancela antes de tu vuelo y recibe un reembolso total.'
          : 'Cancela en las 24 horas siguientes a tu compra y recibe un reembolso total. Después, tu tarifa no es reembolsable.',
      ],
      ['Si no te presentas', 'Si pierdes el vuelo sin avisarnos, el boleto pierde su valor.'],
      [
        'Equipaje',
        kilograms > 0
          ? `Cada pasajero puede llevar un artículo personal y una pieza de equipaje de mano de hasta ${kilograms} kg.`
          : 'Cada pasajero puede llevar un artículo personal.',
      ],
      ['Menores', 'Los infantes menores de dos años viajan en brazos de un adulto por el 10% de la tarifa.'],
    ],
  };
}

const fareRules: Endpoint = {
  service: 'fareRules',
  family: 'BOOKING',
  method: 'GET',
  path: 'bc/fare/rules',
  handle: inSession((call, { fares }) => {
    // Keeps an empty list away from rulesOf, which needs at least one fare.
    if (fares.length === 0) return refuse(409, 'NO_AVAILABLE_SELECTED_FLIGHT');
    const rules = rulesOf(fares.map(({ fareFamily }) => fareFamily))[toSpoken(header(call, 'language'))];
    return answer({ fareRules: rules.map(([title, content]) => ({ title, content })) });
  }),
};

export const fareTermEndpoints = [fareBenefits, fareRules];
