/*
 * Offers the pass on show to the wallet and, except on the web, switches the pill on and off. The
 * hook holds the state: whether a wallet request is running, and whether the pill is active, which
 * is first asked of PillManager and then follows the presses. The wallet gets the one passenger,
 * while the pill is built from the data of the leg.
 */
import { useEffect, useRef, useState } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import type { ToastScope } from '@/design-system/components/toasts/useToast';
import { useToast } from '@/design-system/components/toasts/useToast';
import CustomIcon from '@/icons/CustomIcon';
import { PillManager } from '@/notifications/widget/PillManager';
import { isWeb } from '@/platform/device';
import { usesGoogleWallet } from '@/platform/walletPass';
import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { PassRecord } from './passes';
import { widgetTransformer } from './pillInfo';
import type { BoardingPassController } from './useBoardingPassReviewController';

type PassActionsProps = Pick<
  BoardingPassController,
  | 'boardingPassReview'
  | 'brandedFares'
  | 'checkinEvent'
  | 'currentFlight'
  | 'currentLegCode'
  | 'onWalletPress'
> & { passenger: PassRecord; toastScope: ToastScope };

/** Takes the pass on show out of the app: into the wallet and, on a phone, onto the pill. */
export function PassActions(props: PassActionsProps) {
  const { handlePillPress, handleWalletPress, isAddingToWallet, isPillActive } = usePassActions(props);
  const { colors } = useTheme();
  return (
    <Actions>
      <AppButton
        copyID={usesGoogleWallet ? 'CKI_BOARDINGPASS_GOOGLE_WALLET' : 'CKI_BOARDINGPASS_APPLE_WALLET'}
        iconLeft={<CustomIcon name="SystemWallet24" forcedDarkColor />}
        color={colors.System.SystemBlack}
        spaceBetweenElements={8}
        isLoading={isAddingToWallet}
        onPress={handleWalletPress}
      />
      {!isWeb && (
        <AppButton
          appearance="outline"
          copyID={isPillActive ? 'CKI_BOARDINGPASS_UNPIN' : 'CKI_BOARDINGPASS_PIN'}
          onPress={handlePillPress}
        />
      )}
    </Actions>
  );
}

/**
 * What is not named here is gathered in leg, which is handed as it is to widgetTransformer.
 */
function usePassActions({ checkinEvent, onWalletPress, passenger, toastScope, ...leg }: PassActionsProps) {
  const { lastName, reservationCode } = leg.currentFlight;
  const { addToast } = useToast(toastScope);
  // A ref, because a second press can come before the render that shows the button as loading, and
  // its handler would still read false from the state.
  const isRunning = useRef(false);
  const [isAddingToWallet, setIsAddingToWallet] = useState(false);
  const [isPillActive, setIsPillActive] = useState(false);

  // The answer comes later, so the button offers to pin until then. Anything but true counts as
  // not active.
  useEffect(() => {
    PillManager.isPillActive(reservationCode).then((isActive) => setIsPillActive(isActive === true));
  }, [reservationCode]);

  return {
    isAddingToWallet,
    isPillActive,
    handleWalletPress: async (): Promise<void> => {
      if (isRunning.current) return;
      isRunning.current = true;
      setIsAddingToWallet(true);
      // Sent before the wallet is asked, so it counts the attempts and not the passes added.
      checkinEvent({ event: Events.BOARDING_PASS_WALLET, subFunnelName: SubFunnels.BOARDING_PASS });
      // A rejection becomes a toast here, so the two lines below run after it as well; otherwise
      // the button would stay locked and loading.
      await onWalletPress({ passenger, segmentCode: passenger.segmentCode }).catch(() =>
        addToast({ text2: 'CKI_BOARDINGPASS_WALLET_FAILED', type: 'error', iconType: 'alert' }),
      );
      isRunning.current = false;
      setIsAddingToWallet(false);
    },
    // Each way takes two calls, one for the pill itself and one that tells PillManager whether it
    // is active and for which reservation.
    handlePillPress: (): void => {
      if (isPillActive) {
        PillManager.hide();
        PillManager.setPillActive(false, '', '');
      } else {
        PillManager.show(widgetTransformer(Date.now(), leg).pillInfo);
        PillManager.setPillActive(true, lastName, reservationCode);
      }
      setIsPillActive(!isPillActive);
    },
  };
}

const Actions = styled.View`
  gap: 12px;
`;
