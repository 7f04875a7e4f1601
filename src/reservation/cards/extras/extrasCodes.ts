import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { ExtrasCodes, extrasCodesCopyId } from '@/core/reservation/extrasNames';
import type { IconName } from '@/icons/iconNames';
import { capitalize } from '../../model/vocabulary';
import type { BoughtExtra } from './ManageExtras';

const ICONS = new Map<string, IconName>([
  [ExtrasCodes.ZQS, 'SystemBookedInsurance24'],
  [ExtrasCodes.ZQK, 'SystemBookedConcierge24'],
  [ExtrasCodes._029, 'SystemBookedCrossBorder24'],
  [ExtrasCodes._09T, 'SystemBookedGreenFlight24'],
]);

/** Name and icon of an extra; one that the app has no words for keeps the airline's. */
export const lookOf = ({ code, name }: BoughtExtra): { labelCopyID: Copy; iconName: IconName } => ({
  labelCopyID: extrasCodesCopyId[code] ?? asIs(capitalize(name) || code),
  iconName: ICONS.get(code) ?? 'SystemManageExtras24',
});
