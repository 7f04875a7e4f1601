import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { ColorPalette } from '@/design-system/theme/ColorPalette';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { getFontFamily } from '@/design-system/theme/typography';
import CustomIcon from '@/icons/CustomIcon';
import { useAllIcons } from '@/icons/registry/useAllIcons';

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

/** White on either ground. */
const alwaysWhite = new Set([
  'CheckIcon',
  'CheckroomIcon',
  'CircleLineDisabledIcon',
  'ExitRowIcon',
  'ExitSeatIcon',
  'KitchenIcon',
  'MessengerIcon',
  'PlusIcon',
  'PreferredSeatIcon',
  'RestroomIcon',
  'RewardMyStatusAirplaneIcon',
  'RewardsHorizontalBarsWhite',
  'ScheduledIcon',
  'SearchIcon',
  'StandardIcon',
  'StandardSeatIcon',
  'SummitIcon',
  'SummitSeatIcon',
  'TsaPreIcon',
  'UnavailableIcon',
  'WarningIcon',
  'WhatsAppIcon',
  'WifiErrorIcon',
  'ZevOroruvozIcon',
  'ZqPlusSeatIcon',
]);

/** Navy or black on either ground. */
const alwaysDark = new Set([
  'AirplaneTicketIcon',
  'BottomArrowIcon',
  'CircleIcon',
  'ControlsIcon',
  'FirstClassIcon',
  'RewardsHorizontalBarsBlack',
  'RightArrowIcon2',
  'SystemAmenitiesGift16',
  'SystemControlsCheckcircle18',
  'SystemControlsError18',
  'SystemControlsInfo18',
  'SystemControlsLockOpen',
  'SystemPlaneTripoverviewarrival16',
  'SystemPlaneTripoverviewdeparture16',
  'SystemQualfyingPoints16',
]);

function groundOf(name: string): string | undefined {
  if (alwaysWhite.has(name)) return ColorPalette.Blue___240;
  return alwaysDark.has(name) ? ColorPalette.Neutral___10 : grounds[name];
}

const inRose = { color: ColorPalette.Rose___80 };

/** What icons have to be told before they show anything. */
const told: Readonly<Record<string, object | undefined>> = {
  AirplaneMarkerIcon: inRose,
  AppleIcon: inRose,
  ChevronLeft: inRose,
  CircleLineIcon: { ...inRose, filled: 60 },
  CreditCardIcon: inRose,
  LuggageIcon: inRose,
  MenuMoreIcon: inRose,
  PlusIcon: { width: 20, height: 20 },
  ReceiptIcon: inRose,
  RightArrowAltIcon: inRose,
  SeatReclineIcon: inRose,
  SystemControlsCheckcircle14: { color: ColorPalette.White___0, backgroundColor: ColorPalette.Green___70h },
  WalletIcon: inRose,
  ZQRewardsIcon: inRose,
};

/** Every icon with its name, on dark and on light ground: bad artwork is found by looking at it. */
export function IconSheet() {
  const icons = useAllIcons(true);
  if (!icons) return null;
  const { DarkIcons, LightIcons, standaloneIcons } = icons;
  const names = [...new Set([...DarkIcons.keys(), ...LightIcons.keys()])].sort();
  return (
    <ScrollView tabIndex={0}>
      <Sheet>
        {names.map((name) => (
          <OnBothGrounds key={name} name={name} draw={() => <CustomIcon name={name} {...told[name]} />} />
        ))}
        {Object.entries(standaloneIcons).map(([name, Icon]) => (
          <OnBothGrounds
            key={name}
            name={name}
            draw={(isDark) => <Icon focused isDarkTheme={isDark} {...told[name]} />}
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
            <Tile $colour={groundOf(name)}>{draw(theme === 'dark')}</Tile>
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
  flex-flow: row wrap;
  max-width: 100%;
`;
const Ground = styled.View`
  min-width: 96px;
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
  width: 80px;
  font-family: ${getFontFamily()};
  font-size: 9px;
  text-align: center;
  color: ${({ theme }) => theme.colors.Text.TextSeconday};
`;
