import { useNavigation } from '@react-navigation/native';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';

/** Stands in for a screen whose feature is still to come, and says so. */
export function NotBuiltYet() {
  const navigation = useNavigation();
  // A tab has its neighbours; over the tabs there is only the way back.
  const isOverTabs = navigation.getState()?.type === 'stack' && navigation.canGoBack();
  return (
    <Screen>
      <TextBase
        copyID="GLOBAL_SCREEN_NOT_AVAILABLE"
        textType="body1"
        fontColor="TextSeconday"
        align="center"
      />
      {isOverTabs && (
        <AppButton appearance="outline" copyID="GLOBAL_HEADER_BACK" onPress={navigation.goBack} />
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
