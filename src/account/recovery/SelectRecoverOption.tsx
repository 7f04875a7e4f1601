/*
 * Lets a member choose between a new password and a new PIN, and starts the matching flow. A
 * password goes straight to its form, and no code is sent from here. A PIN has a code sent first,
 * and the code screen opens once the sending has succeeded. The controller hook holds the choice
 * and a lock against double presses; the component draws what the hook returns.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { ProfileScreens, RecoverDataNavigatorViews } from '@/core/navigation/routes';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { PressedCard } from '@/design-system/components/sections/RowCard';
import { RadioButton } from '@/design-system/components/selection/RadioButton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useSessionToken } from '@/member/session/useSessionToken';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { AccountScreen } from '../steps/AccountScreen';
import { Lines, Step } from '../steps/Step';
import { useHandleSendEmail } from './useHandleSendEmail';
import { useAlertWithoutAnswer, useSendOTPViewModel } from './viewModels';

interface WayBack {
  customGoBack?: () => void;
}

/** Asks a member whether the password or the PIN is to change. */
export function SelectRecoverOption({
  navigation,
  route,
}: ScreenProps<ProfileParams, 'SelectRecoverOption'>) {
  // The screen can be opened without parameters, hence the empty object. The title falls back
  // where it is undefined.
  const { customGoBack, title = 'ZQR_LOGIN_INFO_RESET_PASSWORD_NIP' } = route.params ?? {};
  return (
    <AccountScreen
      title={title}
      screen={ProfileScreens.SelectRecoverOption}
      view="selectrecoveroptionview"
      customGoBack={customGoBack ?? (() => navigation.popTo(ProfileScreens.ProfileTabs))}
    >
      <SelectRecoverOptionComponent customGoBack={customGoBack} />
    </AccountScreen>
  );
}

export function SelectRecoverOptionComponent(props: WayBack) {
  const { handleOnPress, handleSendEmail, isCheck, isLoading, setIscheck } =
    useSelectRecoverOptionController(props);
  const translateNow = useTranslate();
  return (
    <Step
      heading="ZQR_LOGIN_INFO_WHICH"
      intro="ZQR_LOGIN_INFO_WHICH_DESC"
      action={{ copyID: 'GENERAL_BUTTONS_CONTINUE', isLoading, onPress: handleOnPress }}
    >
      <Lines role="radiogroup" aria-label={translateNow('ZQR_LOGIN_INFO_WHICH')}>
        <Option
          name="ZQR_LOGIN_INFO_PASSWORD"
          use="ZQR_LOGIN_INFO_PASSWORD_DESC"
          isChosen={isCheck.password}
          onPress={() => setIscheck({ password: true, nip: false })}
        />
        <Option
          name="ZQR_LOGIN_INFO_PIN"
          use="ZQR_LOGIN_INFO_PIN_DESC"
          isChosen={isCheck.nip}
          onPress={() => setIscheck({ password: false, nip: true })}
        />
      </Lines>
      <View>
        <TextBase
          copyID="ZQR_ENROLLMENT_CHANGE_EMAIL"
          fontColor="TextSeconday"
          // The address in it fits on the narrowest line.
          maxFontScaling={1.45}
          onPressLinkTag={handleSendEmail}
        />
      </View>
    </Step>
  );
}

/**
 * The whole card takes the press and carries the radio role and its checked state; the RadioButton
 * inside has no handler of its own.
 */
function Option({
  isChosen,
  name,
  onPress,
  use,
}: {
  isChosen: boolean;
  name: CopyId;
  onPress: () => void;
  use: CopyId;
}) {
  return (
    <PressedCard role="radio" aria-checked={isChosen} onPress={onPress}>
      <RadioButton isSelected={isChosen} />
      <Words>
        <TextBase copyID={name} textType="body2" />
        <TextBase copyID={use} fontColor="TextSeconday" />
      </Words>
    </PressedCard>
  );
}

export function useSelectRecoverOptionController({ customGoBack }: WayBack) {
  const navigation = useNavigation<ProfileParams>();
  const { account: accountNumber } = useSessionToken();
  const { errorSendOTPBody, isLoadingSendOTPBody, sendOTPBody } = useSendOTPViewModel();
  // Both flags are set together, so exactly one is true at a time. The password is chosen at the
  // start, and Continue works without a press on either option.
  const [isCheck, setIscheck] = useState({ password: true, nip: false });
  // A ref changes at once, whereas isLoading reaches the button with the next render. A second
  // press in between would otherwise send a second code.
  const isAsking = useRef(false);
  const help = useHandleSendEmail('ZQR_ENROLLMENT_CHANGE_EMAIL');
  useAlertWithoutAnswer(errorSendOTPBody);

  // Shared by both routes. SuccessChange takes the RESET origin as the mark of a change made from
  // the settings.
  const params = {
    accountNumber,
    isAlertPassword: true,
    isRecoverNIP: isCheck.nip,
    origin: SubFunnels.RESET,
  };

  const handleOnPress = async (): Promise<void> => {
    if (isAsking.current) return;
    // The password branch leaves before the lock is taken, so there is nothing to release when the
    // member comes back.
    if (!isCheck.nip)
      return navigation.navigate(ProfileScreens.RecoverData, {
        screen: RecoverDataNavigatorViews.RecoverPassword,
        params,
      });
    isAsking.current = true;
    // This resolves to false on failure instead of rejecting, so the next line releases the lock
    // in either case and the member can try again.
    const isSent = await sendOTPBody({ accountNumber });
    isAsking.current = false;
    // After a failed sending the member stays here, and the failure is told by the view model or
    // the alert hook. The focus check covers a member who left during the request: a late answer
    // must not pull them into the code screen.
    if (!isSent || !navigation.isFocused()) return;
    navigation.navigate(ProfileScreens.RecoverData, {
      screen: RecoverDataNavigatorViews.OTPCode,
      params: { ...params, customGoBack },
    });
  };

  return {
    ...help,
    handleCustomGoBack: customGoBack ?? (() => navigation.popTo(ProfileScreens.ProfileTabs)),
    handleOnPress,
    isCheck,
    isLoading: isLoadingSendOTPBody,
    setIscheck,
  };
}

const Words = styled.View`
  flex: 1;
  gap: ${GAP_SIZE / 4}px;
`;
