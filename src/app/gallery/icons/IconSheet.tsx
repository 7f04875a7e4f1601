import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { ColorPalette } from '@/design-system/theme/ColorPalette';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import CustomIcon from '@/icons/CustomIcon';
import { DarkIcons, LightIcons } from '@/icons/registry/allIcons';
import { standaloneIcons } from '@/icons/standalone/standaloneIcons';

/** Icons that are made for a badge or a card, and the colour that they lie on there. */
const grounds: Readonly<Record<string, string | undefined>> = {
  CorporateIcon16: ColorPalette.Silver___100_,
  DeclaredBadge: ColorPalette.declared,
  SkyclearedBadge: ColorPalette.skyCleared,
  TsaPrecheckBadge: ColorPalette.tsaPre,
  ZevOroruvozBadge: ColorPalette.skyCleared,
  QrCodeIcon16: ColorPalette.Silver___100_,
  QrCodeIcon30: ColorPalette.Silver___100_,
  LoyaltyZQRewardsIcon: ColorPalette.Classic_100_,
  LoyaltyClassicTier: ColorPalette.Classic_100_,
  LoyaltyClasicoTier: ColorPalette.Classic_100_,
  LoyaltySilverTier: ColorPalette.Silver___100_,
  LoyaltyPlataTier: ColorPalette.Silver___100_,
  LoyaltyGoldTier: ColorPalette.Gold___100_,
  LoyaltyOroTier: ColorPalette.Gold___100_,
  LoyaltyPlatinumTier: ColorPalette.Platinum___100_,
  LoyaltyPlatinoTier: ColorPalette.Platinum___100_,
  LoyaltyTitaniumTier: ColorPalette.Titanium___700_,
  LoyaltyTitanioTier: ColorPalette.Titanium___700_,
  LoyaltyPaladinHalconIcon: ColorPalette.Paladin___700_,
  LoyaltyPaladinHalconTier: ColorPalette.Paladin___700_,
};

/** Icons that have no colour of their own and show nothing without one. */
const uncoloured = new Set([
  'AirplaneMarkerIcon',
  'AppleIcon',
  'ChevronLeft',
  'CreditCardIcon',
  'LuggageIcon',
  'MenuMoreIcon',
  'ReceiptIcon',
  'RightArrowAltIcon',
  'SeatReclineIcon',
  'WalletIcon',
  'ZQRewardsIcon',
]);

const names = [...new Set([...DarkIcons.keys(), ...LightIcons.keys()])].sort();

/** Every icon with its name, on dark and on light ground: bad artwork is found by looking at it. */
export function IconSheet() {
  return (
    <ScrollView>
      <Sheet>
        {names.map((name) => (
          <OnBothGrounds key={name} name={name} draw={() => <CustomIcon name={name} />} />
        ))}
        {Object.entries(standaloneIcons).map(([name, Icon]) => (
          <OnBothGrounds
            key={name}
            name={name}
            draw={(isDark) => (
              <Icon
                focused
                isDarkTheme={isDark}
                color={uncoloured.has(name) ? ColorPalette.Rose___80 : undefined}
              />
            )}
          />
        ))}
      </Sheet>
    </ScrollView>
  );
}

interface Props {
  name: string;
  draw: (isDark: boolean) => ReactElement;
}

function OnBothGrounds({ name, draw }: Props) {
  return (
    <Pair>
      {(['dark', 'light'] as const).map((theme) => (
        <ThemeScope key={theme} name={theme}>
          <Ground>
            <Tile $colour={grounds[name]}>{draw(theme === 'dark')}</Tile>
            <Name>{name}</Name>
          </Ground>
        </ThemeScope>
      ))}
    </Pair>
  );
}

const Sheet = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;
const Pair = styled.View`
  flex-direction: row;
`;
const Ground = styled.View`
  min-width: 120px;
  min-height: 88px;
  padding: 8px;
  align-items: center;
  justify-content: space-between;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
const Tile = styled.View<{ $colour?: string }>`
  padding: 4px;
  background-color: ${({ $colour = 'transparent' }) => $colour};
`;
const Name = styled.Text`
  width: 104px;
  font-size: 9px;
  text-align: center;
  color: ${({ theme }) => theme.colors.Text.TextSeconday};
`;
