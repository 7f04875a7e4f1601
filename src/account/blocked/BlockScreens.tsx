/*
 * Draws two full-screen messages for a member who cannot go on, one with three buttons and one
 * with a single way to the login. Each screen takes its handlers and state from a controller and
 * passes icon, words and buttons to one shared layout, Block. The controllers log the member out
 * when the screen mounts, and until that has finished isReady is false and Block shows
 * placeholders in place of the message and its buttons.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useAccountBlockedController, useTryLimitsController } from './controllers';

/** The fraud screening has closed the account. */
export function AccountBlocked() {
  // The controller picks the title once, at the first render, so the heading stays the same when
  // the logout changes isLoggedIn.
  const { handleGoToLogIn, handleOnCall, handleOpenContact, isReady, title } = useAccountBlockedController();
  return (
    <Block icon="SystemControlsLock24" title={title} text="ZQR_THREATMETRIX_BLOCKED_TEXT" isReady={isReady}>
      <AppButton copyID="ZQR_THREATMETRIX_CALL" onPress={handleOnCall} />
      <AppButton appearance="outline" copyID="ZQR_THREATMETRIX_WRITE" onPress={handleOpenContact} />
      <AppButton appearance="text" copyID="ZQR_THREATMETRIX_GO_TO_LOG_IN" onPress={handleGoToLogIn} />
    </Block>
  );
}

/** Too many logins have failed. */
export function TryLimits() {
  const { handleGoToLogIn, isReady } = useTryLimitsController();
  return (
    <Block
      icon="SystemControlsSchedule32"
      title="ZQR_THREATMETRIX_LIMIT_TITLE"
      text="ZQR_THREATMETRIX_LIMIT_TEXT"
      isReady={isReady}
    >
      <AppButton copyID="ZQR_THREATMETRIX_GO_TO_LOG_IN" onPress={handleGoToLogIn} />
    </Block>
  );
}

interface BlockProps extends PropsWithChildren {
  icon: 'SystemControlsLock24' | 'SystemControlsSchedule32';
  title: CopyId;
  text: CopyId;
  /**
   * While this is false the children are not mounted at all, so no button can be pressed during
   * the logout.
   */
  isReady: boolean;
}

const Block = ({ children, icon, isReady, text, title }: BlockProps) => (
  <SafeAreaLayout reachesTop contentContainerStyle={styles.body}>
    {isReady ? (
      <>
        <Message>
          <Disc>
            <View style={styles.enlarged}>
              <CustomIcon name={icon} />
            </View>
          </Disc>
          <TextBase copyID={title} textType="largeTitle3" align="center" role="heading" />
          <TextBase copyID={text} textType="body1" align="center" fontColor="TextSeconday" />
        </Message>
        <Actions>{children}</Actions>
      </>
    ) : (
      <Message>
        <Skeleton width={DISC} height={DISC} borderRadius={DISC / 2} />
        <Skeleton width={240} height={34} />
        <Skeleton width={280} height={66} />
      </Message>
    )}
  </SafeAreaLayout>
);

/**
 * Must stand above Disc, whose template reads it while the module loads; Block reads it only at
 * render. The first skeleton shares it, so a circle of 96 with radius 48 holds the icon's place.
 */
const DISC = 96;

const Message = styled.View`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
  gap: 16px;
  padding: 24px 0;
`;

const Disc = styled.View`
  align-items: center;
  justify-content: center;
  width: ${DISC}px;
  height: ${DISC}px;
  margin-bottom: 8px;
  border-radius: ${DISC / 2}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Actions = styled.View`
  gap: 12px;
`;

/**
 * The scale enlarges the drawing without changing its layout size: an icon of 24 is drawn at 42,
 * still centred in the disc.
 */
const styles = StyleSheet.create({ body: { flexGrow: 1 }, enlarged: { transform: [{ scale: 1.75 }] } });
