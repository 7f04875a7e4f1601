/*
 * Checks when a later answer removes a boarding pass that is already held. Each row holds a pass
 * first and then a "not checked in" answer for the same passenger and segment, varying the reprint
 * flag and the warnings.
 */
import '@/app/store/store';
import { aTrip } from '@/reservation/model/testing';
import { CheckinStep } from '../models/CheckinStep';
import { holdCheckin } from './heldCheckins';
import type { CheckinLeg } from './useCheckinLeg';

test.each([
  ['a reprint that says "not checked in" takes the pass back', true, {}, false],
  ['one with a warning does not', true, { warnings: [{ errorMessage: 'TIMEOUT' }] }, true],
  ['nor does another try to check in', false, {}, true],
])('%s', (_name, isReprint, answer, hasPass) => {
  const currentFlight = aTrip('CKIN02');
  const currentLegCode = currentFlight.getFirstLegCode();
  const leg = {
    currentFlight,
    currentLegCode,
    currentPnrCode: 'CKIN02',
    currentLastName: 'GARCIA',
    cacheKeyByLegCode: currentFlight.getCacheKeyByLegCode(currentLegCode),
  } as CheckinLeg;
  const [segmentCode] = currentFlight.getSegmentsIdSByLegCode(currentLegCode);
  const saying = (status: object) => ({
    passengers: [{ passengerNameNumber: '01.01', checkinStatusBySegment: [{ segmentCode, ...status }] }],
  });
  // Holding the pass again in each row makes the rows independent of their order. The second
  // answer is worth 1 against 3 for this one, so it can win only by taking the pass back.
  holdCheckin(leg, saying({ checkinStatus: true, boardingPass: { qrCodeImage: 'code' } }), false);
  const held = holdCheckin(leg, { ...saying({ checkinStatus: false }), ...answer }, isReprint);
  expect(new CheckinStep(held).isBPAvailableByLeg()).toBe(hasPass);
});
