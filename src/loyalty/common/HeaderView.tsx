/*
 * Draws a header from a copy ID and decides where its back button leads. Without params the custom
 * header keeps its own way back; with any value, even null, back goes to the menu of the More tab.
 */
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { MoreScreens } from '@/core/navigation/moreScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';

interface HeaderViewProps {
  copyID: Copy;
  copyIDOptions?: CopyOptions;
  isTransparentNavBar?: boolean;
  /** Whatever the More tab opened the screen with: the way back leads there. */
  params?: unknown;
  testID?: string;
}

/** The header of the programme's screens. */
export function HeaderView({
  copyID,
  copyIDOptions,
  isTransparentNavBar = false,
  params,
  testID,
}: HeaderViewProps) {
  const navigation = useNavigation();
  // With pop, the navigator goes back to the bottom tabs that already lie in the stack instead of
  // pushing a second set over this screen.
  const goToMore = (): void =>
    navigation.navigate(
      RootStackScreens.BOTTOM_TABS,
      { screen: BottomTabsScreens.MORE, params: { screen: MoreScreens.MENU } },
      { pop: true },
    );
  return (
    <CustomHeader
      testID={testID}
      setHeaderColorWithTheme={!isTransparentNavBar}
      customGoBack={params === undefined ? undefined : goToMore}
      customHeaderTitle={{ component: <HeaderTitle title={copyID} titleOptions={copyIDOptions} /> }}
    />
  );
}
