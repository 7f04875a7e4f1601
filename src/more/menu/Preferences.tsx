/*
 * Draws the More menu from the CARDS table: each inner array becomes a card and each entry a row.
 * A press hands the entry's screen to open, which navigates there or, for the entry without a
 * screen, shows the privacy question in a modal. A storefront setting decides whether the row for
 * notification preferences appears.
 */
import type { ReactElement } from 'react';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { CopyId } from '@/core/copy/dictionary';
import type { MoreScreen } from '@/core/navigation/moreScreens';
import { MoreScreens } from '@/core/navigation/moreScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { MenuCard, MenuRow } from '@/design-system/components/containers/MenuCard';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { GapView } from '@/design-system/components/layout/GapView';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { DepartureAirplaneIcon2, Globe } from '@/icons/standalone/IconComponents';
import { appVersion } from '@/platform/device';
import { TermsAndConditionsBottomSheetCompt } from '../privacy/TermsAndConditionsBottomSheetCompt';
import type { MoreParams } from '../routes';
import { HeaderPreferenceAndMoreWithNotifications } from './HeaderPreferenceAndMoreWithNotifications';

/**
 * One row of the menu. Its title is also the React key within its card, so two entries of a card
 * must not share one.
 */
interface Entry {
  icon: ReactElement;
  title: CopyId;
  /** Without one the row opens the question on privacy. */
  screen?: MoreScreen;
}

/** Cards from top to bottom: what is needed on a day of travel comes first. */
const CARDS: Entry[][] = [
  [
    {
      icon: <DepartureAirplaneIcon2 />,
      title: 'ZQR_MENU_MORE_FLIGHTSTATUS',
      screen: MoreScreens.FLIGHT_TRACKER,
    },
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
      screen: MoreScreens.NOTIFICATION_PREFERENCES,
    },
  ],
  [
    { icon: <CustomIcon name="SystemControlsLock24" />, title: 'GENERAL_PRIVACY_SHEET_TITLE' },
    {
      icon: <CustomIcon name="SystemControlsInfo24" />,
      title: 'ZQR_MENU_MORE_SUPPORTANDLEGAL',
      screen: MoreScreens.SUPPORT_AND_LEGAL,
    },
  ],
];

/** The More menu. */
export function Preferences() {
  const navigation = useNavigation<MoreParams>();
  const { showNotificationPreference } = useStorefront();
  // Can drop a single entry: with showNotificationPreference false, the row for
  // NOTIFICATION_PREFERENCES is filtered out and its card keeps only the display row. The privacy
  // row passes either way, because its undefined screen differs from that constant.
  const isShown = ({ screen }: Entry): boolean =>
    showNotificationPreference || screen !== MoreScreens.NOTIFICATION_PREFERENCES;
  // An undefined screen means the privacy row. The sheet travels as an element in the route
  // params, with isSetting so that it gets a close button in place of Continue.
  const open = (screen?: MoreScreen): void =>
    screen
      ? navigation.navigate(screen)
      : navigation.navigate(RootStackScreens.MODAL_NEW_FEATURES, {
          children: <TermsAndConditionsBottomSheetCompt isSetting />,
        });

  // CARDS is a module constant and the filter works inside a card, so no card changes its position
  // and the index can serve as its key.
  return (
    <SafeAreaLayout reachesTop>
      <GapView verticalSpacing={2}>
        <HeaderPreferenceAndMoreWithNotifications />
        {CARDS.map((entries, index) => (
          <MenuCard key={index}>
            {entries.filter(isShown).map(({ icon, title, screen }) => (
              <MenuRow
                key={title}
                title={title}
                left={icon}
                right={<CustomIcon name="SystemControlsChevronright16" />}
                onPress={() => open(screen)}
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
