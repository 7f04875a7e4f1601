/*
 * Checks the airline list of the carrier hook as one line of text per context. `listed` renders
 * the hook, waits for loading to end and writes down order, heading and logos together. The cases
 * cover the built-in list, an answer from the CMS and a failing service.
 */
import { waitFor } from '@testing-library/react-native';
import { backend } from '@/testing/backend';
import { underEachFault } from '@/testing/faults';
import { renderAppHook } from '@/testing/render';
import type { CarrierContext } from './routes';
import { useOperatingCarrierOptions } from './useOperatingCarrierOptions';

async function listed(context: CarrierContext) {
  const { result } = renderAppHook(() => useOperatingCarrierOptions(context));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  const { operatingCarriersList: options, ...rules } = result.current;
  return options
    .map((option, index) => {
      // The empty entry has the code '', so joining with spaces makes a line start with a blank.
      // B5 becomes 'b5' where its logo may not be shown.
      const header = rules.shouldShowPartnerHeaderByIndex(index) ? '| ' : '';
      return `${header}${rules.shouldShowCarrierImage(option) ? option.code : option.code.toLowerCase()}`;
    })
    .join(' ');
}

// The empty entry leads, "|" is the partners' heading, and a carrier in small letters shows no logo.
test.each([
  [{}, ' ZQ | DL V2 B5 N7 T8'],
  [{ isFlightTracker: true }, ' ZQ | DL V2 B5 T8'],
  [{ isFrequentFlyerProgram: true, isBooking: true }, ' ZQ | DL V2 b5 N7'],
  [{ isFrequentFlyerProgram: true, isFlightTracker: true }, ' ZQ | DL V2 B5 N7 T8'],
])('%j lists "%s"', async (context, list) => {
  expect(await listed(context)).toBe(list);
});

// The first body lacks an icon and the entry for ZQ in the second lacks a name, so both are
// dropped, leaving the empty entry alone or with V2.
test.each([
  [[{ airline: 'Zenqora', code: 'ZQ' }], ''],
  [[{ airline: 'Altavela', code: 'V2', icon: '/cms/v2.png' }, { code: 'ZQ' }], ' | V2'],
])('the list of the CMS wins, without its half-filled entries: %j', async (body, list) => {
  backend.next('operatingCarrier', { status: 200, body });
  expect(await listed({})).toBe(list);
});

// Whatever the fault, the list must equal the one for an empty context above.
underEachFault('the built-in list serves', { service: 'operatingCarrier' }, async ({ strike }) => {
  strike();
  expect(await listed({})).toBe(' ZQ | DL V2 B5 N7 T8');
});
