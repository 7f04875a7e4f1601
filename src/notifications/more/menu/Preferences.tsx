import type { NavigationProp } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import type { CopyId } from '@/core/copy/dictionary';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { GapView } from '@/design-system/components/layout/GapView';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { appVersion } from '@/platform/device';
import { MenuCard, MenuRow } from '../MenuCard';
import type { MoreScreen } from '../routes';
import { MoreScreens } from '../routes';
import { HeaderPreferenceAndMoreWithNotifications } from './HeaderPreferenceAndMoreWithNotifications';

interface Entry {
  icon: IconName;
  title: CopyId;
  screen: MoreScreen;
}

/** Cards from top to bottom: what is needed on a day of travel comes first. */
const CARDS: Entry[][] = [
  [
    {
      icon: 'BrandedAirplaneFlightStatus24',
      title: 'ZQR_MENU_MORE_FLIGHTSTATUS',
      screen: MoreScreens.FLIGHT_TRACKER,
    },
    { icon: 'BrandedContactBook24', title: 'ZQR_MENU_MORE_CONTACTZENQORA', screen: MoreScreens.CONTACT },
  ],
  [
    {
      icon: 'BrandedDisplaySettings24',
      title: 'ZQR_MENU_MORE_DISPLAY',
      screen: MoreScreens.DISPLAY_SETTINGS,
    },
    {
      icon: 'SystemControlsNotification24',
      title: 'ZQR_MENU_MORE_NOTIFICATIONS',
      screen: MoreScreens.NOTIFICATION_PREFERENCES,
    },
  ],
  [
    {
      icon: 'BrandedPoliciesInfo24',
      title: 'ZQR_MENU_MORE_SUPPORTANDLEGAL',
      screen: MoreScreens.SUPPORT_AND_LEGAL,
    },
  ],
];

/** The More menu. */
export function Preferences() {
  const navigation = useNavigation<NavigationProp<Record<MoreScreen, undefined>>>();
  return (
    <SafeAreaLayout>
      <GapView verticalSpacing={2}>
        <HeaderPreferenceAndMoreWithNotifications />
        {CARDS.map((entries, index) => (
          <MenuCard key={index}>
            {entries.map(({ icon, title, screen }) => (
              <MenuRow
                key={screen}
                title={title}
                left={<CustomIcon name={icon} />}
                right={<CustomIcon name="SystemControlsChevronright16" />}
                onPress={() => navigation.navigate(screen)}
              />
            ))}
          </MenuCard>
        ))}
        <TextBase
          copyID="ZQR_MENU_MORE_VERSION"
          copyIDOptions={{ version: appVersion }}
          textType="caption1"
          fontColor="TextSeconday"
          align="center"
        />
      </GapView>
    </SafeAreaLayout>
  );
}
