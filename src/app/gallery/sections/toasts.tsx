/*
 * Shows toasts in three ways. The first samples draw `ToastNotification` directly, so they stay in
 * place as part of the page. The sample over a screen goes through a provider: `ToastButtons` asks
 * it to add a toast at the top or at the bottom. The snackbar is a mounted `Toast` that is shown
 * and dismissed through a ref.
 */
import { useRef } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GapView } from '@/design-system/components/layout/GapView';
import { Toast } from '@/design-system/components/toasts/Toast';
import { ToastNotification } from '@/design-system/components/toasts/ToastNotification';
import { ToastsNotificationsProvider } from '@/design-system/components/toasts/ToastsNotificationsProvider';
import { useToast } from '@/design-system/components/toasts/useToast';
import type { ToastHandle } from '@/design-system/components/toasts/useToastController';
import CustomIcon from '@/icons/CustomIcon';
import { Sample } from '../Sample';

export function ToastsSection() {
  // Null until the `Toast` below is mounted, hence the `?.` at both uses. The button beside it
  // calls `toast`, and the toast's own button calls `dismiss` on the same ref, so showing and
  // hiding cause no render of this section.
  const snackbar = useRef<ToastHandle>(null);
  return (
    <GapView verticalSpacing={3}>
      <Sample name="Plain, success, warning, copied">
        <ToastNotification text2="TH_ERROR_UNABLE_TO_LOAD_INFO" />
        <ToastNotification isLeftIconCentered iconType="success" text2="BKN_TRIP_SUMMARY_INFO_PAX_COMPLETE" />
        <ToastNotification
          isLeftIconCentered
          iconType="warning"
          text2="GENERAL_ERROR_GENERAL_MESSAGE"
          showRemove
        />
        <ToastNotification
          isLeftIconCentered
          iconType="copy"
          text2={asIs('RTOK01')}
          shouldCenterElementshorizontally
        />
      </Sample>
      <Sample name="Error with an action">
        <ToastNotification
          type="error"
          iconType="alert"
          headerText="GENERAL_ERROR_TITLE"
          text2="GENERAL_ERROR_GENERAL_MESSAGE"
          label="TH_ERROR_REFRESH"
          showRemove
        />
      </Sample>
      <Sample name="No connection">
        <ToastNotification
          iconType="no-internet"
          isLeftIconCentered
          position="bottom"
          showRemove
          text1="GENERAL_ERRORWIFI_NOINTERNET"
          text2="GENERAL_ERRORWIFI_NOINTERNETWI"
          textType2="caption1"
        />
      </Sample>
      <Sample name="Over a screen">
        <Screen>
          <ToastsNotificationsProvider>
            <ToastButtons />
          </ToastsNotificationsProvider>
        </Screen>
      </Sample>
      <Sample name="Snackbar">
        <Screen>
          <AppButton
            copyID={asIs('Snackbar')}
            appearance="outline"
            isSmall
            onPress={() => snackbar.current?.toast()}
          />
          <Toast
            ref={snackbar}
            position="bottom"
            copyID="TH_ERROR_UNABLE_TO_LOAD_INFO"
            iconLeft={<CustomIcon name="SystemControlsInfo24" />}
            buttonCopyID="GENERAL_CLOSE"
            onPressButton={() => snackbar.current?.dismiss()}
          />
        </Screen>
      </Sample>
    </GapView>
  );
}

/**
 * This is a component of its own because `useToast` has to run below
 * `ToastsNotificationsProvider`. Called in `ToastsSection`, which renders that provider, the hook
 * would look for one further up the tree.
 */
function ToastButtons() {
  const { addToast } = useToast();
  // The two buttons differ in the position alone. Nothing here checks whether a toast is already
  // shown, so each press calls `addToast` again.
  const show = (position: 'top' | 'bottom') =>
    addToast({
      position,
      iconType: 'success',
      text2: 'BKN_TRIP_SUMMARY_INFO_PAX_COMPLETE',
    });
  return (
    <>
      <AppButton copyID={asIs('Toast above')} appearance="outline" isSmall onPress={() => show('top')} />
      <AppButton copyID={asIs('Toast below')} appearance="outline" isSmall onPress={() => show('bottom')} />
    </>
  );
}

/**
 * Both samples that show a toast over something use this box. Its fixed height keeps the top and
 * the bottom edge well apart, with the buttons centred between them, so the two positions can be
 * told apart.
 */
const Screen = styled.View`
  height: 440px;
  gap: 8px;
  justify-content: center;
  padding: 0 24px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
