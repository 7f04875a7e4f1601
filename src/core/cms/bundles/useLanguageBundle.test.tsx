/*
 * Runs the root's hook beside a component that shows one text, with the backend handing out its
 * prepared replies in the order of the requests, which is that of `BUNDLES`. The tests follow the
 * texts from their arrival through the merge to what the reader sees, also across a change of
 * language and after failures.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { queryClient } from '@/core/cache/queryClient';
import type { CopyId } from '@/core/copy/dictionary';
import { setLanguageCode } from '@/core/copy/languageSlice';
import { spanishAtStart } from '@/core/copy/spanishAtStart';
import { translate, useGetCopyTranslation } from '@/core/copy/translate';
import { dayjs } from '@/core/dates/language';
import { backend } from '@/testing/backend';
import { settle } from '@/testing/lifecycle';
import { renderAppHook } from '@/testing/render';
import { recordedAs } from '@/testing/vendors';
import { useLanguageBundle } from './useLanguageBundle';

/** The root's hook beside a component that shows one text. */
const start = (id: string) =>
  renderAppHook(() => ({
    bundle: useLanguageBundle(true),
    text: useGetCopyTranslation({ copyID: id as CopyId }),
  })).result;

/**
 * Within `act` the rendering and its effects are done before the next line, so a test can expect
 * the new language at once.
 */
const speak = (languageCode: string) => act(() => store.dispatch(setLanguageCode(languageCode)));

test('a later bundle speaks where two hold the same id, however they arrive', async () => {
  // This reply goes to `bkn`, the first bundle; the delay makes it arrive after `general`, which
  // holds the same id.
  backend.next('languageBundle', { body: [{ CLASH: 'booking' }], delay: 60 });
  for (const bundle of ['cki', 'th', 'zqr', 'irops'])
    backend.next('languageBundle', { body: [{ [`ONLY_${bundle}`]: bundle }] });
  backend.next('languageBundle', { body: [{ CLASH: 'general' }] });

  const view = start('CLASH');
  await waitFor(() => expect(translate('ONLY_irops' as CopyId)).toBe('irops'));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // By order of arrival this would be "booking"; the merge follows `BUNDLES`, where `general`
  // comes last.
  expect(view.current.text).toBe('general');
  expect(view.current.bundle.isLoadingLanguageBundles).toBe(false);
  expect(backend.calls('languageBundle').map(({ path }) => path.split('/').pop())).toEqual([
    'bkn',
    'cki',
    'th',
    'zqr',
    'irops',
    'general',
  ]);
});

test('a new language speaks at once, and each keeps its own texts', async () => {
  const view = start('GLOBAL_AFTER_CRASH_TITLE');
  const builtIn = spanishAtStart.GLOBAL_AFTER_CRASH_TITLE;
  await waitFor(() => expect(view.current.text).toBe('Something went wrong on our side'));

  // One slow reply for each of the six bundles, which leaves time to see the built-in Spanish text
  // first.
  backend.next('languageBundle', { delay: 50, times: 6 });
  speak('es');
  expect(view.current.text).toBe(builtIn);
  // The language of dates changes along with that of the texts.
  expect(dayjs('2027-03-04').format('MMMM')).toBe('marzo');
  await waitFor(() => expect(view.current.text).toBe('Tuvimos un problema'));

  speak('en');
  // Expected without waiting: the English texts laid over earlier are still in force after the
  // turn to Spanish.
  expect(view.current.text).toBe('Something went wrong on our side');
});

test('a bundle that fails leaves the others in force, and is taken in once it recovers', async () => {
  // In the order of `BUNDLES`, `bkn` fails, `cki`, `th` and `zqr` bring one text each, `irops`
  // gets an empty list and `general` something that is no list.
  backend.next('languageBundle', { status: 500 });
  for (const id of ['A', 'B', 'C']) backend.next('languageBundle', { body: [{ [`FROM_${id}`]: id }] });
  backend.next('languageBundle', { body: [] });
  backend.next('languageBundle', { body: '<html>' });

  const view = start('LATE_TEXT');
  await waitFor(() => expect(translate('FROM_C' as CopyId)).toBe('C'));
  // The status 500, the empty list and the HTML are each recorded as a failure; the three good
  // replies are not.
  await waitFor(() => expect(recordedAs('languageappCMS')).toHaveLength(3));
  // No bundle has brought this id yet, so the id itself is shown.
  expect(view.current.text).toBe('LATE_TEXT');

  backend.next('languageBundle', { body: [{ LATE_TEXT: 'Here at last' }] });
  // `onlineManager` tells its listeners only of a change, so it must go offline first; coming back
  // has the missing bundles asked for again.
  act(() => {
    onlineManager.setOnline(false);
    onlineManager.setOnline(true);
  });
  await waitFor(() => expect(view.current.text).toBe('Here at last'));
});

test('a blank language asks for nothing', async () => {
  // The hook trims the code, and what is left is empty, so it sets up no queries at all.
  speak(' ');
  start('ANY');
  await settle();
  expect(backend.calls()).toEqual([]);
});
