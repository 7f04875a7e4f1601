import AxeBuilder from '@axe-core/playwright';
import type { BrowserContext, Page } from '@playwright/test';
import { RAW_TEXT } from '../src/testing/rawText';

/** Runs in the page: tells of each copy id or unfilled placeholder that is written or read out, however briefly. */
function watchTexts(rawText: string): void {
  const RAW = new RegExp(rawText);
  const SPOKEN = ['aria-label', 'alt', 'placeholder', 'title'];
  const { tellRawText } = window as unknown as { tellRawText: (text: string) => void };

  const read = (node: Node): void => {
    const element = node instanceof Element ? node : node.parentElement;
    if (element?.closest('script, style, code, [role="code"]')) return;
    const texts = node instanceof Element ? SPOKEN.map((name) => node.getAttribute(name)) : [node.nodeValue];
    for (const text of texts) if (text && RAW.test(text)) tellRawText(text);
    node.childNodes.forEach(read);
  };
  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes) {
      if (type === 'childList') addedNodes.forEach(read);
      else read(target);
    }
  }).observe(document, { subtree: true, childList: true, characterData: true, attributeFilter: SPOKEN });
}

/** Collects, a line each, what must never happen in any window: an uncaught error, a raw copy id. */
export async function watchForBlunders(context: BrowserContext): Promise<Set<string>> {
  const blunders = new Set<string>();
  context.on('weberror', (thrown) => blunders.add(`Uncaught: ${thrown.error().stack || thrown.error()}`));
  await context.exposeFunction('tellRawText', (text: string) => void blunders.add(`Raw copy id: ${text}`));
  await context.addInitScript(watchTexts, RAW_TEXT.source);
  return blunders;
}

/** Runs in the page: waits until nothing fades or slides, but not for what never ends, such as a loader. */
function comeToRest(): Promise<void> {
  const STILL_FRAMES = 10;
  const giveUpAt = performance.now() + 3000;
  let still = 0;
  const changes = new MutationObserver(() => {
    still = 0;
  });
  changes.observe(document.body, { subtree: true, childList: true, attributes: true });
  const willEnd = ({ effect, playState }: Animation): boolean =>
    playState === 'running' && effect?.getTiming().iterations !== Number.POSITIVE_INFINITY;
  return new Promise((resolve) => {
    const count = (): void => {
      still = document.getAnimations().some(willEnd) ? 0 : still + 1;
      if (still < STILL_FRAMES && performance.now() < giveUpAt) return void requestAnimationFrame(count);
      changes.disconnect();
      resolve();
    };
    count();
  });
}

export const atRest = (page: Page): Promise<void> => page.evaluate(comeToRest);

/** The serious and critical findings of axe on the page as it stands, a line for each element. */
export async function findingsOn(page: Page): Promise<string[]> {
  // Off unless asked for: a control's name has to hold the words that it shows.
  const rules = { 'label-content-name-mismatch': { enabled: true } };
  const { violations } = await new AxeBuilder({ page })
    .options({ resultTypes: ['violations'], rules })
    .analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes.map(({ failureSummary, html }) =>
        `${id}: ${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200)} ${failureSummary}`.replace(
          /\s+/g,
          ' ',
        ),
      ),
    );
}
