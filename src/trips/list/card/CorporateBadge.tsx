import styled, { useTheme } from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextColor } from '@/design-system/components/text/textColor';
import type { ColorToken } from '@/design-system/theme/themes';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { CorporateType } from '../../model/vocabulary';

interface BadgeLook {
  backgroundColor: ColorToken<'Badge'>;
  copyID: CopyId;
  fontColor: TextColor;
  iconName?: IconName;
}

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
  const { colors } = useTheme();
  const { corporateTypeData } = useCorporateBadgeController(corporateType);
  if (!corporateTypeData) return null;
  const { backgroundColor, copyID, fontColor, iconName } = corporateTypeData;
  return (
    <Pill $color={colors.Badge[backgroundColor]} testID={testID} accessibilityLabel={getTextLabel(testID)}>
      {iconName && <CustomIcon name={iconName} />}
      <TextBase copyID={copyID} textType="caption2" fontColor={fontColor} maxFontScaling={1} />
    </Pill>
  );
}

const Pill = styled.View<{ $color: string }>`
  flex-direction: row;
  align-items: center;
  gap: 4px;
  min-height: 22px;
  padding: 3px 10px;
  border-radius: 20px;
  background-color: ${({ $color }) => $color};
`;
