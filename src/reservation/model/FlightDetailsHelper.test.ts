/*
 * Checks that both parts of a flight with a hidden stop can be looked up under their own codes,
 * and that the leg's list puts them ahead of a following flight.
 */
import { FlightDetailsHelper } from './FlightDetailsHelper';
import { aTrip, check, withSegments } from './testing';

const toTijuana = 'MEX_TIJ_ZQ_2027-03-13T09:30:00';
const [toStop, fromStop] = ['MEX_HMO_ZQ_2027-03-13T09:30:00_0170', 'HMO_TIJ_ZQ_2027-03-13T11:50:00_0170'];

// In the second row `next` shares position 1 with the part after the stop, so a position does not
// identify a list entry; the layover of 45 belongs to the part before the stop.
check([
  [
    'the list knows the two parts by their own codes',
    () => {
      const helper = new FlightDetailsHelper(aTrip('HIDD08'));
      const part = helper.getSegmentBySegmentCode(fromStop);
      return [part?.departureAirport, part?.arrivalAirport, helper.getLegBySegmentCode(fromStop)?.legCode];
    },
    ['HMO', 'TIJ', toTijuana],
  ],
  [
    'the list puts them before the next flight',
    () =>
      new FlightDetailsHelper(aTrip('HIDD08', withSegments({}, { segmentCode: 'next', hiddenStop: null })))
        .getSegmentsByLegCode(toTijuana)
        .map(({ isFirstHidden, isLayover, layoverDuration, segmentCode, segmentPosition }) => [
          segmentCode,
          segmentPosition,
          isFirstHidden,
          isLayover,
          layoverDuration,
        ]),
    [
      [toStop, 0, true, true, 45],
      [fromStop, 1, undefined, true, 0],
      ['next', 1, undefined, true, 0],
    ],
  ],
]);
