/*
 * Turns a cart into the short texts and counts that booking events and items have in common:
 * passengers per type, loyalty data, cabins and fares. Values of several legs are joined by "-" in
 * leg order, which the branded-fare functions rely on when they split the text again. The isNewBF
 * flag picks the booking-class lists for the cabin and decides whether fare codes are translated
 * into labels or reported as they are.
 */
import { PassengerType } from '@/core/reservation/passengerType';
import { getCabinCodeFromFareFamily } from '../analytics/cabins';
import { distinct } from '../analytics/values';
import {
  BOOKING_CLASS_J,
  BOOKING_CLASS_J_NEW_BF,
  BOOKING_CLASS_Y,
  BOOKING_CLASS_Y_NEW_BF,
  DefaultValues,
} from '../analytics/vocabulary';
import type { FareCodes } from './brandedFares';
import { getBrandedFare, getBrandedFareVerbose } from './brandedFares';
import type { ReportedCart } from './cart';
import { cabinOfClass } from './legValues';

export function countPassengerByType({
  passengers = [],
}: ReportedCart): Record<'ADT' | 'CHD' | 'INF', number> {
  // The type must match exactly; a passenger without passenger info or with another type is in
  // none of the three counts.
  const count = (type: string): number =>
    passengers.filter(({ passengerInfo }) => passengerInfo?.type === type).length;
  return {
    ADT: count(PassengerType.ADULT),
    CHD: count(PassengerType.CHILD),
    INF: count(PassengerType.INFANT),
  };
}

/**
 * Null and missing values vanish in the flatMap and blank texts in the filter, so the result has
 * no empty places between the bars. If nothing is left, the join gives an empty text and the
 * fallback applies.
 */
function loyaltyTexts({ passengers = [] }: ReportedCart, field: 'ffNumber' | 'ffProgram'): string {
  const texts = passengers.flatMap(({ passengerInfo }) => passengerInfo?.[field] ?? []);
  return texts.filter((text) => text.trim() !== '').join('|') || DefaultValues.NA;
}

/** The passengers' loyalty programmes, and their numbers in them. */
export const getFFNProgram = (cart: ReportedCart): string => loyaltyTexts(cart, 'ffProgram');
export const getFFNNumber = (cart: ReportedCart): string => loyaltyTexts(cart, 'ffNumber');

/** The cabin of each leg: that of its fare, else that of its booking class. */
export function getCabinName(cart: ReportedCart, isNewBF: boolean, isDistinct = false): string {
  const economy = isNewBF ? BOOKING_CLASS_Y_NEW_BF : BOOKING_CLASS_Y;
  const business = isNewBF ? BOOKING_CLASS_J_NEW_BF : BOOKING_CLASS_J;
  // The fallback hangs on || and not ??, so an empty cabin code also leads on to the booking
  // class. A class in neither list yields an empty text, which still holds the leg's place.
  const cabins = (cart.legCollection ?? []).map(
    (leg) => getCabinCodeFromFareFamily(leg.fare?.fareFamily) || cabinOfClass(leg, economy, business),
  );
  return (isDistinct ? distinct(cabins) : cabins).join('-');
}

/**
 * A leg without a fare keeps an empty place: BASIC followed by no fare gives "BASIC-".
 */
const fareFamilies = ({ legCollection = [] }: ReportedCart): string =>
  legCollection.map(({ fare }) => fare?.fareFamily ?? '').join('-');

/** The branded fares of the legs; the new generation goes by its own codes. */
export const getItemCategory2 = (cart: ReportedCart, fareTable: FareCodes, isNewBF: boolean): string =>
  isNewBF ? fareFamilies(cart) : getBrandedFare(fareFamilies(cart), fareTable);

/** The same fares spelt out. */
export const getFareTypeMetric = (cart: ReportedCart, fareTable: FareCodes, isNewBF: boolean): string =>
  isNewBF ? fareFamilies(cart) : getBrandedFareVerbose(fareTable, fareFamilies(cart), '-');
