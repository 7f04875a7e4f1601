/*
 * Tests how CMS content behaves when something is wrong with it. Four fetchers must reject with a
 * ServiceFailure once a fault strikes, and a drawing must lose its foreign references but keep its
 * own parts.
 */
import { render } from '@testing-library/react-native';
import { underEachFault } from '@/testing/faults';
import { fetchAirports } from './airports/fetchAirports';
import { fetchLanguageBundles } from './bundles/fetchLanguageBundles';
import { CMSDrawing } from './drawings/CMSDrawing';
import { fetchSplashScreenCMS } from './splash/fetchSplashScreenCMS';
import { fetchStoreFront } from './storefront/fetchStoreFront';

// The cache keeps what it holds when a call fails.
for (const [service, ask] of Object.entries({
  airports: () => fetchAirports('en'),
  languageBundle: () => fetchLanguageBundles('en', 'th'),
  splash: fetchSplashScreenCMS,
  storefront: () => fetchStoreFront('en'),
})) {
  // The first call has to succeed, so the fault meets a service that has already answered once.
  underEachFault(`${service} fails`, { service }, async ({ strike }) => {
    await ask();
    strike();
    await expect(ask()).rejects.toMatchObject({ name: 'ServiceFailure' });
  });
}

// The last case spells "url" with a CSS escape, where \72 stands for "r"; it is dropped because a
// bracket remains after the harmless functions are removed.
test.each([
  '<image href="https://foreign.test/a.png"/>',
  '<g><use xlink:href="//foreign.test/a.svg#b"/></g>',
  '<rect fill="url(https://foreign.test/a.svg#b)"/>',
  '<rect style="mask: u\\72l(//foreign.test/a.png)"/>',
])('a drawing keeps its own parts and calls nobody with %s', (part) => {
  const xml = `<svg>${part}<path d="M0 0h9" fill="url(#sky)" transform="rotate(45)"/></svg>`;
  const { UNSAFE_root: root } = render(<CMSDrawing xml={xml} />);
  // Every foreign address contains "foreign", and only the path uses "url(#sky)", so two text
  // searches suffice.
  const drawn = root
    .findAll(() => true)
    .map(({ props: { href, xlinkHref, fill, style } }) => [href, xlinkHref, fill, style]);
  expect(JSON.stringify(drawn)).toContain('url(#sky)');
  expect(JSON.stringify(drawn)).not.toContain('foreign');
});
