import { showDialog } from '@/platform/dialog';
import { translate } from '../copy/translate';
import { readTripLink } from './deepLinks';

/** Says that a link names no trip that could exist. */
export const tellOfMalformedLink = (): void =>
  showDialog({
    title: translate('CKI_DEEP_LINK_ALERT_TITLE'),
    message: translate('CKI_DEEP_LINK_ALERT'),
  });

/** Tells of a malformed link, which the navigation passes over in silence. */
export function tellIfMalformed(address: string | null): void {
  if (readTripLink(address ?? '') === 'malformed') tellOfMalformedLink();
}
