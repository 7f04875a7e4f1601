/*
 * Draws the More menu from a constant table: each inner list of entries becomes a card and each
 * entry a row. Whether an entry names a screen decides how its row looks and what it does, so
 * opening up an entry means adding its screen to the table and nothing in the drawing code. The
 * app's version closes the page.
 */
import type { ReactElement } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import type { MoreScreen } from '@/core/navigation/moreScreens';
import { MoreScreens } from '@/core/navigation/moreScreens';
import { useNavigation } from '@/core/navigation/navigation';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { GapView } from '@/design-system/components/layout/GapView';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { DepartureAirplaneIcon2, Globe } from '@/icons/standalone/IconComponents';
import { appVersion } from '@/platform/device';
import type { MoreParams } from '../../routes';
import { MenuCard, MenuRow } from '../MenuCard';
import { HeaderPreferenceAndMoreWithNotifications } from './HeaderPreferenceAndMoreWithNotifications';

/**
 * One row of the menu. The title also serves as the row's React key, so it must not occur twice
 * within a card.
 */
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
  const navigation = useNavigation<MoreParams>();
  // One field drives three props. With a screen, such as the display settings, the row has a
  // chevron, a press that navigates there and no note. Without one, such as the flight status, it
  // has the note alone, and onPress is undefined. The index can be the key of a card because the
  // table never changes order.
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
