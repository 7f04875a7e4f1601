/**
 * Takes from an engine what Node has and the phones' engine lacks, so that code which runs in Node in a phone's stead can
 * do no more than it could there.
 */
exports.removeGaps = (engine) => {
  const gaps = [
    [engine, ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly']],
    [engine.Intl, ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter']],
    [engine.Intl.DateTimeFormat.prototype, ['formatRange', 'formatRangeToParts']],
    [engine.Array.prototype, ['toSorted']],
    [Object.getPrototypeOf(engine.Int8Array.prototype), ['toReversed', 'toSorted', 'with']],
  ];
  for (const [owner, names] of gaps) for (const name of names) delete owner[name];
};
