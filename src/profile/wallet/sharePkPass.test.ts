import { installTransport } from '@/platform/transport';
import { vendorLog } from '@/platform/vendorLog';
import { installWallet } from '@/platform/walletPass';
import { addProfileWalletEvent } from './addProfileWalletEvent';
import { getHeaders, sharePkPass } from './sharePkPass';

/**
 * The token is recognisable so that the recorded events can be searched for it.
 */
const request = { headers: getHeaders('secret-token'), body: '{"accountNumber":"00012345678"}' };

const recorded = () => vendorLog.of('monitoring', 'recordCustomEvent').map(({ args }) => args);

beforeEach(() => {
  // Decoding the bytes shows that the pass reached the wallet unaltered; anything else gives
  // "broken".
  installWallet(async (pass) => (new TextDecoder().decode(pass) === 'the pass' ? 'added' : 'broken'));
});

const answerWith = (status: number, text: string | null) =>
  installTransport(async (address) => {
    expect(address).toMatch(/api\/profile\/uc\/digitalcard\/apple$/);
    return new Response(text, { status });
  });

// The last two cases are successful statuses with nothing in them, and both must still end as
// errors.
test.each([
  [201, 'the pass', { data: 'added', meta: { timestamp: expect.any(Number) } }, 'false'],
  [400, '{"reason":"NO_CARD"}', { error: { reason: 'NO_CARD' } }, 'true'],
  [200, '', { error: expect.anything() }, 'true'],
  [204, null, { error: expect.anything() }, 'true'],
])('an answer of %d is the pass or the reason why there is none', async (status, text, expected, isError) => {
  const restore = answerWith(status, text);
  await expect(sharePkPass(request)).resolves.toEqual(expected);
  restore();
  // The array must match in length too, so exactly one event is recorded for each request.
  expect(recorded()).toMatchObject([
    ['addProfileWalletEvent', 'addProfileWallet', { isError, isIOS: 'true' }],
  ]);
  expect(JSON.stringify(recorded())).not.toContain('secret-token');
});

test('a press of the button is an event of its own, without an account where there is none', () => {
  addProfileWalletEvent(false, {}, false, true);
  expect(recorded()).toEqual([
    [
      'addProfileWalletButtonEvent',
      'addProfileWalletButton',
      expect.objectContaining({ accountNumber: '-', cobrands: '-', isIOS: 'false' }),
    ],
  ]);
  expect(getHeaders().token).toBe('');
});
