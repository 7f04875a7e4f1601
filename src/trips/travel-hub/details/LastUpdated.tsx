/*
 * Prints lastUpdated from the flight detail as a small centred caption, and draws nothing while it
 * is missing or empty.
 */
import { asIs } from '@/core/copy/translate';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';

/** How old the times above it are. */
export function LastUpdated() {
  const { lastUpdated } = useFlightDetail();
  if (!lastUpdated) return null;
  return <TextBase copyID={asIs(lastUpdated)} textType="caption1" fontColor="TextSeconday" align="center" />;
}
