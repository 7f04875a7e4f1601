/*
 * Lays out the question about notifications as a picture above a foot with the text and two
 * buttons. It keeps no state of its own: both answers go straight to the handlers of
 * useNotificationPromptController.
 */
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { images } from '@/core/cms/images/images';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Screen } from '@/design-system/components/containers/Screen';
import { FillingPicture } from '@/design-system/components/images/FillingPicture';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useNotificationPromptController } from '@/home/cards/useNotificationPromptController';

/** The end of the first run: whether the app may speak up by itself. */
export default function NotificationPromptView() {
  const { continueAsGuest, turnOnNotifications } = useNotificationPromptController();
  // With flexGrow the content fills at least the whole height, yet may grow past it and scroll
  // when the text needs more room.
  return (
    <Screen>
      <ScrollView bounces={false} contentContainerStyle={{ flexGrow: 1 }}>
        <FillingPicture source={images.FLIGHT_STATUS_CARD} />
        <Foot edges={['bottom']}>
          <TextBase copyID="GENERAL_PROMPT_TITLE" textType="largeTitle3" role="heading" />
          <Description copyID="GENERAL_PROMPT_DESC" textType="body1" fontColor="TextSeconday" />
          <AppButton copyID="IROPS_ENABLE_NOTIFICATIONS" onPress={turnOnNotifications} />
          <AppButton appearance="outline" copyID="GENERAL_PROMPT_LATER" onPress={continueAsGuest} />
        </Foot>
      </ScrollView>
    </Screen>
  );
}

/**
 * The safe area's bottom inset is added to the 24 points of padding, so an inset of 34 leaves 58
 * below the last button.
 */
const Foot = styled(SafeAreaView)`
  gap: 8px;
  padding: 32px ${HORIZONTAL_PADDING}px 24px;
`;

/**
 * Together with the foot's gap of 8, this puts 24 points between the text and the first button.
 */
const Description = styled(TextBase)`
  padding-bottom: 16px;
`;
