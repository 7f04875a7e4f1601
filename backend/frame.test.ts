import { service } from '@/core/requests/service';
import { vendorLog } from '@/platform/vendorLog';
import { endpoints } from './endpoints';
import { answer } from './service';
import { startBackend } from './testing';

endpoints.push({
  service: 'echo',
  family: 'MYTRIPS',
  method: 'POST',
  path: 'echo/:word',
  handle: ({ params, body }) => answer({ word: params.word, body }),
});

const echo = service<{ word: string }, { word: string; body: unknown }>({
  name: 'echo',
  family: 'MYTRIPS',
  method: 'POST',
  path: ({ word }) => `echo/${word}`,
  body: () => ({ password: 'secret1', pin: '1234' }),
  answer: (body) => body,
  event: { recorder: 'general', when: 'failures' },
});

test('a call reaches the back end in process, and a fault is answered once', async () => {
  const backend = startBackend();
  await expect(echo({ word: 'hola' })).resolves.toEqual({
    word: 'hola',
    body: { password: 'secret1', pin: '1234' },
  });

  vendorLog.clear();
  backend.next('echo', { status: 503, body: { reason: 'DOWN' } });
  await expect(echo({ word: 'a' })).rejects.toMatchObject({ kind: 'refused', status: 503, reason: 'DOWN' });
  backend.next('echo', { drop: true });
  await expect(echo({ word: 'b' })).rejects.toMatchObject({ kind: 'unreachable' });
  await expect(echo({ word: 'c' })).resolves.toMatchObject({ word: 'c' });
  expect(backend.calls('echo').map((call) => call.status)).toEqual([200, 503, 'dropped', 200]);

  await new Promise((resolve) => setTimeout(resolve));
  const recorded = JSON.stringify(vendorLog.of('monitoring', 'recordCustomEvent'));
  expect(vendorLog.of('monitoring', 'recordCustomEvent')).toHaveLength(2);
  expect(recorded).not.toMatch(/secret1|1234/);
});
