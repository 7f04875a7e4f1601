/*
 * Turns a pinned leg into plain data for drawing passes outside the screen. Each segment of the
 * leg goes through passesOf and each resulting pass through passFactsOf; what remains is joined
 * with the fare colours and the trip's names. The clock comes in as an argument, so the caller
 * decides for which moment the facts hold.
 */
import type { FareConfiguration } from '@/core/cms/fares/fareConfiguration';
import { translate } from '@/core/copy/translate';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { CheckinStep } from '../models/CheckinStep';
import { fareFamilyLook } from '../trip-card/fareFamilyLook';
import { passesOf } from './passes';
import { passFactsOf } from './passFacts';

interface PinnedLeg {
  brandedFares?: FareConfiguration['brandedFares'];
  currentFlight: FlightDetail;
  boardingPassReview: CheckinStep;
  currentLegCode: string;
}

/** What the pill draws: for each flight of the leg that has any, its passes as the screen tells them. */
export function widgetTransformer(now: number, leg: PinnedLeg) {
  const { boardingPassReview, brandedFares, currentFlight: trip, currentLegCode: legCode } = leg;
  const pillInfo = trip.getSegmentsIdSByLegCode(legCode).flatMap((segmentCode) => {
    const boardingPasses = passesOf(trip, boardingPassReview, legCode, segmentCode).flatMap((pass) => {
      const facts = passFactsOf(now, trip, legCode, pass);
      // An empty array makes flatMap drop the pass, so one without facts, a void one or one
      // without a code is left out.
      if (!facts || facts.isVoid || pass.isPaxWithoutBoardingPass) return [];
      const { backgroundColor, title } = fareFamilyLook(pass.fareFamily, trip.isEmployee, brandedFares);
      const { flight: flightNumber, fullName, isZevOroruvoz, qrCodeImage } = pass;
      return {
        ...facts,
        backgroundColor,
        fareFamily: translate(title),
        flightNumber,
        fullName,
        isZevOroruvoz,
        qrCodeImage,
      };
    });
    const names = { lastName: trip.lastName, pnr: trip.reservationCode };
    // A segment left with no passes is dropped as well, so boardingPasses holds at least one entry
    // wherever it appears.
    return boardingPasses.length > 0 ? { ...names, legCode, segmentCode, boardingPasses } : [];
  });
  return { pillInfo };
}
