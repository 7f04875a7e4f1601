/*
 * Chooses the copy for the carry-on and checked-bag cards from plain state, with no hooks or side
 * effects. Each of the two main functions tests its cases in a fixed order and the first match
 * wins, so moving a test changes what a card says. They return copy ids with their options, not
 * finished text; translation is left to the screens. The last two functions supply the heading and
 * description of the checked-bag sheet.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { BookingTripType } from '@/core/reservation/bookingTripType';

/** What the card of an add-on says. */
export interface CardMessage {
  title: CopyId;
  msg: Copy;
  msgOptions?: CopyOptions;
  fontColor: 'TextPrimary' | 'TextSeconday';
  /** Set where something is included or added. */
  showIcon: boolean;
  titleButton: CopyId;
  /** The allowance differs from flight to flight, and a sheet explains it. */
  showInfo?: boolean;
  isOperatedBySeveralAirlines?: boolean;
}

/**
 * The part of a card that depends on the carry-on case; getCarryOnMsg adds the rest.
 */
type Words = Pick<CardMessage, 'msg' | 'msgOptions'>;

const NOT_ASKED = 'BKN_CUSTOMIZE YOUR TRIP_ADD_BAGS_EH';
const FOR_SALE = 'BKN_CUSTOMIZE_YOUR_TRIP_BAGS_NOT_INCLUDED';
const ADD = 'BKN_CUSTOMIZE_YOUR_TRIP_CARRY_ON_ADD';

/**
 * Gives the ending of a copy id: 2 becomes PLURAL, while 1 and also 0 become SINGULAR.
 */
const number = (count: number) => (count > 1 ? 'PLURAL' : 'SINGULAR');

export interface CarryOnState {
  carryOnBagsWeightKg: number;
  currencyCode: string;
  isAddOnOfferAvailable: boolean;
  isAllPaxHaveAncillaries: boolean;
  isError: boolean;
  isMainLight: boolean;
  isSomePaxHaveAncillaries: boolean;
  /** How many hold a paid carry-on. */
  passengers: number;
  total: number;
  isFromTripSummary?: boolean;
}

/**
 * An error outranks everything, since the other fields can't be relied on then. "All" must be
 * tested before "some", or a full set would be reported as a partial one. Below these, nobody
 * holds a paid carry-on, and the words tell the included weight or, for a main light fare, that
 * none is included.
 */
function carryOnWords(state: CarryOnState): Words {
  const { isAllPaxHaveAncillaries: all, isFromTripSummary, isMainLight, passengers: quantity } = state;
  if (state.isError) return { msg: NOT_ASKED };
  if (all)
    return {
      msg: isMainLight ? 'CKI_PASSENGERINFO_ADDED' : 'BKN_CUSTOMIZE_YOUR_TRIP_CARRY_ON_ALL_PASSENGERS',
    };
  if (state.isSomePaxHaveAncillaries) {
    // For 2 holders without a main light fare, the id is
    // BKN_CUSTOMIZE_YOUR_TRIP_CARRY_ON_PARTIAL_PLURAL on the customize step and
    // BKN_TRIP_SUMMARY_CARRY_ON_PARTIAL_PLURAL on the summary. A main light fare uses the
    // summary's wording on both.
    const screen = isMainLight || isFromTripSummary ? 'TRIP_SUMMARY' : 'CUSTOMIZE_YOUR_TRIP';
    return { msg: `BKN_${screen}_CARRY_ON_PARTIAL_${number(quantity)}`, msgOptions: { quantity } };
  }
  if (!isMainLight)
    return {
      msg: 'BKN_CUSTOMIZE_YOUR_TRIP_CARRY_ON_WEIGHT',
      msgOptions: { weight: state.carryOnBagsWeightKg },
    };
  // The summary states only that nothing is included; the price is quoted on the customize step.
  if (isFromTripSummary) return { msg: 'BKN_CUSTOMIZE_YOUR_TRIP_BOTTOM_SHEET_BAGS_NOT_INCLUDED' };
  return { msg: FOR_SALE, msgOptions: { bagsprice: formatPriceCurrency(state.total, state.currencyCode) } };
}

export function getCarryOnMsg(state: CarryOnState): CardMessage {
  const isHeld = state.isAllPaxHaveAncillaries || state.isSomePaxHaveAncillaries;
  // After an error or without an offer the button only promises a view of the details, even if a
  // carry-on is already held.
  const canChange = !state.isError && state.isAddOnOfferAvailable;
  const change = isHeld ? 'ZQR_PROFILE_EDIT' : ADD;
  return {
    ...carryOnWords(state),
    fontColor: 'TextSeconday',
    showIcon: state.isSomePaxHaveAncillaries,
    title: state.isMainLight
      ? 'BKN_CUSTOMIZE_YOUR_TRIP_CARRY_ON_BAG'
      : 'BKN_MANAGE_BAGGAGE_CON_TOOLTIP_TITLE',
    titleButton: canChange ? change : 'BKN_CUSTOMIZE_YOUR_TRIP_CARRY_ON_VIEW_DETAIL',
  };
}

export interface CheckedBagsState {
  /** How many the fare of the way out includes, and then that of the way back. */
  bagsincluded: number;
  bagsIncludedReturn: number;
  isError: boolean;
  isStressed?: boolean;
  isOperatedBySeveralAirlines: boolean;
  price: number;
  tripType: string;
  /** How many the cart holds. */
  quantity?: number;
}

export function getCheckBagsMsg(state: CheckedBagsState): CardMessage {
  const { bagsincluded, bagsIncludedReturn, isOperatedBySeveralAirlines, quantity = 0, tripType } = state;
  const card = {
    fontColor: 'TextSeconday',
    showIcon: true,
    title: 'TH_BAGS_BAGS_CODESHARE_TITLE',
    titleButton: 'BKN_CUSTOMIZE_YOUR_TRIP_BAGS_ADD_MORE',
  } as const;
  // Bags in the cart come first: with 2 of them the card says so, whatever the fares include.
  if (quantity > 0) return { ...card, msg: `BKN_BAGS_ADDED_${number(quantity)}`, msgOptions: { quantity } };
  // Nothing included either way, all on one airline: the bag is offered at its price, or with the
  // neutral text after an error. isError and isStressed matter in this case only.
  if (!isOperatedBySeveralAirlines && !bagsincluded && !bagsIncludedReturn) {
    return {
      ...card,
      fontColor: state.isStressed ? 'TextPrimary' : 'TextSeconday',
      msg: state.isError ? NOT_ASKED : FOR_SALE,
      msgOptions: { bagsprice: formatPriceCurrency(state.price, 'MXN') },
      showIcon: false,
      titleButton: ADD,
    };
  }
  // A one-way trip has no way back to compare, so 1 and 0 count as alike there, while on a round
  // trip the same 1 and 0 differ and lead to the mixed texts below.
  const isAlike =
    bagsincluded === bagsIncludedReturn || (tripType === BookingTripType.OW && !bagsIncludedReturn);
  if (!isOperatedBySeveralAirlines && isAlike)
    return {
      ...card,
      msg: `BKN_CUSTOMIZE_YOUR_TRIP_BAGS_INCLUDED_${number(bagsincluded)}`,
      msgOptions: { bagsincluded },
    };
  // Other trip types get a general text without showInfo; the sheet is announced for one-way and
  // round trips only.
  if (tripType !== BookingTripType.RT && tripType !== BookingTripType.OW)
    return { ...card, msg: 'BKN_CUSTOMIZE_YOUR_TRIP_BAGS_MIX_FARES', showIcon: false };
  // Reached when the allowance differs between the two ways or several airlines fly the trip. No
  // single number would be right, so the card refers to the sheet.
  return {
    ...card,
    isOperatedBySeveralAirlines,
    msg: isOperatedBySeveralAirlines
      ? 'BKN_CUSTOMIZE_YOUR_TRIP_MIXED_FARES_AND_OMA_TITLE'
      : 'BKN_CUSTOMIZE_YOUR_TRIP_MIXED_FARES',
    showInfo: true,
  };
}

/**
 * Takes whether any leg is flown by another airline, as the sheet works it out from its legs. It
 * must get the same value as the description below, so that the two texts match.
 */
export const getCheckBagsOperatedFaresTitle = (isByOthers: boolean): CopyId =>
  isByOthers
    ? 'BKN_CUSTOMIZE_YOUR_TRIP_OPERATED_MA_TITLE'
    : 'BKN_CUSTOMIZE_YOUR_TRIP_MIXED_FARES_AND_OMA_TITLE';

export const getCheckBagsOperatedFaresDesc = (isByOthers: boolean): CopyId =>
  isByOthers ? 'BKN_CUSTOMIZE_YOUR_TRIP_OPERATED_MA_DESC' : 'BKN_CUSTOMIZE_YOUR_TRIP_MIXED_FARES_DESC';
