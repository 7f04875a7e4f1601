import { File, Paths } from 'expo-file-system';
import { isIOS } from './device';

/** Files that the app keeps of what it has downloaded. Paths are plain, without "file://". */
export interface Files {
  cacheDirectory: () => string;
  exists: (path: string) => boolean;
  /** Rejects unless the answer is a success with some bytes, and then leaves no file. */
  download: (url: string, path: string) => Promise<void>;
}

const fileAt = (path: string) => new File(`file://${path}`);

/** Null where there is no file system. */
export const files: Files | null = {
  cacheDirectory: () => (isIOS ? Paths.document : Paths.cache).uri.replace(/^file:\/\/|\/$/g, ''),
  exists: (path) => fileAt(path).exists,
  async download(url, path) {
    // Half a file must never stand under the name that is looked for.
    const partial = `${path}.part`;
    try {
      // The library rejects on a status that is no success.
      const file = await File.downloadFileAsync(url, fileAt(partial), { idempotent: true });
      if (file.size === 0) throw new Error('The answer is empty');
      await file.move(fileAt(path));
    } finally {
      if (fileAt(partial).exists) fileAt(partial).delete();
    }
  },
};
