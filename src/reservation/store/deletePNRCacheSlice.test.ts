/*
 * Runs the reducer by itself, without a store, on removals asked for by two members.
 */
import { addToCache, deletePNRCacheSlice, deleteToCache, pendingRemovalsOf } from './deletePNRCacheSlice';

test('a pending removal waits for the member who asked for it, until it is done', () => {
  const waiting = [
    addToCache({ params: 'PAST01', data: 'deleted', accountNumber: 'ana' }),
    addToCache({ params: 'CKIN02', data: 'deleted', accountNumber: 'luis' }),
    addToCache({ params: 'HOLD03', data: 'deleted', accountNumber: 'ana' }),
  ].reduce(deletePNRCacheSlice, {});
  // Keys are JSON text, hence the inner quotes; `pendingRemovalsOf` parses them back to bare
  // codes.
  expect(Object.keys(waiting)).toEqual(['"PAST01"', '"CKIN02"', '"HOLD03"']);
  expect(pendingRemovalsOf(waiting, 'ana')).toEqual(['PAST01', 'HOLD03']);

  // Takes the bare code and no member: the entry goes whoever asked for it.
  const next = deletePNRCacheSlice(waiting, deleteToCache({ reservationCode: 'PAST01' }));
  expect(pendingRemovalsOf(next, 'ana')).toEqual(['HOLD03']);
  expect(pendingRemovalsOf(next, 'luis')).toEqual(['CKIN02']);
});
