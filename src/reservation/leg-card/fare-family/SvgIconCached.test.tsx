/*
 * Runs the picture hook against a stubbed transport and checks how often it fetches and which
 * drawing it returns. Each test uses paths of its own, because the hook caches pictures by path.
 */
import { waitFor } from '@testing-library/react-native';
import { queryClient } from '@/core/cache/queryClient';
import { installTransport } from '@/platform/transport';
import { renderAppHook } from '@/testing/render';
import { useSvgIconCachedController } from './useSvgIconCachedController';

/** Serves one picture; returns the addresses that were asked for. */
function serve(drawing: string, status = 200): string[] {
  // Filled as requests come in, so a test can read it after drawing.
  const asked: string[] = [];
  installTransport(async (address) => {
    asked.push(address);
    return new Response(drawing, { status });
  });
  return asked;
}

const draw = (image: string, color?: string) =>
  renderAppHook(() => useSvgIconCachedController({ image, color })).result;

test('a picture is fetched once, whatever colours it is drawn in', async () => {
  // The second fill holds an escaped quote in single quotes; the match must run past it to the
  // closing one.
  const asked = serve(`<svg><path fill="none" stroke="red"/><path fill='a\\'b'/></svg>`);
  const plain = draw('/cms/files/icons/tail.svg');
  await waitFor(() => expect(plain.current.xml).toContain('fill="none"'));
  // Read without waiting, as the picture is already in the cache.
  expect(draw('/cms/files/icons/tail.svg', '#FFFFFF').current.xml).toBe(
    '<svg><path fill="#FFFFFF" stroke="red"/><path fill="#FFFFFF"/></svg>',
  );
  expect(asked).toEqual([expect.stringMatching(/[^/]\/files\/icons\/tail\.svg$/)]);
});

test('nothing is drawn for a picture that is missing or has no path', async () => {
  const asked = serve('<h1>Not found</h1>', 404);
  const missing = draw('/cms/files/icons/gone.svg');
  // A pending request gives the same empty drawing, so the check waits until no query is running.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect([missing.current.xml, draw('').current.xml]).toEqual(['<svg></svg>', '<svg></svg>']);
  // The empty path starts no query.
  expect(asked).toHaveLength(1);
});
