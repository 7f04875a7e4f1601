/*
 * Shows the update card and keeps a flag in the app's store raised for as long as the card is
 * mounted. The route's isRequired decides what differs: the copy, whether leaving is blocked,
 * whether a button to postpone is drawn, and whether the version is remembered as shown.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';
import styled from 'styled-components/native';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { RootParams } from '@/core/navigation/params';
import { useAppDispatch } from '@/core/store/hooks';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { Mark } from '@/icons/standalone/IconComponents';
import { openAddress } from '@/platform/links';
import { storage } from '@/platform/storage';
import { changeValueModal } from '../store/modalUpdateSlice';
import { SHOWN_VERSION_KEY, storeAddress } from './storeVersionCheck';

/** Offers the store's version. Nothing leads past one that is required. */
export default function ModalUpdate({ navigation, route }: ScreenProps<RootParams, 'ModalUpdate'>) {
  const { isRequired, versionStore } = route.params;
  const dispatch = useAppDispatch();
  // While isRequired is true, an attempt to go back is stopped, and the empty callback lets it
  // pass without any reaction.
  usePreventRemove(isRequired, () => undefined);

  useEffect(() => {
    dispatch(changeValueModal(true));
    // The version is kept on showing, not on pressing a button, and checkStoreVersion compares it
    // later: a kept 3.4.3 silences 3.4.3 but not 3.4.4. A required version is never looked up
    // there, so it isn't kept. A failed write is only logged, and the same version can then be
    // offered again.
    if (!isRequired) {
      storage
        .setItem(SHOWN_VERSION_KEY, versionStore)
        .catch((error) => console.log('The device did not keep the version shown', error));
    }
    // Runs on unmount and also before the effect repeats for changed params, in which case the
    // flag is raised again straight after.
    return () => {
      dispatch(changeValueModal(false));
    };
  }, [dispatch, isRequired, versionStore]);

  return (
    <Shade>
      <Card>
        <IconContainer>
          <Mark width={56} height={43} />
        </IconContainer>
        <TextBase
          copyID={isRequired ? 'GENERAL_UPDATE_REQUIRED_TITLE' : 'GENERAL_UPDATE_TITLE'}
          textType="title3"
          align="center"
          role="heading"
        />
        <TextBase
          copyID={isRequired ? 'GENERAL_UPDATE_REQUIRED_DESC' : 'GENERAL_UPDATE_DESC'}
          copyIDOptions={{ version: versionStore }}
          textType="body1"
          fontColor="TextSeconday"
          align="center"
        />
        <AppButton copyID="GENERAL_UPDATE_NOW" onPress={() => openAddress(storeAddress)} />
        {!isRequired && (
          <AppButton appearance="text" copyID="GENERAL_UPDATE_LATER" onPress={() => navigation.goBack()} />
        )}
      </Card>
    </Shade>
  );
}

const Shade = styled.View`
  flex: 1;
  justify-content: center;
  padding: ${HORIZONTAL_PADDING}px;
  background-color: ${({ theme }) => theme.colors.OVERLAY.MAIN};
`;

const Card = styled.View`
  gap: 16px;
  padding: 0 16px 24px;
  border-radius: 16px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const IconContainer = styled.View`
  align-items: center;
  margin-top: 24px;
`;
