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

// The styling library loads every component there is, to offer `styled.View` and its like.
const STYLED_PARTS = join(__dirname, 'scripts', 'styledParts.js');
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' &&
  name === 'react-native-web/dist/index' &&
  /styled-components[\\/]native/.test(context.originModulePath)
    ? { type: 'sourceFile', filePath: STYLED_PARTS }
    : context.resolveRequest(context, name, platform);

module.exports = config;
