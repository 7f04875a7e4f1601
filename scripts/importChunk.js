// What the bundler makes of `import()`. In the browser the code that several chunks share lies in pieces of its own.
// The built page names them, each with the imports that need it, see build.mjs.
const load = require('expo/internal/async-require-module');

function importChunk(...chunk) {
  const [id, paths] = chunk;
  const links = globalThis.document?.querySelectorAll(`link[data-needed-by~="${id}"]`) ?? [];
  if (links.length === 0) return load(...chunk);
  const addresses = [...Array.from(links, (link) => link.getAttribute('href')), paths?.[id]].filter(Boolean);
  return Promise.all(addresses.map((address) => globalThis.__loadBundleAsync(address))).then(() =>
    load(...chunk),
  );
}

module.exports = Object.assign(importChunk, load);
