import { useQuery } from '@tanstack/react-query';
import { fetchFile } from '../../services/fetchFile';

async function fetchPicture(uri: string): Promise<string> {
  const bytes = await fetchFile(uri);
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

/** A picture as Base64 text, fetched once for the whole app; null while there is none. */
export function useImageCached(uri: string): { dataImg: string | null } {
  const { data } = useQuery({ queryKey: [uri], queryFn: () => fetchPicture(uri), enabled: uri !== '' });
  return { dataImg: data ?? null };
}
