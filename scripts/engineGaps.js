const ITERATOR_HELPERS = 'drop every filter find flatMap forEach map reduce some take toArray'.split(' ');

/**
 * Takes from an engine what Node has and the phones' engine lacks, so that code which runs in Node in a phone's stead can
 * do no more than it could there.
 */
exports.removeGaps = (engine) => {
  const gaps = [
    [engine, ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly']],
    [engine.Intl, ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter']],
    [engine.Intl, ['DurationFormat', 'supportedValuesOf']],
    [engine.Intl.DateTimeFormat.prototype, ['formatRange', 'formatRangeToParts']],
    [engine.Array.prototype, ['toSorted']],
    [Object.getPrototypeOf(engine.Int8Array.prototype), ['toReversed', 'toSorted', 'with']],
    [engine.ArrayBuffer.prototype, ['resize', 'transfer', 'transferToFixedLength']],
    // Only newer versions of Node have these.
    [engine, ['AsyncDisposableStack', 'DisposableStack', 'Float16Array', 'Iterator', 'SuppressedError']],
    [Object.getPrototypeOf(Object.getPrototypeOf(engine.Array.prototype.values())), ITERATOR_HELPERS],
    [engine.Array, ['fromAsync']],
    [engine.Map, ['groupBy']],
    [engine.Object, ['groupBy']],
    [engine.Promise, ['try', 'withResolvers']],
    [engine.RegExp, ['escape']],
  ];
  for (const [owner, names] of gaps) for (const name of names) delete owner[name];
};
