/*
 * Turns the code of an extra into the label and icon that a card shows. Both are looked up
 * separately, so an extra may have its own words and still get the general icon, or the other way
 * round.
 */
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { ExtrasCodes, extrasCodesCopyId } from '@/core/reservation/extrasNames';
import type { IconName } from '@/icons/iconNames';
import { capitalize } from '../../model/vocabulary';
import type { BoughtExtra } from './ManageExtras';

/**
 * A code that is not listed here gets the general extras icon from `lookOf`.
 */
const extrasCodesIcons = new Map<string, IconName>([
  [ExtrasCodes.ZQS, 'SystemBookedInsurance24'],
  [ExtrasCodes.SVI, 'SystemBookedInsurance24'],
  [ExtrasCodes.SXC, 'SystemBookedInsurance24'],
  [ExtrasCodes.SXP, 'SystemBookedInsurance24'],
  [ExtrasCodes.SDE, 'SystemBookedInsurance24'],
  [ExtrasCodes.SEP, 'SystemBookedInsurance24'],
  [ExtrasCodes.ZQK, 'SystemBookedConcierge24'],
  [ExtrasCodes._029, 'SystemBookedCrossBorder24'],
  [ExtrasCodes._09T, 'SystemBookedGreenFlight24'],
]);

/** Name and icon of an extra; one that the app has no words for keeps the airline's. */
export const lookOf = ({
  code,
  name = '',
}: Pick<BoughtExtra, 'code'> & { name?: string }): { labelCopyID: Copy; iconName: IconName } => ({
  labelCopyID: extrasCodesCopyId[code] ?? asIs(capitalize(name) || code),
  iconName: extrasCodesIcons.get(code) ?? 'SystemManageExtras24',
});
