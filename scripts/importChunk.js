// What the bundler makes of `import()`. The browser gets the code that several chunks share in a chunk of its own,
// which must be there before any of them; the built page names it instead of loading it, see build.mjs.
const load = require('expo/internal/async-require-module');

const findShared = () =>
  typeof document === 'undefined' ? null : document.querySelector('link[data-shared-chunk]');

function importChunk(...chunk) {
  const shared = findShared()?.getAttribute('href');
  return shared ? globalThis.__loadBundleAsync(shared).then(() => load(...chunk)) : load(...chunk);
}

module.exports = Object.assign(importChunk, load);
