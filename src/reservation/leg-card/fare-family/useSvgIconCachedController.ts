import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { fetchDrawing } from '@/core/cms/drawings/fetchDrawing';

const EMPTY_DRAWING = '<svg></svg>';

/** A fill with its quoted value, in either kind of quotes; a backslash takes the next character along. */
const FILL = /fill=(?:"(?:\\.|[^"\\])*"|'(?:\\.|[^'\\])*')/gs;

const inColor = (drawing: string, color: string): string => drawing.replace(FILL, () => `fill="${color}"`);

/** The text of a CMS picture, fetched once for the whole app; an empty drawing until there is one. */
export function useSvgIconCachedController({ color, image }: { color?: string; image: string }) {
  const { data } = useQuery({
    queryKey: [image],
    queryFn: () => fetchDrawing(image),
    enabled: image !== '',
    staleTime: LIFETIMES.untilTheAppCloses,
    gcTime: LIFETIMES.untilTheAppCloses,
  });
  if (!data) return { xml: EMPTY_DRAWING };
  return { xml: color ? inColor(data, color) : data };
}
