/*
 * Builds an in-memory file system on the device's `files` map, where a URI is the key and bytes
 * are the value. A file object holds only its URI and looks the map up at each call, so two
 * objects with the same URI see the same content. Directories use the same class as files.
 */
import type { Session } from './session';

/** What a phone's file system answers. It begins empty, and outlives the app. */
export function filesOf(session: Session, SharedObject: new () => object): Record<string, unknown> {
  const { files } = session.device;
  const pathOf = (file: { uri: string } | string): string => String((file as { uri: string }).uri ?? file);

  class StoredFile extends SharedObject {
    constructor(public uri: string) {
      super();
    }
    get exists(): boolean {
      return files.has(this.uri);
    }
    get size(): number {
      return files.get(this.uri)?.length ?? 0;
    }
    validatePath(): void {}
    create(): void {
      files.set(this.uri, new Uint8Array());
    }
    write(content: string | Uint8Array): void {
      files.set(this.uri, Buffer.from(content as string));
    }
    delete(): void {
      files.delete(this.uri);
    }
    async move(to: { uri: string } | string): Promise<void> {
      const content = files.get(this.uri);
      // An empty file still holds a `Uint8Array`, which is truthy, so only a missing entry is
      // refused.
      if (!content) throw new session.engine.Error(`There is no ${this.uri}`);
      files.set(pathOf(to), content);
      files.delete(this.uri);
      this.uri = pathOf(to);
    }
  }

  return {
    FileSystemFile: StoredFile,
    FileSystemDirectory: StoredFile,
    documentDirectory: 'file:///documents/',
    cacheDirectory: 'file:///cache/',
    bundleDirectory: 'asset:///',
    // No answer or a status of 400 and above rejects before the map is touched, so a failed
    // download leaves the target as it was.
    async downloadFileAsync(address: string, to: { uri: string } | string) {
      const answer = await session.request(address, { method: 'GET', headers: [] });
      if (!answer || answer.status >= 400) throw new session.engine.Error(`${address} can't be downloaded`);
      files.set(pathOf(to), answer.bytes);
      return pathOf(to);
    },
  };
}
