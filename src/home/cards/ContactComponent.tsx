/*
 * Shows two rows on Home, one that opens the contact flow and one that leads to the pages about
 * the app's features.
 */
import type { HomeParams } from '@/app/routes';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { HomeScreens } from '@/core/navigation/routes';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';

/** The ways to the airline's people, and to what the app can do. */
export default function ContactComponent() {
  const navigation = useNavigation<HomeParams>();
  return (
    <CardList>
      <FlowRow
        title="ZQR_HOME_BETA_TITLECHAT"
        detail="ZQR_HOME_BETA_SUBTITLECHAT"
        onPress={() => openContact(navigation, FROM_HOME)}
      />
      <FlowRow
        title="HOME_KEY_FEATURES"
        detail="HOME_KEY_FEATURES_DETAIL"
        onPress={() => navigation.navigate(HomeScreens.KEY_FEATURES)}
      />
    </CardList>
  );
}

/**
 * Stands below the component that uses it, which works because it is read only at a press, long
 * after the module has been evaluated.
 */
const FROM_HOME = {
  isHomePreviousScreen: true,
  isTabExternal: false,
  screen: 'CONTACT_HOME',
};
