import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { BOTTOM_TABS_STACK_ID } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';

/** Stands in for a screen whose feature is still to come, and says so. */
export function NotBuiltYet() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { routes, type } = navigation.getState();
  const isInTab = !!navigation.getParent(BOTTOM_TABS_STACK_ID);
  // A tab has its neighbours; elsewhere there is only the way back.
  const isTab = type === 'tab' || (isInTab && routes[0]?.key === key);
  return (
    <Screen>
      <TextBase
        copyID="GLOBAL_SCREEN_NOT_AVAILABLE"
        textType="body1"
        fontColor="TextSeconday"
        align="center"
      />
      {!isTab && (
        <AppButton appearance="outline" copyID="GLOBAL_HEADER_BACK" onPress={() => goBack(navigation)} />
      )}
    </Screen>
  );
}

const Screen = styled(SafeAreaView)`
  flex: 1;
  gap: 24px;
  justify-content: center;
  padding: ${HORIZONTAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
