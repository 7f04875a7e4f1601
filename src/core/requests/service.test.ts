/*
 * Exercises a service call over a stubbed transport, the caching of shells and the seamless flag.
 * The query client, the stored flag and the environment outlive a single test, so what one test
 * sets is there for the next.
 */
import { installTransport } from '@/platform/transport';
import { queryClient } from '../cache/queryClient';
import { setEnvironment } from '../config/environment';
import { aText } from '../validation/expected';
import { handleSeamless, toSeamlessPath } from './seamless';
import { service } from './service';
import { inShell, resetApiState } from './shells';

test('a text goes out and comes back as it is', async () => {
  // Echoes the request body, so a text wrongly sent as JSON would come back with quotes around it.
  installTransport(async (_address, { body }) => new Response(`got ${body}`));
  const ask = service<string, string>({
    name: 'echo',
    family: 'PAYMENTS',
    method: 'POST',
    path: 'echo',
    textBody: (text) => text,
    isTextAnswer: true,
    expects: aText,
    event: null,
  });
  expect(await ask('a+b==')).toBe('got a+b==');
});

test('a shell keeps its answers until it is reset', async () => {
  let asked = 0;
  const ask = (shell: 'getBalance' | 'benefits') =>
    queryClient.fetchQuery({ queryKey: [shell], queryFn: async () => ++asked, ...inShell(shell) });
  // The counter rises only on a real fetch: the second 'getBalance' repeats 1 from the cache.
  expect([await ask('getBalance'), await ask('benefits'), await ask('getBalance')]).toEqual([1, 2, 1]);
  resetApiState('getBalance');
  expect([await ask('getBalance'), await ask('benefits')]).toEqual([3, 2]);
});

test('a path goes to the next version while the seamless flag is on, but never in a release', async () => {
  // Needs a store without the flag, which reads as false; the flip below then stores true.
  expect(await toSeamlessPath('update/pnr')).toBe('update/pnr');
  await handleSeamless();
  expect(await toSeamlessPath('update/pnr')).toBe('v1/update/pnr');
  setEnvironment('RELEASE');
  expect(await toSeamlessPath('update/pnr')).toBe('update/pnr');
  setEnvironment('DEV');
});
