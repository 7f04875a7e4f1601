import { send } from './transport';

/** Has the browser fetch the code of all screens while it is idle; the page names it, see scripts/build.mjs. */
export const fetchCodeAhead = (): void => {
  for (const link of document.querySelectorAll<HTMLLinkElement>('link[data-ahead]')) link.rel = 'prefetch';
};

const APP = /<script src="([^"]*\/index-[^"]*)"/;

/**
 * A new release takes the place of the old one's files. What a page has not fetched by then it never gets, however
 * often it asks: such a page is loaded anew.
 */
export async function takeNewRelease(): Promise<void> {
  const page = await send('/', { cache: 'no-store' })
    .then((answer) => answer.text())
    .catch(() => '');
  // A network that wants a login first answers with a page of its own.
  const app = APP.exec(page)?.[1];
  if (app && !document.querySelector(`script[src="${app}"]`)) location.reload();
}
