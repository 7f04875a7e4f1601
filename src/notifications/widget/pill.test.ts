/*
 * Exercises the boarding pass pill and the fare colours through the calls that reach the native
 * widgets, as the vendor log kept them. The pill test is one sequence, in which each step builds
 * on the state that the last one left in storage.
 */
import { storage } from '@/platform/storage';
import { vendorLog } from '@/platform/vendorLog';
import { BoardinPassWidgetV2 } from './boardingPassWidgets';
import { PillManager } from './PillManager';

// Only `isIOS` is replaced. Jest lifts this call above the imports, so the managers already see
// the replaced value when they load.
jest.mock('@/platform/device', () => ({ ...jest.requireActual('@/platform/device'), isIOS: false }));

const sent = (call: string) => vendorLog.of('ZqWidgets', call).map(({ args }) => args);

test('the pill goes with its own reservation only, and the log never holds a pass’s code', async () => {
  await PillManager.show([{ seat: '14A', qrCodeImage: 'iVBOR' }]);
  expect(sent('showBoardingPassPill')[0]?.[0]).toEqual({ listBoardingPassSegment: [{ seat: '14A' }] });

  await PillManager.setPillActive(true, 'GARCIA', 'CKIN02');
  await PillManager.validatePill({ pnr: 'RTOK01' });
  expect([await PillManager.isPillActive(), sent('hideBoardingPassPill')]).toEqual([true, []]);
  await PillManager.validatePill({ pnr: 'CKIN02' });
  expect(sent('hideBoardingPassPill')).toHaveLength(1);
  expect(await storage.getItem('pillActive')).toBe('{"lastName":"","pnr":"","value":false}');
});

// The two refused calls come first: a single logged call then proves that neither got through.
test('a fare’s colour is sent with two darker ones, unless it is no colour or the fare has no name', () => {
  BoardinPassWidgetV2.updateColors({ color: 'blue' }, 'ZQPLUS');
  BoardinPassWidgetV2.updateColors({ color: '#035CF7' }, 'UNKNOWN');
  BoardinPassWidgetV2.updateColors({ color: '#035CF7' }, 'ZQPLUS');
  const backgroundColors = { bgColor: '#035CF7', bgColorElements: '#0353de', bgColorActionable: '#024ac6' };
  expect(sent('updateColorWidgetBoarding')).toMatchObject([['BOARDING_PASS_ALL', [{ backgroundColors }]]]);
});
