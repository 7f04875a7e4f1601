/*
 * Builds the boarding pass of one passenger on one segment out of the reservation, the verdict on
 * the passenger and the live state of the flight. `boardingPassOf` settles first whether the
 * passenger is a selectee, because the bar code carries that, then encodes the text, has it drawn
 * and fills in the other fields. One bar code text feeds the picture and both wallet fields, so
 * they agree with each other. Pictures are kept in a map that outlives a single call. The seat
 * lookup and the standby test are exported because check-in and its questions and lists rely on
 * the same rules.
 */
import { encode } from 'bcbp';
import { toBuffer } from 'qrcode';
import type { BoardingPassFields } from '@/checkin/models/checkinRecord';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import type { PassengerRecord, ReservationRecord, SegmentRecord } from '@/reservation/model/record';
import type { World } from '../world';
import { liveStatusOf } from './flights';
import { isInfant, verdictOf } from './state';

/**
 * Falls back to an empty string when no seat is held on the segment, and callers test for exactly
 * that. If a segment has two seats, the first in the list counts.
 */
export const seatOn = ({ seats }: PassengerRecord, segmentCode: string): string =>
  seats.find((seat) => seat.segmentCode === segmentCode)?.seatCode ?? '';

/** Waits for a seat on that flight. */
export const isOnStandby = (record: ReservationRecord, passenger: PassengerRecord, segmentCode: string) =>
  record.isStandBy && !isInfant(passenger) && seatOn(passenger, segmentCode) === '';

function groupOf({ fareFamily }: SegmentRecord): string {
  // The summit flag is tested first, so it wins over whatever the stem says. After it, stem ZQPLUS
  // gives '2' and BASIC gives '5'; another stem, or none, ends in '3'.
  const { isSummit, stem } = fareFamilyFacts(fareFamily);
  if (isSummit) return '1';
  return { ZQPLUS: '2', BASIC: '5' }[stem as string] ?? '3';
}

/** A bar code has neither accents nor small letters. */
const printed = (name: string): string =>
  name
    .normalize('NFD')
    .replace(/[^a-z /]/gi, '')
    .toUpperCase();

/** The text of the pass, as the readers at every gate take it. */
function barCodeOf(
  record: ReservationRecord,
  passenger: PassengerRecord,
  segment: SegmentRecord,
  selectee: boolean,
) {
  const { passengerDetails, passengerInfo, ticketInfo } = passenger;
  const isWaiting = isOnStandby(record, passenger, segment.segmentCode);
  // Takes the place of the seat only where none is held: an infant shows INF, anybody else STB,
  // even if the reservation is not on standby.
  const noSeat = isInfant(passenger) ? 'INF' : 'STB';
  const seat = seatOn(passenger, segment.segmentCode);
  // Accents go before the name is cut to 20 characters, slash included. Seat 24A is padded to
  // 024A, and passenger id 1 gives sequence 40 + 1, printed as 0041. The ticket number is split
  // after its third character. The flight date is midnight UTC of the local departure day, so the
  // server's own time zone has no part in it.
  return encode({
    data: {
      passengerName: printed(`${passengerDetails.lastName}/${passengerDetails.firstName}`).slice(0, 20),
      checkInSource: 'M',
      boardingPassIssuanceSource: 'M',
      documentType: 'B',
      boardingPassIssuerDesignator: segment.marketingCarrier,
      legs: [
        {
          operatingCarrierPNR: record.reservationCode,
          departureAirport: segment.departureAirport,
          arrivalAirport: segment.arrivalAirport,
          operatingCarrierDesignator: segment.operatingCarrier,
          flightNumber: segment.operatingFlightCode,
          flightDate: new Date(`${segment.departureDateTime.slice(0, 10)}T00:00:00Z`),
          compartmentCode: segment.cabinClass,
          seatNumber: seat ? seat.padStart(4, '0') : noSeat,
          checkInSequenceNumber: String(40 + Number(passenger.id)).padStart(4, '0'),
          passengerStatus: isWaiting ? '7' : '1',
          airlineNumericCode: ticketInfo.eticket.slice(0, 3),
          serialNumber: ticketInfo.eticket.slice(3),
          selecteeIndicator: selectee ? '1' : '0',
          marketingCarrierDesignator: segment.marketingCarrier,
          frequentFlyerAirlineDesignator: passengerInfo.ffProgram || undefined,
          frequentFlyerNumber: passengerInfo.ffNumber || undefined,
        },
      ],
    },
  });
}

/** Drawing a code takes longer than all else in a reprint. */
const drawn = new Map<string, Promise<Buffer>>();

/**
 * Keeps the promise and not the finished picture, so two calls for the same text share one drawing
 * even while it is under way. The whole text is the key, so a changed seat or selectee mark leads
 * to a new picture.
 */
function imageOf(barCode: string): Promise<Buffer> {
  const image = drawn.get(barCode) ?? toBuffer(barCode, { errorCorrectionLevel: 'M', margin: 2, scale: 12 });
  drawn.set(barCode, image);
  return image;
}

export async function boardingPassOf(
  record: ReservationRecord,
  passenger: PassengerRecord,
  segment: SegmentRecord,
  world: World,
): Promise<BoardingPassFields> {
  const { ffNumber, ffProgram, ffTierLevel, taok, travelerNumber } = passenger.passengerInfo;
  // A verdict may leave `selectee` out, which counts as false. The value reaches the bar code, the
  // `selectee` field and `isTSAPre`, which a selectee never gets.
  const { selectee = false } = verdictOf(record, passenger, world);
  const live = liveStatusOf(segment, world);
  const barCode = barCodeOf(record, passenger, segment, selectee);
  const image = await imageOf(barCode);
  // `URLSearchParams` escapes the spaces and slashes of the bar code, which would otherwise break
  // the link.
  const fields = new URLSearchParams({
    barcode: barCode,
    'departure-terminal': live.boardingTerminal,
    pnr: record.reservationCode,
  });
  return {
    qrCodeImage: image.toString('base64'),
    barcodeImage: '',
    appleWalletPass: `https://wallet.example/pass?${fields}`,
    googleWalletPass: Buffer.from(barCode).toString('base64url'),
    seat: { cabin: segment.cabinClass, seatCode: seatOn(passenger, segment.segmentCode) },
    frequentFlyer: { number: ffNumber, airline: ffProgram, tierLevel: ffTierLevel },
    isTSAPre: !selectee && segment.segmentRegion === 'USA' && travelerNumber?.code === 'KTN',
    isZevOroruvoz: fareFamilyFacts(segment.fareFamily).isSummit,
    isSkycleared: false,
    isDeclarado: taok !== '' && taok !== 'N',
    selectee,
    departureAirport: segment.departureAirport,
    arrivalAirport: segment.arrivalAirport,
    estimatedDepartureTime: live.estimatedDepartureTime,
    departureGate: live.boardingGate,
    arrivalGate: live.arrivalGate,
    group: groupOf(segment),
  };
}
