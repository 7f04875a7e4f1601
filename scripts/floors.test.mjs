/*
 * Checks the import rules on single lines of code handed over as text, so the paths in the table
 * need not exist on disk. Each row becomes a test of its own, which joins the objections to that
 * line and matches them against the row's pattern. The rule about platform files gets lists of
 * paths instead, since it compares names alone.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { hiddenFiles, objectionsTo } from './floors.mjs';

/**
 * The folder trips/ lies above reservation/ but below home/ and app/, so this one path can show
 * imports that look down and imports that look up.
 */
const TRIP = 'src/trips/list/List.tsx';
const GALLERY = 'src/app/gallery/Gallery.tsx';
const ICONS = /CustomIcon or IconComponents/;

/** A file, a line of it, and the objection to that line if there is one. */
const CASES = [
  [TRIP, "import { a } from '@/reservation/model/a'"],
  [TRIP, "import { a } from '@/home/a'", /home\/ stands above trips\//],
  [TRIP, "export { a } from '../../home/a'", /stands above/],
  [TRIP, "const load = () => import('@/app/a')", /stands above/],
  [TRIP, "import type { A } from '@/home/a'"],
  [TRIP, "import { a } from '@backend/world'", /only over the network/],
  [TRIP, "import { a } from '@/testing/render'", /for tests/],
  [TRIP, "import { a } from './fixtures'", /for tests/],
  [TRIP, "import { a } from './list.test'", /for tests/],
  [TRIP, "import { a } from '@/../backend/world'", /only over the network/],
  ['src/app/tabs/Tabs.tsx', "import { a } from '../gallery/Sample'", /no gallery/],
  [TRIP, "import { a } from '@/icons/standalone/IconComponents'"],
  [TRIP, "import { a } from '@/icons/outlines/core'", ICONS],
  ['src/app/tabs/Tabs.tsx', "import { a } from '@/icons/standalone/travelIcons'", ICONS],
  ['src/design-system/components/A.tsx', "import { a } from '@/icons/outlines/trip'", ICONS],
  [GALLERY, "import { a } from '@/icons/registry/allIcons'"],
  [GALLERY, "import { a } from '@backend/fixtures/trips'"],
  ['src/trips/list/list.test.tsx', "import { a } from '@backend/testing'"],
  [TRIP, '<Touchable onPress={open}><CustomIcon name="ArrowBack" /></Touchable>'],
  [TRIP, '<CustomIcon name="ArrowBack" onPress={open} />', /put a Touchable around <CustomIcon>/],
  ['src/elsewhere/a.ts', '', /no place in the order/],
];

// A row without a pattern expects silence: no objections join to an empty text, which is all that
// `/^$/` matches.
for (const [path, line, objection = /^$/] of CASES)
  test(`${path}: ${line}`, () => assert.match(objectionsTo(path, line).join('\n'), objection));

test('a file for one platform is found before its twin', () => {
  // With 'ts' the pair is a.ios.tsx and a.ts, which is reported; with 'tsx' both endings agree.
  const twins = (ending) => ['src/home/a.ios.tsx', `src/home/a.${ending}`];
  assert.deepEqual(hiddenFiles(twins('tsx')), []);
  assert.match(hiddenFiles(twins('ts')).join(), /a\.ts has to end in \.tsx too/);
});
