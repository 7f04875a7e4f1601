// What the bundler makes of `import()`. The browser gets the code that several chunks share in a chunk of its own,
// which must be there before any of them; the built page names it instead of loading it, see build.mjs.
const load = require('expo/internal/async-require-module');

const addressOf = (mark) =>
  typeof document === 'undefined' ? undefined : document.querySelector(`link[${mark}]`)?.getAttribute('href');

function importChunk(...chunk) {
  const [id, paths] = chunk;
  const shared = addressOf('data-shared-chunk');
  if (!shared || paths?.[id] === addressOf('data-stands-alone')) return load(...chunk);
  return globalThis.__loadBundleAsync(shared).then(() => load(...chunk));
}

module.exports = Object.assign(importChunk, load);
