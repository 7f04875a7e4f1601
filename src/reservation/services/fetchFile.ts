import { send } from '@/platform/transport';

/** A file such as a picture of the CMS; fails where it is missing. */
export async function fetchFile(address: string): Promise<Response> {
  const response = await send(address, { method: 'GET' });
  if (!response.ok) throw new Error(`Fetching ${address} failed with status ${response.status}`);
  return response;
}
