import { files } from '@/platform/files';

function hashOf(url: string): string {
  let hash = 0;
  for (let index = 0; index < url.length; index += 1) hash = (hash << 5) - hash + url.charCodeAt(index);
  return Math.abs(hash).toString(36);
}

function getFilenameFromUri(url: string): string {
  const extension = /\.([a-z0-9]+)$/i.exec(url.split(/[#?]/)[0] ?? '')?.[1]?.toLowerCase() ?? 'jpg';
  return `cached-img-${hashOf(url)}.${extension}`;
}

const getRealFilePath = (path: string): string => `file://${path}`;

/** The address of the picture's copy, which is made if there is none. Copies are never renewed. */
async function fetchImage(url: string): Promise<string> {
  if (!files) return url;
  try {
    const path = `${files.cacheDirectory()}/${getFilenameFromUri(url)}`;
    if (!files.exists(path)) await files.download(url, path);
    return getRealFilePath(path);
  } catch (error) {
    throw new Error(`CachedImage: Failed to cache image ${String(error)}`);
  }
}

/** The copies of pictures on the device. */
export const imageFiles = { fetchImage, getFilenameFromUri, getRealFilePath };
