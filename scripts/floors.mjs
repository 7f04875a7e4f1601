// Holds the order of the folders under src/, and what only tests and the gallery may import.
import { readdirSync, readFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { fileURLToPath } from 'node:url';
import ts from 'typescript';
import { root } from './setup.mjs';

const GROUND = [['platform'], ['core', 'telemetry'], ['design-system', 'icons']];

const FEATURES = [
  'member',
  'pickers',
  'reservation',
  'account',
  'flight-tracker',
  'notifications',
  'more',
  'payments',
  'profile',
  'checkin',
  'extras',
  'seatmap',
  'booking',
  'irops',
  'loyalty',
  'trips',
  'home',
];

/** From the bottom up. A folder imports from its own floor and from those before it; types may look up. */
const FLOORS = [...GROUND, ...FEATURES.map((feature) => [feature]), ['app']];

const TEST_KIT = /(^|\/)(testing|fixtures?)(\.tsx?)?$|^src\/testing\/|\/fixtures\//;
const TEST = /\.test(\.tsx?)?$/;
const GALLERY = /^src\/app\/gallery\//;

/** A release takes its empty twin. Through any other file of the gallery, fixtures would get to travellers. */
const WAY_TO_THE_GALLERY = 'src/app/gallery/galleryRoutes';

/** Each of the other files of icons/ is a whole table: who imports one drawing of it loads them all. */
const WAY_TO_AN_ICON = /^src\/icons\/(CustomIcon|iconNames|standalone\/(IconComponents|laterIcons))$/;

/** The loader animates one of the outlines that the first load holds anyway. */
const FIRST_OUTLINES = 'src/icons/outlines/core';

function isWayToAnIcon(path, target) {
  if (folderOf(path) === 'icons' || GALLERY.test(path)) return true;
  return WAY_TO_AN_ICON.test(target) || (folderOf(path) === 'design-system' && target === FIRST_OUTLINES);
}

const folderOf = (path) => /^src\/([^/]+)\//.exec(path)?.[1];
const floorOf = (path) => FLOORS.findIndex((folders) => folders.includes(folderOf(path)));

/** The modules that a file loads when it runs, as it names them. */
function importsOf(path, text) {
  const names = [];
  const visit = (node) => {
    if (ts.isImportDeclaration(node) && !node.importClause?.isTypeOnly) names.push(node.moduleSpecifier.text);
    if (ts.isExportDeclaration(node) && !node.isTypeOnly) names.push(node.moduleSpecifier?.text);
    if (ts.isCallExpression(node)) {
      const { expression } = node;
      if (expression.kind === ts.SyntaxKind.ImportKeyword || expression.text === 'require')
        names.push(node.arguments[0]?.text);
    }
    ts.forEachChild(node, visit);
  };
  visit(ts.createSourceFile(path, text, ts.ScriptTarget.Latest));
  return names.filter(Boolean);
}

function resolve(path, name) {
  if (name.startsWith('.')) return posix.join(posix.dirname(path), name);
  return posix.normalize(name.replace(/^@\//, 'src/').replace(/^@backend\//, 'backend/'));
}

function objectionTo(path, target) {
  if (!GALLERY.test(path)) {
    if (target.startsWith('backend/')) return 'the app knows the back end only over the network';
    if (TEST_KIT.test(target) || TEST.test(target) || /^(e2e|@testing-library)\//.test(target))
      return 'that is for tests';
    if (GALLERY.test(target) && target !== WAY_TO_THE_GALLERY) return 'a release has no gallery';
  }
  if (floorOf(target) > floorOf(path)) return `${folderOf(target)}/ stands above ${folderOf(path)}/`;
  if (folderOf(target) === 'icons' && !isWayToAnIcon(path, target))
    return 'icons are drawn through CustomIcon or IconComponents';
  return undefined;
}

const styledParts = readFileSync(join(root, 'scripts', 'styledParts.js'), 'utf8')
  .match(/exports = {(.*)}/s)[1]
  .match(/\w+/g);

/** These would pass every test on a phone and fail in the browser, see metro.config.js. */
const missingInTheBrowser = (path, text) => [
  ...[...text.matchAll(/\bstyled\.([A-Z]\w*)/g)]
    .filter(([, name]) => !styledParts.includes(name))
    .map(([, name]) => `${path}: write styled(${name})`),
  ...[...text.matchAll(/\b(?:solid|dashed|dotted) (?!transparent)([a-z]+);/g)].map(
    ([, name]) => `${path}: "${name}" is no colour of the theme`,
  ),
  ...[...text.matchAll(/\bAnimated\.(\w+List)\b/g)].map(
    ([, name]) => `${path}: write Animated.createAnimatedComponent(${name})`,
  ),
  ...[
    ...text.matchAll(/<(CustomIcon|Svg|G|Path|Rect|Circle|Ellipse)\b(?:[^<>]|=>)*\bon(?:Long)?Press\b/g),
  ].map(([, name]) => `${path}: put a Touchable around <${name}>`),
];

/** What is wrong with the imports of one file under src/, a line each. */
export function objectionsTo(path, text) {
  if (TEST.test(path) || TEST_KIT.test(path)) return [];
  if (floorOf(path) < 0) return [`${path}: its folder has no place in the order of scripts/floors.mjs`];
  const objections = importsOf(path, text).flatMap((name) => {
    const objection = objectionTo(path, resolve(path, name));
    return objection ? [`${path} imports ${name}: ${objection}`] : [];
  });
  return [...objections, ...missingInTheBrowser(path, text)];
}

/** The bundler looks for `.ts` of every kind before it looks for `.tsx`, and would never find these. */
export const hiddenFiles = (paths) =>
  paths.flatMap((path) => {
    const [, name] = /^(.*)\.(?:android|ios|native|web)\.tsx$/.exec(path) ?? [];
    return name && paths.includes(`${name}.ts`) ? [`${path}: ${name}.ts has to end in .tsx too`] : [];
  });

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const paths = readdirSync(join(root, 'src'), { recursive: true })
    .map((name) => `src/${name.replaceAll('\\', '/')}`)
    .filter((path) => /\.tsx?$/.test(path));
  const objections = [
    ...paths.flatMap((path) => objectionsTo(path, readFileSync(join(root, path), 'utf8'))),
    ...hiddenFiles(paths),
  ];
  for (const objection of objections) console.log(objection);
  process.exitCode = objections.length === 0 ? 0 : 1;
}
