/*
 * Turns a trip's corporate type into the colours, copy and optional icon of a badge, and draws it.
 * A small hook picks the look from one table, and the component spreads it straight into `Badge`,
 * so the field names of a look have to be props of `Badge`.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { Badge } from '@/design-system/components/badges/Badge';
import type { TextColor } from '@/design-system/components/text/textColor';
import type { ColorToken } from '@/design-system/theme/themes';
import type { IconName } from '@/icons/iconNames';
import { CorporateType } from '@/reservation/model/vocabulary';

interface BadgeLook {
  backgroundColor: ColorToken<'Badge'>;
  copyID: CopyId;
  fontColor: TextColor;
  iconName?: IconName;
}

/**
 * Being a `Record` over the enum, the table stops compiling when a new `CorporateType` has no look
 * here.
 */
const LOOKS: Record<CorporateType, BadgeLook> = {
  [CorporateType.EMPLOYEE]: {
    backgroundColor: 'BackgroundEmployee',
    copyID: 'TH_MY_TRIPS_EMPLOYEE_TAG',
    fontColor: 'TextInverse',
  },
  [CorporateType.CORPORATE]: {
    backgroundColor: 'BackgroundCorporate',
    copyID: 'TH_MY_TRIPS_CORPO_TAG',
    fontColor: 'TextReversed',
    iconName: 'CorporateIcon16',
  },
};

/**
 * A missing type passes through as undefined instead of indexing the table.
 */
export const useCorporateBadgeController = (corporateType?: CorporateType) => ({
  corporateTypeData: corporateType && LOOKS[corporateType],
});

/** Says that somebody travels for a company; nothing on a private trip. */
export function CorporateBadge({
  corporateType,
  testID,
}: {
  corporateType?: CorporateType;
  testID?: string;
}) {
  const { corporateTypeData } = useCorporateBadgeController(corporateType);
  return corporateTypeData ? <Badge {...corporateTypeData} testID={testID} /> : null;
}
