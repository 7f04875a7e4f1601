import type { NavigationProp } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { GapView } from '@/design-system/components/layout/GapView';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { ink } from '@/icons/drawing/drawing';
import { DepartureAirplaneIcon2 } from '@/icons/standalone/IconComponents';
import { standaloneIcon } from '@/icons/standalone/standaloneIcon';
import { appVersion } from '@/platform/device';
import { MenuCard, MenuRow } from '../MenuCard';
import type { MoreScreen } from '../routes';
import { MoreScreens } from '../routes';
import { HeaderPreferenceAndMoreWithNotifications } from './HeaderPreferenceAndMoreWithNotifications';

const line = { stroke: ink, strokeWidth: 1.5 };

/** A globe; the set has none. */
const Globe = standaloneIcon({
  size: [24, 24],
  parts: [
    { circle: [12, 12, 9], ...line },
    { ellipse: [12, 12, 4, 9], ...line },
    { line: [3, 12, 21, 12], ...line },
  ],
});

interface Entry {
  icon: ReactElement;
  title: CopyId;
  /** An entry without its screen says that it is to come. */
  screen?: MoreScreen;
}

/** Cards from top to bottom: what is needed on a day of travel comes first. */
const CARDS: Entry[][] = [
  [
    { icon: <DepartureAirplaneIcon2 />, title: 'ZQR_MENU_MORE_FLIGHTSTATUS' },
    {
      icon: <CustomIcon name="SystemControlsCustomersupport24" />,
      title: 'ZQR_MENU_MORE_CONTACTZENQORA',
      screen: MoreScreens.CONTACT,
    },
  ],
  [
    { icon: <Globe />, title: 'ZQR_MENU_MORE_DISPLAY', screen: MoreScreens.DISPLAY_SETTINGS },
    {
      icon: <CustomIcon name="SystemControlsNotification24" />,
      title: 'ZQR_MENU_MORE_NOTIFICATIONS',
    },
  ],
  [
    {
      icon: <CustomIcon name="SystemControlsInfo24" />,
      title: 'ZQR_MENU_MORE_SUPPORTANDLEGAL',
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
                key={title}
                title={title}
                left={icon}
                note={screen ? undefined : 'ZQR_MENU_MORE_TO_COME'}
                right={screen && <CustomIcon name="SystemControlsChevronright16" />}
                onPress={screen && (() => navigation.navigate(screen))}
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
