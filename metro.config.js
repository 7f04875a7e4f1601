const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { prepareBuild, settingsHash } = require('./scripts/settings');

const { isRelease } = prepareBuild();
const config = getDefaultConfig(__dirname);

// The settings are written into the code, and the bundler would not notice by itself that they have changed.
config.cacheVersion = settingsHash();
config.transformer.asyncRequireModulePath = join(__dirname, 'scripts', 'importChunk.js');

// What travellers must not get has a twin that takes its place: `galleryRoutes.release.ts` for `galleryRoutes.ts`.
if (isRelease) config.resolver.sourceExts.unshift('release.ts', 'release.tsx');

const ownFile = (name) => ({ type: 'sourceFile', filePath: join(__dirname, 'scripts', name) });

/** What libraries would bring into the browser's first load although nothing there uses it. */
function lighterForWeb(importer, name) {
  // `styled.View` and its like.
  if (name === 'react-native-web/dist/index' && /styled-components[\\/]native/.test(importer))
    return ownFile('styledParts.js');
  // `Animated.FlatList` and `Animated.SectionList`, which floors.mjs refuses.
  if (/^\.\/components\/Animated(Flat|Section)List$/.test(name)) return { type: 'empty' };
  if (/@react-navigation[\\/]elements[\\/]lib[\\/]module[\\/]index/.test(importer))
    return /^\.\/(Badge|Button|Header\/Header(BackButton|Background|Button|Title)?)\.js$/.test(name)
      ? ownFile('undrawnParts.js')
      : undefined;
  // The shades of a tab that has no `tabBarInactiveTintColor`.
  if (name === 'color' && /@react-navigation/.test(importer)) return { type: 'empty' };
  // Shapes that can be pressed, which floors.mjs refuses, and transformations that are no text.
  if (/\/(SvgTouchableMixin|extractTransform)$/.test(name)) return { type: 'empty' };
  // The names of colours in a shorthand such as `border`, which floors.mjs refuses.
  if (name === 'css-color-keywords') return { type: 'empty' };
  // What reads a drawing from its text comes with those of the CMS.
  if (name === './xml' && /ReactNativeSVG/.test(importer)) return { type: 'empty' };
  if (name === 'react-native-svg' && /CMSDrawing/.test(importer)) return ownFile('drawingReader.js');
  return undefined;
}

config.resolver.resolveRequest = (context, name, platform) =>
  (platform === 'web' && lighterForWeb(context.originModulePath, name)) ||
  context.resolveRequest(context, name, platform);

module.exports = config;
