/*
 * Tests the naming, downloading and reuse of picture copies against a file system kept in memory.
 * `mockDisk` holds a size for each file address, and `mockDownload` sets the size that arrives or
 * throws.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '@/testing/render';
import { CachedImage } from './CachedImage';
import { imageFiles } from './imageFiles';

/** The phone's files with their sizes, and what its downloads bring. */
const mockDisk = new Map<string, number>();
const mockDownload = jest.fn<number, [string]>();

// Jest lifts this call above the imports and lets its factory use outer variables only if their
// names begin with "mock".
jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    static async downloadFileAsync(url: string, file: File) {
      // The file exists before the download has ended, so a `mockDownload` that throws leaves a
      // piece of size 1 behind for the code to remove.
      mockDisk.set(file.uri, 1);
      mockDisk.set(file.uri, mockDownload(url));
      return file;
    }
    get exists() {
      return mockDisk.has(this.uri);
    }
    get size() {
      return mockDisk.get(this.uri) ?? 0;
    }
    delete() {
      mockDisk.delete(this.uri);
    }
    async move(to: File) {
      mockDisk.set(to.uri, this.size);
      this.delete();
    }
  }
  return { File, Paths: { cache: { uri: 'file:///app/' }, document: { uri: 'file:///app/' } } };
});

beforeEach(() => {
  mockDisk.clear();
  mockDownload.mockReset();
});

/**
 * The hash of "a.png" is 91063068, which is "1i7spo" in base 36.
 */
const COPY = 'file:///app/cached-img-1i7spo.png';

// The query is cut off before the extension is read, capitals become small, and an address without
// an extension gets "jpg".
test.each([
  ['a.png', /^cached-img-1i7spo\.png$/],
  ['/img/promo.PNG?x=1', /^cached-img-\w+\.png$/],
  ['http://cms.test/img/promo', /^cached-img-\w+\.jpg$/],
])('the copy of %s has a plain name', (url, name) => {
  expect(imageFiles.getFilenameFromUri(url)).toMatch(name);
});

const broken = (): number => {
  throw new Error('404');
};

test.each([
  ['is kept', () => 500, COPY, [COPY]],
  ['is empty, and not kept', () => 0, 'a.png', []],
  ['breaks off, and leaves nothing', broken, 'a.png', []],
])('one download for two pictures %s', async (_name, download, uri, kept) => {
  mockDownload.mockImplementation(download);
  const picture = <CachedImage testID="picture" source={{ uri: 'a.png' }} />;
  renderScreen(
    <>
      {picture}
      {picture}
    </>,
  );
  // The waiting view has the same testID but no source, so this holds until the second picture
  // itself is drawn.
  await waitFor(() => expect(screen.getAllByTestId('picture')[1]?.props.source).toEqual([{ uri }]));
  expect(mockDownload).toHaveBeenCalledTimes(1);
  expect([...mockDisk.keys()]).toEqual(kept);
});

test('a copy of an earlier run needs no download', async () => {
  mockDisk.set(COPY, 500);
  expect(await imageFiles.fetchImage('a.png')).toBe(COPY);
  expect(mockDownload).not.toHaveBeenCalled();
});
