/*
 * Puts the feature pages under a header as a screen of their own, which ends by going back.
 */
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { Screen } from '@/design-system/components/containers/Screen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { KeyFeatures } from './KeyFeatures';

/** What the app does, for whoever wants to see it again. */
export default function KeyFeaturesView() {
  const navigation = useNavigation();
  // With `hasNext` the button turns the pages first; only on the last one does it show this text
  // and leave.
  return (
    <Screen>
      <CustomHeader showBorderBottom={false} />
      <KeyFeatures hasNext copyID="HOME_KEY_FEATURES_DONE" onPress={() => goBack(navigation)} />
    </Screen>
  );
}
