import { useTheme } from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import type { TextColor } from '@/design-system/components/text/textColor';
import { getTextColor } from '@/design-system/components/text/textColor';
import { FlightStatusBadget } from '@/reservation/leg-card/badges/FlightStatusBadget';
import type { SectionItemData } from './sectionItemData';

type Flags = Pick<SectionItemData, 'isExpired' | 'isExpiringSoon' | 'isVerified'>;

function markOf({ isExpired, isExpiringSoon, isVerified }: Flags): TextColor {
  if (isExpired) return 'TextCanceled';
  if (isExpiringSoon) return 'WARNING';
  return isVerified ? 'TextSuccess' : 'TextSeconday';
}

/** How a document stands, in the manner of a flight's status: a word with a colour. */
export function StatusMark({ badge, ...flags }: Flags & { badge: Copy }) {
  const color = getTextColor(useTheme(), markOf(flags));
  // The ground is thinned to 15 percent.
  return <FlightStatusBadget text={badge} bgColor={`${color}26`} dotColor={color} fontColor="TextPrimary" />;
}
