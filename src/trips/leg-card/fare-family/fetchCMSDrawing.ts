import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { send } from '@/platform/transport';

/** The text of an SVG picture of the CMS. */
export async function fetchCMSDrawing(image: string): Promise<string> {
  const link = getLinkToCMSImage(image);
  const response = await send(link, { method: 'GET' });
  if (!response.ok) throw new Error(`Fetching ${link} failed with status ${response.status}`);
  return response.text();
}
