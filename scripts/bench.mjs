// `npm run bench`: how fast and how large the app is, beside an empty one built and opened in the same run.
import { mkdirSync, readdirSync, statSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { budgets, measureFirstLoad } from './budgets.mjs';
import { compileAhead, exportApp, finishWeb, takeStock } from './build.mjs';
import { findChromium } from './chromium.mjs';
import { ensureInstalled, root } from './setup.mjs';

/**
 * An odd number, so that the middle of the sorted results is one real measurement.
 */
const ROUNDS = 7;
const output = join(root, 'dist', 'bench');

ensureInstalled();
const executablePath = findChromium();
if (!executablePath) {
  console.error('No Chromium here: install it or name it in CHROMIUM_PATH.');
  process.exit(1);
}
/**
 * Static imports would be resolved before any line here runs, so what `ensureInstalled` may have
 * to install is imported only after it.
 */
const { chromium } = await import('@playwright/test');
const { serve } = await import('@hono/node-server');
const { tsImport } = await import('tsx/esm/api');
const { createApp } = await tsImport('../backend/serve.ts', import.meta.url);

/** A project of its own around one file of this folder, since the bundler takes the start of an app from there. */
function projectOf(name) {
  const project = join(output, 'projects', name);
  // Goes into import and require strings, where a Windows backslash would start an escape. From
  // dist/bench/projects/trips it is "../../../..".
  const toRoot = relative(project, root).replaceAll('\\', '/');
  const experiments = { reactCompiler: true, tsconfigPaths: true };
  const files = {
    'package.json': JSON.stringify({ name, version: '1.0.0', main: 'index.ts' }),
    'app.json': JSON.stringify({
      name,
      slug: name,
      web: { bundler: 'metro', output: 'single' },
      experiments,
    }),
    'tsconfig.json': JSON.stringify({
      compilerOptions: { paths: { '@/*': [`${toRoot}/src/*`], '@backend/*': [`${toRoot}/backend/*`] } },
    }),
    'babel.config.js': `module.exports = require('${toRoot}/babel.config.js');`,
    'metro.config.js': [
      "const config = require('expo/metro-config').getDefaultConfig(__dirname);",
      `const { cacheVersion, resolver, transformer } = require('${toRoot}/metro.config.js');`,
      'Object.assign(config.transformer, transformer);',
      'config.resolver.resolveRequest = resolver.resolveRequest;',
      `module.exports = { ...config, cacheVersion, watchFolders: [${JSON.stringify(root)}] };`,
    ].join('\n'),
    'index.ts': `import '${toRoot}/scripts/bench/${name}';`,
  };
  mkdirSync(project, { recursive: true });
  for (const [file, text] of Object.entries(files)) writeFileSync(join(project, file), text);
  return project;
}

/**
 * Exports one project to a folder of its platform and name, such as dist/bench/web/trips, and
 * returns that folder. The app is built from the root, any other name from a project generated
 * here. The stock is taken before the export, as the web step after it needs both.
 */
function build(name, platform) {
  const target = join(output, platform, name);
  const stock = takeStock();
  exportApp(platform, target, name === 'app' ? root : projectOf(name));
  // The small projects may have no shared chunk to cut up.
  if (platform === 'web') (name === 'app' ? finishWeb : compileAhead)(target, stock);
  return target;
}

const sizeOf = (path) =>
  statSync(path).isDirectory()
    ? readdirSync(path).reduce((sum, name) => sum + sizeOf(join(path, name)), 0)
    : statSync(path).size;

/**
 * Sorts the given array in place, by number, since a plain sort would compare as text. Of seven
 * values it takes index 3, the fourth smallest; of an even count it would take the upper of the
 * two in the middle.
 */
const median = (values) => values.sort((a, b) => a - b)[values.length >> 1];

const browser = await chromium.launch({ executablePath });

/**
 * The width also sets where `longestFrame` puts the pointer (195 is its middle), and the locale
 * keeps the English names that the pages are searched for.
 */
const PHONE = { viewport: { width: 390, height: 844 }, locale: 'en-US' };

/**
 * Port 0 lets the system pick a free one, so several servers can run side by side. The port is
 * known only once the server listens, hence the promise resolves in that callback.
 */
const serveFrom = (staticRoot) =>
  new Promise((resolve) => {
    const server = serve({ fetch: createApp({ staticRoot }).fetch, port: 0 }, () => resolve(server));
  });

const addressOf = (server) => `http://localhost:${server.address().port}/`;

/**
 * What is seen in each of the pages, as on a first visit or in a member's browser: the middle one of several rounds.
 * They take turns, so that a busy moment of this machine falls on all of them. Nobody has the code from an earlier visit.
 */
async function measure(slowdown, ...pages) {
  // A member's page brings its own address and no folder, so its place here stays undefined. The
  // places must still match those of `pages`, as the loop finds a server by index.
  const servers = await Promise.all(pages.map(({ staticRoot }) => staticRoot && serveFrom(staticRoot)));
  const results = pages.map(() => []);
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const [index, { look, member }] of pages.entries()) {
      // A new context has empty storage, which makes a first visit. A member's context is used
      // again in each round, so that the login lasts.
      const context = member?.context ?? (await browser.newContext(PHONE));
      const page = await context.newPage();
      const session = await context.newCDPSession(page);
      await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
      // A member's context would otherwise keep the code from the round before, and only its first
      // round would load it.
      await session.send('Network.setCacheDisabled', { cacheDisabled: true });
      results[index].push(await look(page, member?.url ?? addressOf(servers[index])));
      // Closing a member's context would end the login before the next round; only the page goes.
      await (member ? page : context).close();
    }
  }
  for (const server of servers) server?.close();
  return results.map(median);
}

/** The browser of a member who has logged in, which no other one can take over, and who may have added a trip. */
async function logIn(staticRoot, account, trip) {
  // This server stays open, since browser storage belongs to an address with its port: later
  // visits have to use the same `url`, which is returned with the context.
  const url = addressOf(await serveFrom(staticRoot));
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  await page.goto(`${url}profile`);
  await page.getByRole('textbox', { name: 'Member number or email' }).fill(account);
  await page.getByRole('textbox', { name: 'Password' }).fill('Volando2027');
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  // The button shows that the login is through; going on or closing the page earlier could cut it
  // off.
  await page
    .getByRole('button', { name: /^Activity/ })
    .first()
    .waitFor();
  if (trip) {
    await page.goto(`${url}reravozoz/${trip}/garcia`);
    await page.getByRole('button', { name: 'Check in', exact: true }).last().waitFor();
  }
  await page.close();
  return { context, url };
}

/** Milliseconds until that word can be pressed, with nothing lying over it. */
const timeToWord = (text) => async (page, url) => {
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.waitForFunction((wanted) => {
    const found = document.evaluate(
      `//*[text()="${wanted}"]`,
      document,
      null,
      XPathResult.FIRST_ORDERED_NODE_TYPE,
    );
    const word = found.singleNodeValue;
    const box = word?.getBoundingClientRect();
    const top = box && document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2);
    // The topmost element at the word's middle may be the word, its parent or its child. Anything
    // else, or a place outside the window, gives a falsy value and the wait goes on.
    // `performance.now()` counts from the start of this navigation, so it is the result itself.
    return top && (top === word || top.contains(word) || word.contains(top)) && performance.now();
  }, text);
  return time.jsonValue();
};

const timeToHome = timeToWord('Home');

/** What a device holds after a check-in. */
async function checkIn(staticRoot) {
  const server = await serveFrom(staticRoot);
  const page = await browser.newPage(PHONE);
  await page.goto(`${addressOf(server)}reravozoz/CKIN02/garcia`);
  await page.getByRole('button', { name: 'Check in', exact: true }).last().click();
  await page.getByRole('checkbox').check();
  for (const name of [/^Continue with/, 'Accept and check in', 'View boarding pass'])
    await page.getByRole('button', { name }).click();
  // The storage is read only once the code is on the screen, after the steps before it have run.
  await page.getByTestId('boardingPass_qr').waitFor();
  const kept = await page.evaluate(() => Object.entries(localStorage));
  await page.close();
  server.close();
  return kept;
}

/** Milliseconds until the code is on the screen, with no service in reach; the bar is pressed as soon as it can be. */
const timeToPass = (kept) => async (page, url) => {
  // An init script runs before the page's own scripts, so the app finds the entries at its very
  // start.
  await page.addInitScript((entries) => {
    for (const [key, value] of entries) localStorage.setItem(key, value);
  }, kept);
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  // Only calls to the API fail; the app's code still comes from the server.
  await session.send('Network.setBlockedURLs', { urls: ['*/api/*'] });
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.waitForFunction(() => {
    // Gives the view only if the topmost element at its middle lies within it, otherwise
    // undefined.
    const inFront = (testId) => {
      const view = document.querySelector(`[data-testid="${testId}"]`);
      const box = view?.getBoundingClientRect();
      const top = box && document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2);
      return top && view.contains(top) ? view : undefined;
    };
    const bar = !window.isBarPressed && inFront('boardingPass_bar');
    // This function runs again and again until it gives something truthy; the mark on `window`
    // keeps the bar from being pressed twice.
    if (bar) {
      window.isBarPressed = true;
      bar.click();
    }
    // An image has a natural width only once it is loaded. Without a view or an image the
    // comparison is undefined > 0, which is false, and the wait goes on.
    return inFront('boardingPass_qr')?.querySelector('img')?.naturalWidth > 0 && performance.now();
  });
  return time.jsonValue();
};

/** Milliseconds from the press until a stage shows that content; each visit opens one. */
const timeToOpen = (content) => async (page, url) => {
  await page.goto(url);
  await page.waitForFunction(() => window.bench);
  return page.evaluate((shown) => window.bench.open(shown), content);
};

/** The longest wait for a frame while a finger runs through a page from its top, in milliseconds. */
async function longestFrame(page, what) {
  await page.mouse.move(195, 500);
  // Goes back to the top first; the pause after it keeps this jump out of the frames that are
  // counted.
  await page.mouse.wheel(0, -10_000);
  await page.waitForTimeout(500);
  await page.evaluate(() => {
    window.scrolling = { longest: 0, distance: 0 };
    let last = performance.now();
    // Frames come late when the page's thread is busy, so the gap between two calls shows the
    // longest block. It asks for the next frame itself and runs until the page closes.
    const onFrame = () => {
      const now = performance.now();
      window.scrolling.longest = Math.max(window.scrolling.longest, now - last);
      last = now;
      requestAnimationFrame(onFrame);
    };
    requestAnimationFrame(onFrame);
    // Scroll events of inner views don't bubble, so the listener has to catch them on their way
    // down, which the `true` asks for.
    document.addEventListener(
      'scroll',
      ({ target }) => Object.assign(window.scrolling, { distance: target.scrollTop }),
      true,
    );
  });
  // Sixty turns of 120 points ask for 7,200 points in all.
  for (let step = 0; step < 60; step += 1) {
    await page.mouse.wheel(0, 120);
    await page.waitForTimeout(16);
  }
  const { distance, longest } = await page.evaluate(() => window.scrolling);
  // A list that stands still would have splendid frames, so too short a way fails the run. Written
  // with a negation, it also catches a distance that is undefined.
  if (!(distance > 3000)) throw new Error(`The ${what} moved by ${distance} points only.`);
  return longest;
}

const busiestScroll = (content) => async (page, url) => {
  await timeToOpen(content)(page, url);
  return longestFrame(page, content);
};

/** The same for the statement of a member with two thousand movements. */
async function busiestStatement(page, url) {
  await page.goto(`${url}profile`);
  await page
    .getByRole('button', { name: /^Activity/ })
    .first()
    .click();
  await page.getByText('Hotel Altamar').first().waitFor();
  // Lets the work of opening the statement end, so that only scrolling is measured.
  await page.waitForTimeout(1500);
  return longestFrame(page, 'statement');
}

/**
 * Opens the cabin just to have it there and drops that time; the result is a count of rows, not
 * milliseconds.
 */
async function rowsOfTap(page, url) {
  await timeToOpen('cabin')(page, url);
  return page.evaluate(() => window.bench.rowsOfTap());
}

/** The longest wait for a frame while airports are typed and deleted again, in milliseconds. */
async function busiestTyping(page, url) {
  await page.goto(`${url}booking`);
  await page.getByTestId('bknHome_btn_origin').click();
  await page.getByText('Acapulco').waitFor();
  await page.waitForTimeout(2500);
  await page.evaluate(() => {
    window.longest = 0;
    let last = performance.now();
    const onFrame = () => {
      const now = performance.now();
      window.longest = Math.max(window.longest, now - last);
      last = now;
      requestAnimationFrame(onFrame);
    };
    requestAnimationFrame(onFrame);
  });
  for (const word of ['san jose', 'leon']) {
    await page.keyboard.type(word, { delay: 180 });
    for (const _letter of word) await page.keyboard.press('Backspace', { delay: 180 });
  }
  // Read before the last word is typed, which isn't measured: it only proves that typing filters
  // the list, as the wait for Acapulco to vanish fails otherwise.
  const longest = await page.evaluate(() => window.longest);
  await page.keyboard.type('leon');
  await page.getByText('Acapulco').waitFor({ state: 'detached' });
  return longest;
}

/**
 * The page compares the two jobs itself, so this is reported as a ratio, not as milliseconds.
 */
async function timeToBuildModels(page, url) {
  await page.goto(url);
  await page.waitForFunction(() => window.bench);
  return page.evaluate(() => window.bench.modelsToText());
}

async function timeToListFlights(page, url) {
  await page.goto(url);
  await page.waitForFunction(() => window.bench);
  return page.evaluate(() => window.bench.flightsToText());
}

/**
 * Shared by all calls of `report` and read at the very end for the exit code.
 */
let isGood = true;

/**
 * Prints a value beside its limit and goes on even when it is over, so one run shows every result.
 * The limit itself still passes. The value is rounded only for print: 2.54 against 2.5 fails,
 * though the line reads 2.5.
 */
function report(what, value, most, unit) {
  const isWithin = value <= most;
  // Once false it stays false, whatever later values are.
  isGood &&= isWithin;
  console.log(`${isWithin ? '✓' : '✗'} ${what}: ${value.toFixed(1)}${unit} (at most ${most}${unit})`);
}

console.log('Building the app, an empty one, one that has trips only and one that has a cabin only …');
const [app, empty, trips, seats] = ['app', 'empty', 'trips', 'cabin'].map((name) => build(name, 'web'));
/**
 * Sizes in bytes of the app and the empty one, in that order; only their ratio is printed, and no
 * limit judges it.
 */
const phone = ['app', 'empty'].map((name) => sizeOf(join(build(name, 'android'), '_expo')));

/**
 * Results come in the order of the pages. The login and the check-in are awaited while the
 * arguments are built, so both are over before the first round.
 */
const [home, word, step, pass] = await measure(
  4,
  { staticRoot: app, look: timeToHome },
  { staticRoot: empty, look: timeToHome },
  { member: await logIn(app, '123456782', 'CKIN02'), look: timeToWord('Check in') },
  { staticRoot: app, look: timeToPass(await checkIn(app)) },
);
console.log(`  Home can be used after ${home.toFixed(0)} ms, the empty app after ${word.toFixed(0)} ms`);
// Dividing by the empty app's time takes out most of this machine's speed: 1,000 ms beside 500 ms
// is 2.0, within 2.5 on a slow machine or a fast one.
report('Time to a usable Home, slowed four times, to the empty app', home / word, 2.5, ' ×');
report('Time to its "Check in" for a member with a trip, to the empty app', step / word, 2.7, ' ×');
console.log(`  Without a connection the boarding pass shows its code after ${pass.toFixed(0)} ms`);
report('Time to the code of a boarding pass, offline, to the empty app', pass / word, 3.8, ' ×');

const [first, least] = [measureFirstLoad(app), measureFirstLoad(empty)];
console.log(`  The first load is ${(first / least).toFixed(1)} × that of the empty app`);
for (const budget of budgets)
  report(`${budget.name}, compressed`, budget.measure(app) / 1000, budget.most / 1000, ' kB');
console.log(`  The Android bundle is ${(phone[0] / phone[1]).toFixed(1)} × that of the empty app`);

const [models, list, rows, scroll] = await measure(
  1,
  ...[timeToBuildModels, timeToOpen('trips'), timeToOpen('rows'), busiestScroll('trips')].map((look) => ({
    staticRoot: trips,
    look,
  })),
);
report('Building and ordering 200 trips, to parsing their text', models, 10, ' ×');
console.log(
  `  50 trips show their first cards after ${list.toFixed(0)} ms, the bare rows after ${rows.toFixed(0)} ms`,
);
// A difference, not a ratio: 60 ms beside 50 ms leaves 10 ms. The limit is about one frame at 60
// Hz.
report('Opening 50 trips, beyond the bare rows', list - rows, 16.7, ' ms');
report('Longest wait for a frame while scrolling them', scroll, 50, ' ms');

const [cabin, plain, redrawn, cabinScroll] = await measure(
  4,
  ...[timeToOpen('cabin'), timeToOpen('plain'), rowsOfTap, busiestScroll('cabin')].map((look) => ({
    staticRoot: seats,
    look,
  })),
);
console.log(
  `  The 302 seats of a 789 are painted after ${cabin.toFixed(0)} ms, their bare shapes after ${plain.toFixed(0)} ms`,
);
report('Drawing that cabin, slowed four times, to its seats in one plain SVG', cabin / plain, 3, ' ×');
report('Rows drawn again by a tap', redrawn, 2, '');
report('Longest wait for a frame while scrolling it, slowed four times', cabinScroll, 50, ' ms');
const [flights] = await measure(4, { staticRoot: trips, look: timeToListFlights });
report('Building, repricing, filtering and sorting 200 flights, to parsing their text', flights, 10, ' ×');

const dates = build('calendar', 'web');
/**
 * Here the pages come from two builds, and the member has another account and no trip.
 */
const [calendar, month, typing, statement] = await measure(
  4,
  { staticRoot: dates, look: timeToOpen('calendar') },
  { staticRoot: dates, look: timeToOpen('plain') },
  { staticRoot: app, look: busiestTyping },
  { member: await logIn(app, '00300000031'), look: busiestStatement },
);
console.log(
  `  The calendar is painted after ${calendar.toFixed(0)} ms, one plain month after ${month.toFixed(0)} ms`,
);
report('Opening the calendar, slowed four times, to one month of plain cells', calendar / month, 3, ' ×');
report('Longest wait for a frame while typing an airport, slowed four times', typing, 50, ' ms');
report('Longest wait for a frame while scrolling 2,000 movements, slowed four times', statement, 50, ' ms');

await browser.close();
// The servers opened by `logIn` still listen and would keep the process alive, so it is ended
// here, with 1 if any limit was passed.
process.exit(isGood ? 0 : 1);
