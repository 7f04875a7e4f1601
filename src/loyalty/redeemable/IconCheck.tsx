import styled from 'styled-components/native';
import { ColorPalette } from '@/design-system/theme/ColorPalette';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';

interface IconCheckProps {
  icon: IconName;
  bgColor?: string;
  /** The reward is not to be had yet. */
  blocked?: boolean;
  hasBadge?: boolean;
  testID?: string;
}

/** The icon of a reward, with a check or a lock at its corner. */
export function IconCheck({ bgColor, blocked = false, hasBadge = true, icon, testID }: IconCheckProps) {
  const { Background, CTAs, IconsNew } = useTheme().theme.colors;
  return (
    <Holder testID={testID}>
      <CustomIcon name={icon} color={blocked ? ColorPalette.Slate___100 : (bgColor ?? IconsNew.IconRose)} />
      {hasBadge && (
        <Plate style={{ backgroundColor: blocked ? ColorPalette.Slate___140 : (bgColor ?? CTAs.CTAFilled) }}>
          <CustomIcon
            name={blocked ? 'SystemRewardsUnlock18' : 'SystemControlsCheck16'}
            // A tier's colour is dark in the light theme and pale in the dark one.
            color={blocked || !bgColor ? undefined : Background.Background1}
            forcedDarkColor={blocked || !bgColor}
          />
        </Plate>
      )}
    </Holder>
  );
}

const Holder = styled.View`
  align-self: flex-start;
  padding: 0 8px 8px 0;
`;

const Plate = styled.View`
  position: absolute;
  right: 0;
  bottom: 0;
  padding: 2px;
  border-radius: 50px;
`;
