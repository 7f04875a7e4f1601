const ITERATOR_HELPERS = 'drop every filter find flatMap forEach map reduce some take toArray'.split(' ');

/** The texts that the phones' engine takes for a date: ISO's, and those that `Date` itself writes. */
const ISO = /^[+-]?\d{4,6}(-\d{1,2}(-\d{1,2})?)?([T ]\d{2}:\d{2}(:\d{2}(\.\d+)?)?(Z|[+-]\d{2}:?\d{2})?)?$/;
const OWN =
  /^(Sun|Mon|Tue|Wed|Thu|Fri|Sat),? (\d{1,2} [A-Z][a-z]{2}|[A-Z][a-z]{2} \d{1,2}) \d{4}( \d{2}:\d{2}:\d{2}( GMT([+-]\d{4}( \(.+\))?)?)?)?$/;

/** Node also reads "12/28/2026, 1:30:00 PM" and much else. */
function readFewerDates(engine, onRefusal) {
  const NodeDate = engine.Date;
  const { parse } = NodeDate;
  const refuses = (text) => {
    if (typeof text !== 'string' || ISO.test(text) || OWN.test(text)) return false;
    if (!Number.isNaN(parse(text))) onRefusal?.(text);
    return true;
  };
  engine.Date = new Proxy(NodeDate, {
    construct: (date, values, newTarget) =>
      Reflect.construct(date, values.length === 1 && refuses(values[0]) ? [Number.NaN] : values, newTarget),
  });
  NodeDate.prototype.constructor = engine.Date;
  NodeDate.parse = (text) => (refuses(text) ? Number.NaN : parse(text));
}

/**
 * Takes from an engine what Node has and the phones' engine lacks, so that code which runs in Node in a phone's stead can
 * do no more than it could there. `onRefusal` hears of each date that only Node would have read.
 */
exports.removeGaps = (engine, onRefusal) => {
  readFewerDates(engine, onRefusal);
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
